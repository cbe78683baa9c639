import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const overseas_properties = {
  'overseas_properties.overseas_properties': ['Overseas Properties', '海外物業', '海外物业'],
  'overseas_properties.property_for_sale': ['Property for Sale in %{location}', '%{location}出售物業', '%{location}出售物业'],
  'overseas_properties.new_development': ['New Development', '新盤', '新盘', '新房屋'],
  'overseas_properties.follow_latest_in_country': ['Follow the latest properties in %{country}', '追蹤%{country}最新物業', '追踪%{country}最新物业'],
  'overseas_properties.follow_now': ['Follow Now', '立即追蹤', '立即追踪'],
  'overseas_properties.beds_count': ['%{n} Beds', '%{n}房', '%{n}房'],
} as const satisfies TextRows
