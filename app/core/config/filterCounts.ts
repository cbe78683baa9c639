/*
 * Counts the filters that differ from the defaults of their kind of search. All three counters
 * share one comparison by deep equality, so a nested place or a list counts as one changed key.
 * Only the counter for ordinary listings adds ranges and lists on top.
 */
import { isEqual } from 'es-toolkit'

import type { ListingSearchFilter, OverseasFilter, ServicedApartmentFilter } from '../records'
import { pristineFilters, pristineOverseasFilters, pristineServicedApartmentFilters } from './pristineFilters'

type Keys<Filter> = readonly (keyof Filter)[]

const countChangedKeys = <Filter extends object>(
  filter: Partial<Filter>,
  pristine: Filter,
  excludedKeys: Keys<Filter> | null | undefined,
) => {
  const excluded = new Set<PropertyKey>(Array.isArray(excludedKeys) ? excludedKeys : [])
  // The keys come from the defaults, so an extra key in the filter is ignored and a missing one is
  // still compared.
  const keys = Object.keys(pristine) as (keyof Filter)[]
  return keys.filter((key) => !excluded.has(key) && !isEqual(filter[key], pristine[key])).length
}

const lengthOf = (list: unknown) => (Array.isArray(list) ? list.length : 0)

/**
 * `pairedKeys` are ranges that count once whichever ends are set, `listKeys` count one per element. Keys named in
 * either also count singly unless they are excluded too.
 */
export const getAppliedFiltersCount = (
  filter: Partial<ListingSearchFilter>,
  excludedKeys?: Keys<ListingSearchFilter> | null,
  pairedKeys: readonly (readonly [keyof ListingSearchFilter, keyof ListingSearchFilter])[] = [],
  listKeys: Keys<ListingSearchFilter> = [],
) => {
  const changed = (key: keyof ListingSearchFilter) => !isEqual(filter[key], pristineFilters[key])
  const pairs = pairedKeys.filter((pair) => pair.some(changed)).length
  // Only a list whose length differs from its default is added, by its present length: two
  // orientations against an empty default give 2.
  const elements = listKeys
    .filter((key) => lengthOf(filter[key]) !== lengthOf(pristineFilters[key]))
    .reduce((sum, key) => sum + lengthOf(filter[key]), 0)
  // Whether a search is for rent and commercial is its section, not a filter.
  const excluded: Keys<ListingSearchFilter> = [
    ...(Array.isArray(excludedKeys) ? excludedKeys : []),
    'is_rental',
    'is_commercial_listing',
  ]
  // The three parts are simply added: a bedroom range with both ends set gives 1 + 2 = 3 if it is
  // paired but not excluded, and 1 if it is both.
  return pairs + elements + countChangedKeys(filter, pristineFilters, excluded)
}

export const getAppliedServicedApartmentFiltersCount = (
  filter: Partial<ServicedApartmentFilter>,
  excludedKeys?: Keys<ServicedApartmentFilter> | null,
) => countChangedKeys(filter, pristineServicedApartmentFilters, excludedKeys)

export const getAppliedOverseasFiltersCount = (
  filter: Partial<OverseasFilter>,
  excludedKeys?: Keys<OverseasFilter> | null,
) => countChangedKeys(filter, pristineOverseasFilters, excludedKeys)
