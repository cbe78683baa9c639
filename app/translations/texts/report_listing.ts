import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const report_listing = {
  'report_listing.title': ['Report listing', '舉報樓盤', '举报楼盘', '舉報房屋'],
  'report_listing.listing_problem': ['What is wrong with this listing?', '此樓盤有什麼問題？', '此楼盘有什么问题？', '此房屋有什麼問題？'],
  'report_listing.enter_name': ['Kindly input your name', '請輸入你的姓名', '请输入你的姓名', '請輸入您的姓名'],
  'report_listing.problem_types.not_available': ['Listing is no longer available', '樓盤已租出或售出', '楼盘已租出或售出', '房屋已租出或售出'],
  'report_listing.problem_types.wrong_building_name': ['Building name is wrong', '屋苑名稱錯誤', '屋苑名称错误', '建築名稱錯誤'],
  'report_listing.problem_types.wrong_building_address': ['Address is wrong', '地址錯誤', '地址错误'],
  'report_listing.problem_types.spam': ['Fraudulent listing or spam', '虛假樓盤或垃圾訊息', '虚假楼盘或垃圾讯息', '虛假房屋或垃圾訊息'],
  'report_listing.problem_types.others': ['Others', '其他', '其他'],
  'report_listing.description': ['Description', '描述', '描述'],
  'report_listing.successfully_reported': ['Thank you for your feedback.', '多謝你的意見。', '多谢你的意见。', '多謝您的意見。'],
  'report_listing.submit_button': ['Submit', '提交', '提交'],
  'report_listing.report_send': ['Report sent', '舉報已提交', '举报已提交'],
} as const satisfies TextRows
