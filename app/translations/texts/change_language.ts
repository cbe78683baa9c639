import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const change_language = {
  'change_language.select_language': ['Select Language', '選擇語言', '选择语言'],
} as const satisfies TextRows
