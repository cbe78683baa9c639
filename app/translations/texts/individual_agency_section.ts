import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const individual_agency_section = {
  'individual_agency_section.contact_handy': ['Advertiser Contact Details', '廣告客戶聯絡資料', '广告客户联络资料'],
  'individual_agency_section.whatsapp_preloaded_message': ['Hi %{agent_name}, I just saw a new property %{listing_name} on [[site_name]], I want to ask', '%{agent_name}你好，我在 [[site_name]] 見到這個新盤%{listing_name}。想查詢', '%{agent_name}你好，我在 [[site_name]] 见到这个新盘%{listing_name}。想查询'],
  'individual_agency_section.sms_preloaded_message': ['Hi, %{agent_name} from Centaline!\n\nI would like to inquire about %{listing_name}.\n\nSource: [[site_name_capitalised]] - New Property Page', '你好，中原地產 - %{agent_name}!\n\n我想查詢%{listing_name}\n\n來源: [[site_name_capitalised]] - 新盤頁', '你好，中原地产 - %{agent_name}!\n\n我想查询%{listing_name}\n\n来源: [[site_name_capitalised]] - 新盘页'],
  'individual_agency_section.agencies.midland': ['Midland Realty', '美聯物業代理有限公司', '美联物业代理有限公司'],
  'individual_agency_section.agencies.centaline': ['Centaline Property', '中原地產代理有限公司', '中原地产代理有限公司'],
  'individual_agency_section.agencies.hk_property': ['Hong Kong Property', '香港置業', '香港置业'],
  'individual_agency_section.agencies_short.midland': ['Midland Realty', '美聯物業', '美联物业'],
  'individual_agency_section.agencies_short.centaline': ['Centaline Property', '中原地產', '中原地产'],
  'individual_agency_section.agencies_short.hk_property': ['Hong Kong Property', '香港置業', '香港置业', 'Hong Kong Property'],
} as const satisfies TextRows
