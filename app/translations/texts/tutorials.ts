import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const tutorials = {
  'tutorials.search_bar.title': ['Start your search', '開始搜尋', '开始搜寻'],
  'tutorials.search_bar.subtitle': ['Tap here to begin your search for neighbourhood, building or address', '按此搜尋地區、屋苑或地址', '按此搜寻地区、屋苑或地址', '按此搜尋區域、建築或地址'],
  'tutorials.filters.title': ['Filter your results', '篩選結果', '筛选结果'],
  'tutorials.filters.subtitle': ['Tap here to narrow down listings by price, area and more', '按此以價格、面積等條件篩選樓盤', '按此以价格、面积等条件筛选楼盘', '按此以價格、面積等條件篩選房屋'],
  'tutorials.save_search.title': ['Save your search', '儲存搜尋', '储存搜寻'],
  'tutorials.save_search.subtitle': ['Tap here to save your search and get notified about new listings', '按此儲存搜尋，並在有新樓盤時收到通知', '按此储存搜寻，并在有新楼盘时收到通知', '按此儲存搜尋，並在有新房屋時收到通知'],
  'tutorials.list_view.title': ['Switch to list view', '切換至列表模式', '切换至列表模式'],
  'tutorials.list_view.subtitle': ['Tap here to see the listings on the map as a list', '按此以列表查看地圖上的樓盤', '按此以列表查看地图上的楼盘', '按此以列表查看地圖上的房屋'],
  'tutorials.new_feature.heading': ['Introducing Augmented Reality', '全新擴增實境功能', '全新增强现实功能'],
  'tutorials.new_feature.description': ['Point your camera at the buildings around you to see their listings', '將鏡頭對準四周的屋苑，即可查看當中的樓盤', '将镜头对准四周的屋苑，即可查看当中的楼盘', '將鏡頭對準四周的建築，即可查看當中的房屋'],
  'tutorials.new_feature.dismiss_button': ['Got It', '知道了', '知道了'],
} as const satisfies TextRows
