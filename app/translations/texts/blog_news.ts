import type { TextRows } from '../TextRows'

// Columns: English, Hong Kong, Simplified, Taiwan where it differs from Hong Kong.
export const blog_news = {
  'blog_news.search_bar_hint': ['News Title, Content', '新聞標題、內容', '新闻标题、内容'],
  'blog_news.no_search_result': ['No news found', '沒有找到相關新聞', '没有找到相关新闻'],
} as const satisfies TextRows
