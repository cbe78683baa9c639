/** The order of a list. `score_desc` is the service's own, by relevance; `time_asc` stands in no menu. */
export type ListingSortValue =
  | 'score_desc'
  | 'time_desc'
  | 'time_asc'
  | 'price_asc'
  | 'price_desc'
  | 'gross_asc'
  | 'gross_desc'
  | 'price_area_asc'
  | 'price_area_desc'
