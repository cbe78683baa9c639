import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const my_enquiries = {
  'my_enquiries.title': ['My Enquiries', '我的查詢', '我的查询'],
  'my_enquiries.copy_email': ['Copy Email', '複製電郵', '复制电邮'],
  'my_enquiries.send_email': ['Send Email', '發送電郵', '发送电邮'],
  'my_enquiries.copy_phone': ['Copy Phone Number', '複製電話號碼', '复制电话号码'],
  'my_enquiries.phone_number_copied': ['Phone number copied', '已複製電話號碼', '已复制电话号码'],
  'my_enquiries.email_copied': ['Email copied', '已複製電郵', '已复制电邮'],
  'my_enquiries.feature_not_available_for_device': ['Sorry, this feature is not available for this device', '抱歉，此裝置不支援此功能', '抱歉，此装置不支持此功能'],
  'my_enquiries.responded_enquiries': ['Responded Enquiries', '已回覆查詢', '已回复查询'],
  'my_enquiries.unresponded_enquiries': ['Unresponded Enquiries', '未回覆查詢', '未回复查询'],
  'my_enquiries.contact': ['Contact', '聯絡%{agent_or_landlord}', '联络%{agent_or_landlord}'],
  'my_enquiries.not_responded_yet': ['The %{agent_or_landlord} has not responded yet.', '%{agent_or_landlord}尚未回覆。', '%{agent_or_landlord}尚未回复。'],
  'my_enquiries.available_on': ['The %{agent_or_landlord} is available for viewing on %{time_slot}.', '%{agent_or_landlord}可於%{time_slot}安排睇樓。', '%{agent_or_landlord}可于%{time_slot}安排看楼。', '%{agent_or_landlord}可於%{time_slot}安排看房。'],
  'my_enquiries.please_contact': ['The time(s) you proposed do not work. Please contact the %{agent_or_landlord}.', '你建議的時間未能配合，請聯絡%{agent_or_landlord}。', '你建议的时间未能配合，请联络%{agent_or_landlord}。', '您建議的時間未能配合，請聯絡%{agent_or_landlord}。'],
  'my_enquiries.not_available_but_welcome_enquiry': ['The %{agent_or_landlord} would like to know your budget and areas you are looking for.', '%{agent_or_landlord}想了解你的預算及心儀地區。', '%{agent_or_landlord}想了解你的预算及心仪地区。', '%{agent_or_landlord}想了解您的預算及心儀區域。'],
  'my_enquiries.not_available': ['Sorry this property is not available', '抱歉，此物業已不再放盤', '抱歉，此物业已不再放盘', '抱歉，此物業已下架'],
  'my_enquiries.regarding_request': ['Regarding your request', '關於你的查詢', '关于你的查询', '關於您的查詢'],
  'my_enquiries.responded': ['Responded', '已回覆', '已回复'],
  'my_enquiries.enquiry': ['Enquiry', '查詢', '查询'],
  'my_enquiries.agent': ['Agent', '代理', '代理', '仲介'],
  'my_enquiries.landlord': ['Landlord', '業主', '业主'],
  'my_enquiries.anytime': ['Anytime', '任何時間', '任何时间'],
  'my_enquiries.youve_received_response': ['You\'ve received a new response for your enquiry!', '你的查詢有新回覆！', '你的查询有新回复！', '您的查詢有新回覆！'],
  'my_enquiries.no_responded_enquiries': ['You have no %{responded} at this moment', '你暫時沒有%{responded}', '你暂时没有%{responded}', '您暫時沒有%{responded}'],
} as const satisfies TextRows
