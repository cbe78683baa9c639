/*
 * Holds the criteria and sort order for a list of new developments; only the neighbourhood list
 * cannot be null.
 */
import type { Id } from './Id'

export interface NewDevelopmentFilter {
  price_min: number | null
  price_max: number | null
  gross_min: number | null
  gross_max: number | null
  bedrooms_count_min: number | null
  bedrooms_count_max: number | null
  neighbourhood_ids: Id[]
  /** Year of completion. */
  material_year: number | null
  sort: string | null
}
