import type { Id } from './Id'

/** A territory of a city, or a region inside one. */
export interface CityRegion {
  id: Id
  name: string
  /** Null for a top-level territory. */
  parent_city_region_id: Id | null
  neighbourhoods?: { id: Id }[] | null
  /** A whole number as text. */
  display_order_indicator?: string | null
}
