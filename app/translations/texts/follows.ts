import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const follows = {
  'follows.suggested_buildings': ['Suggested Buildings', '推薦屋苑', '推荐屋苑', '推薦建築'],
  'follows.suggested_neighbourhoods': ['Suggested Neighbourhoods', '推薦地區', '推荐地区', '推薦區域'],
  'follows.follow': ['Follow now to get updates the moment new listings or transactions are found.', '立即追蹤，有新樓盤或成交時即時收到通知。', '立即追踪，有新楼盘或成交时即时收到通知。', '立即追蹤，有新房屋或成交時即時收到通知。'],
  'follows.success': ['You have followed %{area_name}.', '你已追蹤%{area_name}。', '你已追踪%{area_name}。', '您已追蹤%{area_name}。'],
  'follows.instructions': ['You can modify the following tracking items whenever you like:', '你可隨時更改以下追蹤項目：', '你可随时更改以下追踪项目：', '您可隨時更改以下追蹤項目：'],
  'follows.confirmation': ['Unfollow %{area_name}?', '取消追蹤%{area_name}？', '取消追踪%{area_name}？'],
  'follows.you_have_followed': ['You have followed %{area_name}. Refresh the page to see the latest listings and transactions in %{area_name}', '你已追蹤%{area_name}。向下拉以重新整理，即可查看%{area_name}的最新樓盤及成交', '你已追踪%{area_name}。向下拉以重新整理，即可查看%{area_name}的最新楼盘及成交', '您已追蹤%{area_name}。向下拉以重新整理，即可查看%{area_name}的最新房屋及成交'],
  'follows.neighbourhood': ['Neighbourhood', '地區', '地区', '區域'],
  'follows.building': ['Estate', '屋苑', '屋苑', '建築'],
  'follows.residential_neighbourhood': ['Neighbourhood (Residential)', '地區（住宅）', '地区（住宅）', '區域（住宅）'],
  'follows.commercial_neighbourhood': ['Neighbourhood (Commercial)', '地區（工商）', '地区（工商）', '區域（商辦）'],
  'follows.residential_building': ['Estate (Residential)', '屋苑（住宅）', '屋苑（住宅）', '建築（住宅）'],
  'follows.commercial_building': ['Building (Commercial)', '大廈（工商）', '大厦（工商）', '大廈（商辦）'],
  'follows.mobile_frequency': ['Mobile Notification Frequency', '手機通知', '手机通知'],
  'follows.email_frequency': ['Email Notification Frequency', '電郵通知', '电邮通知'],
  'follows.mobile_with_frequency': ['Mobile Notification Frequency: %{frequency}', '手機通知 : %{frequency}', '手机通知 : %{frequency}'],
  'follows.email_with_frequency': ['Email Notification Frequency: %{frequency}', '電郵通知: %{frequency}', '电邮通知: %{frequency}'],
  'follows.following_with_type': ['Following: %{type}', '追蹤項目: %{type}', '追踪项目: %{type}'],
  'follows.daily': ['Daily', '每日', '每日'],
  'follows.weekly': ['Weekly', '每週', '每周'],
  'follows.on': ['On', '開啟', '开启'],
  'follows.off': ['Off', '關閉', '关闭'],
  'follows.unfollow': ['Unfollow', '取消追蹤', '取消追踪'],
} as const satisfies TextRows
