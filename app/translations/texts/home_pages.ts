import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const home_pages = {
  'home_pages.language': ['Language', '語言', '语言'],
  'home_pages.get_search_updates': ['Get updates on your search!', '有新樓盤時即時收到通知！', '有新楼盘时即时收到通知！', '有新房屋時即時收到通知！'],
  'home_pages.save_search': ['Save Search', '儲存搜尋', '储存搜寻'],
  'home_pages.list_view': ['List', '列表', '列表'],
  'home_pages.map_view': ['Map', '地圖', '地图'],
  'home_pages.around_me': ['Around Me', '附近', '附近'],
  'home_pages.alerts.duplicate_save_search.title': ['Search Already Saved', '搜尋已儲存', '搜寻已储存'],
  'home_pages.alerts.duplicate_save_search.message': ['You have already saved this search before.', '你之前已儲存此搜尋。', '你之前已储存此搜寻。', '您之前已儲存此搜尋。'],
  'home_pages.alerts.no_search_criteria.title': ['No Search Criteria', '沒有搜尋條件', '没有搜寻条件'],
  'home_pages.alerts.no_search_criteria.message': ['Please set at least one filter before saving your search.', '儲存搜尋前，請先設定至少一項篩選條件。', '储存搜寻前，请先设定至少一项筛选条件。'],
  'home_pages.alerts.cannot_save': ['This search could not be saved.', '未能儲存此搜尋。', '未能储存此搜寻。'],
  'home_pages.alerts.search_saved': ['Search saved!', '搜尋已儲存！', '搜寻已储存！'],
  'home_pages.tutorials.customize_filter': ['Customize your search with filters', '用篩選條件自訂搜尋', '用筛选条件自订搜寻'],
  'home_pages.select_your_city': ['Select City', '選擇城市', '选择城市'],
  'home_pages.resume_last_search.main_text': ['Resume your last search.', '繼續上次的搜尋。', '继续上次的搜寻。'],
  'home_pages.resume_last_search.action_button': ['Restore', '繼續', '继续'],
} as const satisfies TextRows
