import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const change_unit = {
  'change_unit.select_unit': ['Select Unit', '選擇面積單位', '选择面积单位'],
} as const satisfies TextRows
