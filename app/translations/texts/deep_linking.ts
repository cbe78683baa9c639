import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const deep_linking = {
  'deep_linking.switch': ['Switch', '切換', '切换'],
  'deep_linking.no_thanks': ['No, thanks', '不用了', '不用了'],
  'deep_linking.switch_city': ['Switch City', '切換城市', '切换城市'],
  'deep_linking.switch_city_msg': ['Your currently selected city is %{old_city}. Would you like to switch to %{new_city} instead?', '你現時選擇的城市是%{old_city}。要切換至%{new_city}嗎？', '你现时选择的城市是%{old_city}。要切换至%{new_city}吗？', '您現時選擇的城市是%{old_city}。要切換至%{new_city}嗎？'],
  'deep_linking.switching_city': ['Switching City...', '正在切換城市...', '正在切换城市...'],
} as const satisfies TextRows
