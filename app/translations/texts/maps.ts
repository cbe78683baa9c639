import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const maps = {
  'maps.map_type': ['Map Type', '地圖類型', '地图类型'],
  'maps.accuracy': ['accuracy', '準確度', '准确度'],
  'maps.found': ['%{count} %{type} Listings', '%{count}個%{type}樓盤', '%{count}个%{type}楼盘', '%{count}個%{type}房屋'],
  'maps.serviced_apartments_found': ['%{count} Serviced Apartments', '%{count}個服務式住宅', '%{count}个服务式住宅'],
  'maps.overseas_properties_found': ['%{count} Overseas Properties', '%{count}個海外物業', '%{count}个海外物业'],
  'maps.new_developments_found': ['%{count} New Developments', '%{count}個新盤', '%{count}个新盘', '%{count}個新房屋'],
  'maps.serviced_offices_found': ['%{count} Serviced Offices', '%{count}個服務式辦公室', '%{count}个服务式办公室'],
  'maps.coworking_spaces_found': ['%{count} Coworking Spaces', '%{count}個共享工作空間', '%{count}个共享工作空间'],
  'maps.coliving_spaces_found': ['%{count} Coliving Spaces', '%{count}個共享居住空間', '%{count}个共享居住空间'],
  'maps.unable_to_get_your_location': ['Unable to get your location', '未能取得你的位置', '未能取得你的位置', '未能取得您的位置'],
  'maps.satellite_view': ['Satellite View', '衛星圖', '卫星图'],
  'maps.road_view': ['Road View', '街道圖', '街道图'],
  'maps.network_error': ['Not connected to the internet. Services may not be available.', '未能連接互聯網，服務可能無法使用。', '未能连接互联网，服务可能无法使用。', '無法連線至網際網路，服務可能無法使用。'],
  'maps.open_street_view': ['Browse street view on this spot?', '瀏覽此位置的街景？', '浏览此位置的街景？'],
} as const satisfies TextRows
