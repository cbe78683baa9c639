import { isEqual } from 'es-toolkit'

import { pristineFilters } from '../../core/config/pristineFilters'
import type { Id, ListingSearch, ListingSearchFilter, LocationRange } from '../../core/records'
import { idsOfRecords } from './idsOfRecords'

const { location_range: _, ...listed } = pristineFilters
const KEYS = Object.keys(listed) as (keyof typeof listed)[]

/** Null for all that leaves a search unrestricted. */
function restriction(value: unknown): unknown {
  if (Array.isArray(value)) return value.length ? value.map(String).sort() : null
  return value === false || value === 'any' ? null : (value ?? null)
}

/** To about ten metres; the service writes coordinates in its own way. */
const degrees = (value: LocationRange['latitude'] | undefined) => (value == null ? null : Number(value).toFixed(4))

const aroundOf = (ranges: readonly Partial<LocationRange>[]) =>
  ranges
    .filter((range) => Object.values(range).some((value) => value != null))
    .map(({ latitude, longitude, radius_in_meter }) => [degrees(latitude), degrees(longitude), radius_in_meter])

const restrictionsOf = (filter: Partial<ListingSearchFilter>, ranges: readonly Partial<LocationRange>[]) => [
  ...KEYS.map((key) => restriction(filter[key])),
  aroundOf(ranges),
]

/** By its records; one without any may still name its places by id. */
function savedRestrictionsOf(search: ListingSearch) {
  const { neighbourhood_id, location_ranges, location_range } = search
  const ofRecords = Object.entries(idsOfRecords(search)).filter(([, ids]) => ids.length > 0)
  const criteria = {
    ...search,
    neighbourhood_ids: search.neighbourhood_ids ?? (neighbourhood_id == null ? [] : [neighbourhood_id]),
    ...Object.fromEntries(ofRecords),
  }
  return restrictionsOf(criteria, location_ranges ?? (location_range ? [location_range] : []))
}

/** Whether one of the saved searches looks for the same in the same city. */
export function isSavedSearch(
  filter: ListingSearchFilter,
  cityId: Id | undefined,
  searches: readonly ListingSearch[] | null,
): boolean {
  const wanted = restrictionsOf(filter, [filter.location_range])
  return (searches ?? []).some((search) => search.city_id === cityId && isEqual(savedRestrictionsOf(search), wanted))
}
