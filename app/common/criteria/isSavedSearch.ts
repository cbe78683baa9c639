import { isEqual } from 'es-toolkit'

import { pristineFilters } from '../../core/config/pristineFilters'
import type { Id, ListingSearch, ListingSearchFilter, LocationRange } from '../../core/records'
import { idsOfRecords } from './idsOfRecords'

const KEYS = Object.keys(pristineFilters) as (keyof ListingSearchFilter)[]

/** About ten metres; the service writes coordinates in its own way. */
const placeOf = ({ latitude, longitude, radius_in_meter }: Partial<LocationRange> = {}) =>
  latitude == null ? null : [...[latitude, longitude].map((degrees) => Number(degrees).toFixed(4)), radius_in_meter]

/** Null for all that leaves a search unrestricted. */
function restriction(value: unknown): unknown {
  if (Array.isArray(value)) return value.length ? value.map(String).sort() : null
  return value === false || value === 'any' ? null : (value ?? null)
}

type Criteria = Omit<Partial<ListingSearchFilter>, 'location_range'> & { location_range?: Partial<LocationRange> }

const restrictionsOf = (filter: Criteria) =>
  KEYS.map((key) => (key === 'location_range' ? placeOf(filter[key]) : restriction(filter[key])))

/** Whether one of the saved searches looks for the same in the same city. */
export function isSavedSearch(
  filter: ListingSearchFilter,
  cityId: Id | undefined,
  searches: readonly ListingSearch[] | null,
): boolean {
  const wanted = restrictionsOf(filter)
  return (searches ?? []).some((search) => {
    if (search.city_id !== cityId) return false
    const criteria = { ...search, ...idsOfRecords(search), location_range: search.location_ranges?.[0] }
    return isEqual(restrictionsOf(criteria), wanted)
  })
}
