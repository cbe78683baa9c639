import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const neighbourhoods = {
  'neighbourhoods.neighbourhood': ['Neighbourhood', '地區', '地区', '區域'],
  'neighbourhoods.buildings': ['Other Buildings in %{name}', '%{name}的屋苑', '%{name}的屋苑', '%{name}的大廈'],
  'neighbourhoods.discover_all': ['Discover All', '查看全部', '查看全部'],
  'neighbourhoods.description': ['Description', '簡介', '簡介'],
  'neighbourhoods.popular_building_estates.title': ['%{name} Popular Estates', '%{name}熱門屋苑', '%{name}热门屋苑'],
  'neighbourhoods.popular_building_estates.basic_title': ['Popular Estates', '熱門屋苑', '热门屋苑'],
  'neighbourhoods.popular_building_estates.block_count': ['Block\nCount', '物業座數', '物业座数'],
  'neighbourhoods.popular_building_estates.unit_count': ['Unit\nCount', '單位總數', '单位总数'],
  'neighbourhoods.popular_building_estates.built_year': ['Occupancy\nYear', '入伙日期', '入伙日期'],
  'neighbourhoods.popular_building_estates.sale_listings': ['For Sale', '售盤', '售盘', '出售'],
  'neighbourhoods.popular_building_estates.rental_listings': ['For Rent', '租盤', '租盘', '出租'],
  'neighbourhoods.popular_building_estates.twelve_months': ['Displaying transaction data from the past 12 months', '顯示過去12個月數據', '显示过去12个月数据'],
} as const satisfies TextRows
