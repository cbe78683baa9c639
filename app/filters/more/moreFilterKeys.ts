import { AppConfig } from '../../core/config/AppConfig'
import type { ListingSearchFilter } from '../../core/records'

/** What other menus and the section itself set, and the building ages, which the More menu holds apart. */
export const INAPPLICABLE_FILTER_KEYS_FOR_MORE_SECTION = [
  'is_rental',
  'is_commercial_listing',
  'price_min',
  'price_max',
  'gross_min',
  'gross_max',
  'building_age_min',
  'building_age_max',
  'building_id',
  'building_ids',
  'neighbourhood_ids',
  'public_transport_stop_ids',
  'city_school_catchment_area_ids',
  'location_range',
] as const satisfies readonly (keyof ListingSearchFilter)[]

/** Ranges that count once whichever ends are set. */
export const MIN_MAX_FILTER_KEYS_FOR_MORE_COUNT = [
  ['bedrooms_count_min', 'bedrooms_count_max'],
  ['bathrooms_count_min', 'bathrooms_count_max'],
  ['building_age_min', 'building_age_max'],
  ['suite_count_min', 'suite_count_max'],
  ['utility_room_count_min', 'utility_room_count_max'],
] as const satisfies readonly (readonly [keyof ListingSearchFilter, keyof ListingSearchFilter])[]

/** Lists that count one per entry. */
export const MULTIPLE_ATTR_FILTER_KEYS_FOR_MORE_COUNT = [
  'real_estate_developer_entity_ids',
  'orientations',
  'floor_descriptions',
  'furniture_list',
  'electrical_appliances',
] as const satisfies readonly (keyof ListingSearchFilter)[]

export const INAPPLICABLE_FILTER_KEYS_FOR_MORE_COUNT: readonly (keyof ListingSearchFilter)[] = [
  ...INAPPLICABLE_FILTER_KEYS_FOR_MORE_SECTION,
  ...MIN_MAX_FILTER_KEYS_FOR_MORE_COUNT.flat(),
  ...MULTIPLE_ATTR_FILTER_KEYS_FOR_MORE_COUNT,
  // Always set together with a building type, which counts.
  'special_payment_status',
]

/** The number behind "More Filters". */
export const countMoreFilters = (filter: Partial<ListingSearchFilter>): number =>
  AppConfig.getAppliedFiltersCount(
    filter,
    INAPPLICABLE_FILTER_KEYS_FOR_MORE_COUNT,
    MIN_MAX_FILTER_KEYS_FOR_MORE_COUNT,
    MULTIPLE_ATTR_FILTER_KEYS_FOR_MORE_COUNT,
  )
