import type { Id } from './Id'

/** The criteria of the serviced-apartment, co-living, serviced-office and co-working sections. */
export interface ServicedApartmentFilter {
  price_min: number | null
  price_max: number | null
  area_min: number | null
  area_max: number | null
  is_rental: boolean
  include_serviced_apartment: boolean
  include_coliving_space: boolean
  is_commercial_listing: boolean
  neighbourhood_ids: Id[]
  sort: string | null
}
