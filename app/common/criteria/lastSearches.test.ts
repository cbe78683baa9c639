/*
 * Passes searches to the three store functions and reads the key-value store back to see what was
 * kept, and under which key. The store is emptied before each case, since the lists of keys are
 * compared whole.
 */
import { beforeEach, expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { keyValueStore } from '../../platform/keyValueStore'
import { storeListingSearch, storeOverseasSearch, storeServicedSearch } from './lastSearches'

const { pristineFilters, pristineOverseasFilters, pristineServicedApartmentFilters } = AppConfig

beforeEach(() => keyValueStore.clearAll())

it('keeps the last search of a section and city until there is another with filters', () => {
  const filtered = { ...pristineFilters, price_max: 20000 }
  storeListingSearch('rr', 1, filtered)
  // Without filters, so the search up to 20000 has to survive it. The two after it are dropped for
  // want of a city and for a section of another kind.
  storeListingSearch('rr', 1, pristineFilters)
  storeListingSearch('rr', undefined, filtered)
  storeListingSearch('sa', 1, filtered)
  expect(keyValueStore.getAllKeys()).toEqual(['last_saved_search_storage_rr_1'])
  expect(keyValueStore.getObject('last_saved_search_storage_rr_1')).toEqual(filtered)
})

it('keeps an overseas search whatever the city', () => {
  storeOverseasSearch('rr', { ...pristineOverseasFilters, price_max: 1 })
  storeOverseasSearch('op', pristineOverseasFilters)
  expect(keyValueStore.getAllKeys()).toEqual([])
  storeOverseasSearch('op', { ...pristineOverseasFilters, country_names_en: ['Japan'] })
  expect(keyValueStore.getAllKeys()).toEqual(['last_saved_search_storage_op'])
})

// Flags that an office section sets itself count for nothing there, but a price does. In 'sa' the
// same coliving flag is a filter like others.
it.each([
  ['so', { is_commercial_listing: true, include_coliving_space: false }, false],
  ['cws', { is_commercial_listing: true }, false],
  ['cws', { is_commercial_listing: true, price_min: 1000 }, true],
  ['sa', { include_coliving_space: false }, true],
] as const)('in %s, %o is a search worth keeping: %s', (section, changes, isKept) => {
  storeServicedSearch(section, 1, { ...pristineServicedApartmentFilters, ...changes })
  expect(keyValueStore.contains(`last_saved_search_storage_${section}_1`)).toBe(isKept)
})
