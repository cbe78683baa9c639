import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const quit = {
  'quit.press_back_again': ['Press back again to leave', '再按一次返回鍵即可離開', '再按一次返回键即可离开'],
} as const satisfies TextRows
