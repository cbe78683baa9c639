import type { CityRegion } from './CityRegion'
import type { Id } from './Id'
import type { SchoolCatchmentArea } from './SchoolCatchmentArea'

export interface City {
  id: Id
  name: string
  name_en: string
  url_slug_en?: string | null
  country_code?: string | null
  currency_code?: string | null
  latitude: number
  longitude: number
  /** Price steps in the city's currency. */
  rental_price_options_for_listing_search?: number[] | null
  sale_price_options_for_listing_search?: number[] | null
  /** Area steps in square feet. */
  area_options_for_listing_search?: number[] | null
  supports_serviced_apartments?: boolean
  supports_serviced_offices?: boolean
  supports_coworking_spaces?: boolean
  supports_new_property_developments?: boolean
  supports_rental_commercial_listings?: boolean
  supports_sale_commercial_listings?: boolean
  /** Only in the reply of the territory request. */
  city_map_territories?: CityRegion[] | null
  /** Only in the reply of the school-boundary request. */
  city_school_catchment_areas?: SchoolCatchmentArea[] | null
}
