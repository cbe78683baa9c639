/*
 * Describes a country and its cities, where each city carries its own two display flags, separate
 * from the pair on the country.
 */
import type { Id } from './Id'

interface OverseasModes {
  display_city_for_overseas_properties?: boolean
  display_city_for_second_hand_listings?: boolean
}

/** A country of the overseas section. */
export interface CountryEntry {
  id: Id
  name: string
  name_en: string
  display_country_for_overseas_properties?: boolean
  display_country_for_second_hand_listings?: boolean
  cities?: ({ id: Id; name: string } & OverseasModes)[] | null
}
