import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const shortlist = {
  'shortlist.shortlist': ['Shortlist', '收藏', '收藏'],
  'shortlist.expired_listings': ['Expired Listings', '已過期樓盤', '已过期楼盘', '已過期房屋'],
  'shortlist.active_listings': ['Active Listings', '有效樓盤', '有效楼盘', '有效房屋'],
  'shortlist.empty': ['Your shortlist is empty', '你尚未收藏樓盤', '你尚未收藏楼盘', '您尚未收藏房屋'],
  'shortlist.tap_to_add': ['Tap the heart on a listing to add it here', '按樓盤上的心形圖示即可收藏', '按楼盘上的心形图示即可收藏', '按房屋上的心形圖示即可收藏'],
  'shortlist.error_retrieving': ['Your shortlist could not be loaded', '未能載入收藏', '未能载入收藏'],
  'shortlist.refresh': ['Refresh', '重新整理', '重新整理', '刷新'],
  'shortlist.no_shortlist': ['No saved searches found.', '沒有已儲存搜尋。', '没有已储存搜寻。'],
  'shortlist.start_searching_description': ['Save a search now to get updates the moment new listings matching your criteria are found.', '立即儲存搜尋，有符合條件的最新放盤時即時收到通知。', '立即储存搜寻，有符合条件的最新放盘时即时收到通知。', '立即儲存搜尋，有符合條件的最新房屋時即時收到通知。'],
  'shortlist.sign_in': ['Sign in to see your shortlisted listings', '登入以查看你收藏的樓盤', '登入以查看你收藏的楼盘', '登入以查看您收藏的房屋'],
} as const satisfies TextRows
