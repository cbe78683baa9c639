import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const photos = {
  'photos.categories.new_development_logo': ['New Development Logo', '項目標誌', '项目标志'],
  'photos.categories.property_appearance': ['Property Appearance', '物業外觀', '物业外观'],
  'photos.categories.street_view': ['Street View', '附近街道/環境', '附近街道/环境'],
  'photos.categories.nearby_malls': ['Nearby Malls/Shops', '附近商店/商舖', '附近商店/商铺'],
  'photos.categories.nearby_facilities': ['Nearby Facilities', '附近設施', '附近设施'],
  'photos.categories.public_transport': ['Public Transport', '公共交通', '公共交通'],
  'photos.categories.show_room': ['Show Room', '示範單位', '示范单位'],
  'photos.categories.clubhouse': ['Clubhouse', '會所', '会所'],
  'photos.categories.other': ['Other', 'Other', 'Other'],
  'photos.categories.unit': ['Layout', '戶型', '户型'],
  'photos.categories.building': ['Floor Plan', '樓層平面圖', '楼层平面图'],
} as const satisfies TextRows
