import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const shortlists = {
  'shortlists.add_shortlist': ['Add to Shortlist', '加入收藏', '加入收藏'],
  'shortlists.remove_shortlist': ['Remove from Shortlist', '從收藏移除', '从收藏移除'],
} as const satisfies TextRows
