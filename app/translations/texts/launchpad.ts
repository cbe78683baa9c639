import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const launchpad = {
  'launchpad.best_app': ['HK\'S BEST PROPERTY APP', '全港最佳搵樓App 栩寓', '全港最佳找楼App 栩寓', '最好用的找房App 栩寓'],
  'launchpad.find_via_domivera': ['Find your home via Domivera', '用栩寓搵屋', '用栩寓找楼', '用栩寓找房'],
  'launchpad.follow': ['Follow', '追蹤', '追踪'],
  'launchpad.saved_search': ['Saved Search', '已儲存搜尋', '已储存搜寻'],
  'launchpad.sign_out_succ': ['You have signed out.', '你已登出。', '你已登出。', '您已登出。'],
  'launchpad.residential_sale': ['Residential Sale', '住宅買樓', '住宅买楼', '住宅買房'],
  'launchpad.residential_rent': ['Residential Rent', '住宅租樓', '住宅租楼', '住宅租房'],
  'launchpad.commercial': ['Commercial', '工商舖', '工商铺', '商辦'],
  'launchpad.commercial_sale': ['Commercial Sale', '工商舖出售', '工商铺出售', '商辦出售'],
  'launchpad.commercial_rent': ['Commercial Rent', '工商舖出租', '工商铺出租', '商辦出租'],
  'launchpad.serviced_apartments': ['Serviced Apartments', '服務式住宅', '服务式住宅'],
  'launchpad.overseas_properties': ['Overseas Properties', '海外物業', '海外物业'],
  'launchpad.new_development': ['New Development', '新盤', '新盘', '新房屋'],
  'launchpad.serviced_offices': ['Serviced Offices', '服務式辦公室', '服务式办公室'],
  'launchpad.coworking_spaces': ['Coworking Spaces', '共享工作空間', '共享工作空间'],
  'launchpad.coliving_spaces': ['Coliving Spaces', '共享居住空間', '共享居住空间'],
  'launchpad.china_properties': ['Mainland China Properties', '內地物業', '内地物业'],
  'launchpad.tutorial_start_search': ['Start your property search here', '由此開始搜尋樓盤', '由此开始搜寻楼盘', '由此開始搜尋房屋'],
  'launchpad.build_business_with_domivera': ['Build Your Business with Domivera!', '用栩寓拓展你的業務！', '用栩寓拓展你的业务！', '用栩寓拓展您的業務！'],
  'launchpad.start_now': ['Start Now', '立即開始', '立即开始'],
  'launchpad.useful_tools': ['Useful Tools', '實用工具', '实用工具'],
  'launchpad.other_property': ['Other Property Types', '其他物業類型', '其他物业类型'],
  'launchpad.saved_search_head': ['Your Saved Search', '你已儲存的搜尋', '你已储存的搜寻', '您已儲存的搜尋'],
} as const satisfies TextRows
