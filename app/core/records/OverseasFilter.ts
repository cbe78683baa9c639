import type { Id } from './Id'

/** The criteria of the overseas section; prices are in Hong Kong dollars whatever the country. */
export interface OverseasFilter {
  country_names_en: string[]
  city_ids: Id[]
  price_min: number | null
  price_max: number | null
  area_min: number | null
  area_max: number | null
}
