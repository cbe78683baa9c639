import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const brochure_request = {
  'brochure_request.request_brochure_for_project': ['Request Brochure for %{project}', '索取%{project}的小冊子', '索取%{project}的小册子', '申請%{project}的物件手冊'],
  'brochure_request.send_request': ['Send Request', '提交申請', '提交申请'],
  'brochure_request.errors.name': ['Please enter your name', '請輸入姓名', '请输入姓名'],
  'brochure_request.errors.phone': ['Please enter your phone number', '請輸入電話號碼', '请输入电话号码'],
  'brochure_request.errors.email': ['Please enter your email', '請輸入電郵', '请输入电邮'],
  'brochure_request.request_sent': ['Your request has been sent successfully.', '你的申請已成功提交。', '你的申请已成功提交。', '您的申請已成功提交。'],
} as const satisfies TextRows
