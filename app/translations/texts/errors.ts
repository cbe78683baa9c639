import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const errors = {
  'errors.unknown_server': ['Something went wrong on our side. Please try again later.', '系統發生錯誤，請稍後再試。', '系统发生错误，请稍后再试。'],
  'errors.cannot_send_email': ['No email app is available on this phone.', '此手機沒有可用的電郵程式。', '此手机没有可用的电邮程序。'],
  'errors.fill_email': ['Please enter your email', '請填寫電郵', '请填写电邮'],
  'errors.gcm_not_supported': ['This phone does not support notifications.', '此手機不支援通知。', '此手机不支持通知。'],
  'errors.select_at_least_one': ['Please select at least one', '請至少選擇一項', '请至少选择一项'],
  'errors.conflicting_resource_already_exists': [null, '您之前已經聯絡了此樓盤的代理/業主', '您之前已经联络了此楼盘的代理/业主'],
} as const satisfies TextRows
