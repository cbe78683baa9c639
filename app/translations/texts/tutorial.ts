import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const tutorial = {
  'tutorial.skip': ['Skip tutorial', '略過教學', '略过教学'],
  'tutorial.listing_search_filter.map_view': ['Click here to switch between map view and list view', '按此切換地圖或列表模式', '按此切换地图或列表模式'],
  'tutorial.listing_search_filter.main_filter': ['Click here to filter listings by location, price, area, listing features, etc', '按此以地點、價格、面積、樓盤特色等篩選樓盤', '按此以地点、价格、面积、楼盘特色等筛选楼盘', '按此以地點、價格、面積、房屋特色等篩選房屋'],
  'tutorial.listing_search_filter.sort': ['Click here to sort listings by price, area, price per area, time posted, etc', '按此以價格、面積、呎價、刊登時間等排列樓盤', '按此以价格、面积、呎价、刊登时间等排列楼盘', '按此以價格、面積、呎價、刊登時間等排列房屋'],
  'tutorial.save_search': ['Click here to save the search and get updates the moment new listings matching your criteria are found.', '儲存並追蹤已篩選的條件\n當有最新放盤時，我們會立即通知你', '储存并追踪已筛选的条件\n当有最新放盘时，我们会立即通知你'],
  'tutorial.inbox_filter.click_here': ['Please click here', '請按此', '请按此'],
  'tutorial.inbox_filter.chat': ['Here is the enquiry you sent. You can start chatting with the landlord/agent once they replied it.', '剛才發送的查詢會在此顯示\n當業主/代理回覆後，便能進行即時對話', '刚才发送的查询会在此显示\n当业主/代理回复后，便能进行即时对话'],
  'tutorial.listing_details.enquiry': ['Click here to start a chat with the landlord or agent', '按此與業主或代理對話', '按此与业主或代理对话', '按此與業主或仲介對話'],
  'tutorial.listing_details.follow': ['Click here to get updates the moment new listings or transactions are found', '追蹤地區或屋苑\n當有最新放盤時，我們會立即通知你', '追踪地区或屋苑\n当有最新放盘时，我们会立即通知你'],
  'tutorial.launchpad.residential_property': ['Click here to search for 2nd hand residential property for sale and for rent', '按此搜尋二手住宅買賣及租賃樓盤', '按此搜寻二手住宅买卖及租赁楼盘', '按此搜尋二手住宅買賣及租賃房屋'],
  'tutorial.launchpad.other_property': ['Click here to search for other property types', '按此搜尋其他類型物業', '按此搜寻其他类型物业'],
  'tutorial.launchpad.search': ['Click here to search by neighbourhood, building or address', '按此搜尋地區、屋苑或地址', '按此搜寻地区、屋苑或地址', '按此搜尋區域、建築或地址'],
  'tutorial.launchpad.shortlist': ['Click here to view your shortlisted listings', '按此查看已收藏的樓盤', '按此查看已收藏的楼盘', '按此查看已收藏的房屋'],
  'tutorial.launchpad.follow': ['Click here to view your followed items', '按此查看已追蹤的項目', '按此查看已追踪的项目'],
  'tutorial.launchpad.save_search': ['Click here to view your saved searches', '按此查看已儲存搜尋', '按此查看已储存搜寻'],
  'tutorial.launchpad.new_saved_search': ['Click here to see the latest listings from your saved searches', '已儲存搜尋會在此顯示，\n當有最新放盤，我們會立即通知你', '已储存搜寻会在此显示，\n当有最新放盘，我们会立即通知你'],
} as const satisfies TextRows
