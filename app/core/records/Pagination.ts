/**
 * Places one page within a longer list; `next_page_number` may be null.
 */
export interface Pagination {
  total_record_count: number
  last_page_number: number
  current_page_number: number
  next_page_number: number | null
}
