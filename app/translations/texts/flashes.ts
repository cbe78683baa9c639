import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const flashes = {
  'flashes.defaults.error_occurred_and_do_try_again': ['An error occurred, kindly try again.', '抱歉，系統目前無法處理你的要求，請再試一次', '抱歉，系统目前无法处理你的要求，请再试一次', '抱歉，系統目前無法處理您的要求，請再試一次'],
  'flashes.listings.shortlisted': ['Done, you have added this listing to your shortlist.', '已經將樓盤加入收藏', '已经将楼盘加入收藏', '已經將房屋加入收藏'],
  'flashes.listings.unshortlisted': ['Done, you have removed this listing from your shortlist.', '已經將樓盤從收藏移除', '已经将楼盘从收藏移除', '已經將房屋從收藏移除'],
} as const satisfies TextRows
