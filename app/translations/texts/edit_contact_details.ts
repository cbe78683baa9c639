import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const edit_contact_details = {
  'edit_contact_details.title': ['Edit Contact Details', '修改聯絡資料', '修改联络资料'],
  'edit_contact_details.name': ['Name', '姓名', '姓名'],
  'edit_contact_details.email_address': ['Email Address', '電郵地址', '电邮地址'],
  'edit_contact_details.phone_number': ['Phone Number', '電話號碼', '电话号码'],
  'edit_contact_details.submit': ['Done', '完成', '完成'],
  'edit_contact_details.info_updated_successfully': ['Info updated successfully', '資料已成功修改', '資料已成功修改'],
  'edit_contact_details.errors.fill_in_name': ['Please fill in name', '請填寫用戶名稱', '請填寫用戶名稱'],
  'edit_contact_details.errors.fill_in_email_address': ['Please fill in email address', '請填寫電郵地址', '請填寫電郵地址'],
  'edit_contact_details.errors.fill_in_phone_number': ['Please fill in phone number', '請填寫電話號碼', '請填寫電話號碼'],
  'edit_contact_details.errors.fill_in_agent_license_number': ['Please fill in agent license number', '請填寫營業員牌照號碼', '請填寫營業員牌照號碼'],
  'edit_contact_details.errors.provide_valid_email_address': ['Please provide a valid email address', '請提供有效的電郵地址', '請提供有效的電郵地址'],
  'edit_contact_details.errors.provide_valid_phone_number': ['Please provide a valid phone number', '請提供有效的電話號碼', '請提供有效的電話號碼'],
} as const satisfies TextRows
