import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const edit_password = {
  'edit_password.edit_password': ['Edit Password', '更改密碼', '更改密码'],
  'edit_password.old_password': ['Current Password', '現時密碼', '现时密码'],
  'edit_password.new_password': ['New Password', '新密碼', '新密码'],
  'edit_password.confirm_new_password': ['Confirm New Password', '確認新密碼', '确认新密码'],
  'edit_password.submit': ['Submit', '提交', '提交'],
  'edit_password.password_reset_successfully': ['Password reset successfully', '密碼已成功更改', '密码已成功更改'],
  'edit_password.errors.fill_in_old_password': ['Please fill in your current password', '請填寫現時密碼', '请填写现时密码'],
  'edit_password.errors.fill_in_password': ['Please fill in password', '請填寫密碼', '请填写密码'],
  'edit_password.errors.fill_in_password_again': ['Please fill in password again', '請再次填寫密碼', '请再次填写密码'],
  'edit_password.errors.password_too_short': ['Password is too short (minimum ${min} characters)', '密碼過短（不可短於${min}個字元）', '密码过短（不可短于${min}个字符）'],
  'edit_password.errors.password_confirmation_not_match': ['Password Confirmation does not match Password', '兩次輸入的密碼不相符', '两次输入的密码不相符'],
  'edit_password.errors.reenter_password': ['Wrong password. Please try again.', '密碼錯誤，請再試一次。', '密码错误，请再试一次。'],
} as const satisfies TextRows
