/** The kinds of location that a search can be narrowed by, one at a time, in the order offered. */
export const LOCATION_SUBCATEGORIES = {
  neighbourhoods: 'neighbourhoods',
  public_transport_route: 'public_transport_route',
  city_primary_school_catchment_area: 'city_primary_school_catchment_area',
  city_secondary_school_catchment_area: 'city_secondary_school_catchment_area',
} as const

export type LocationSubcategory = keyof typeof LOCATION_SUBCATEGORIES

export const isLocationSubcategory = (code: string | null | undefined): code is LocationSubcategory =>
  code != null && Object.hasOwn(LOCATION_SUBCATEGORIES, code)
