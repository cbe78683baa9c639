/*
 * Checks how many filters count as applied when a search is compared with its untouched defaults.
 * The cases cover plain keys, ranges counted as one, lists counted by element and keys that are
 * left out. Serviced apartments and overseas searches are measured against defaults of their own.
 */
import { cloneDeep } from 'es-toolkit'
import { describe, expect, it } from 'vitest'

import type { ListingSearchFilter } from '../records'
import {
  getAppliedFiltersCount,
  getAppliedOverseasFiltersCount,
  getAppliedServicedApartmentFiltersCount,
} from './filterCounts'
import { pristineFilters, pristineOverseasFilters, pristineServicedApartmentFilters } from './pristineFilters'

/**
 * The defaults are cloned deeply, so a test cannot alter the nested values that the counting
 * compares against.
 */
const filterWith = (changes: Partial<ListingSearchFilter>) => ({ ...cloneDeep(pristineFilters), ...changes })

describe('getAppliedFiltersCount', () => {
  it.each<[string, Partial<ListingSearchFilter>, number]>([
    ['nothing', {}, 0],
    ['a search for sale', { is_rental: false, is_commercial_listing: true }, 0],
    ['both ends of a price', { price_min: 10000, price_max: 20000 }, 2],
    ['one end of a range', { bedrooms_count_min: 2 }, 1],
    [
      'a place with only a name',
      { location_range: { ...pristineFilters.location_range, location_name: 'Central' } },
      1,
    ],
    ['a list as one', { orientations: ['east', 'south'] }, 1],
  ])('counts %s', (_, changes, count) => {
    expect(getAppliedFiltersCount(filterWith(changes))).toBe(count)
  })

  // A key that is absent reads as undefined, which differs from the default and therefore counts.
  it('counts a missing key', () => {
    const { building_id: _, ...filter } = filterWith({})
    expect(getAppliedFiltersCount(filter)).toBe(1)
  })

  it('counts ranges once and lists by element, and leaves the lists of keys alone', () => {
    // The range adds 1 and the two orientations add 2, while their exclusion keeps them from
    // counting singly as well. Counting twice shows that the caller's list has not grown by the
    // section keys.
    const excluded = ['bedrooms_count_min', 'bedrooms_count_max', 'orientations'] as const
    const filter = filterWith({ bedrooms_count_min: 1, bedrooms_count_max: 3, orientations: ['east', 'south'] })
    const count = () =>
      getAppliedFiltersCount(filter, excluded, [['bedrooms_count_min', 'bedrooms_count_max']], ['orientations'])
    expect([count(), count()]).toEqual([3, 3])
    expect(excluded).toHaveLength(3)
  })
})

// Without pairing, both price ends count, so with the coliving switch there are 3 changes, and 2
// once that switch is excluded.
it('counts the serviced and overseas filters against their own defaults', () => {
  const serviced = { ...pristineServicedApartmentFilters, include_coliving_space: false, price_min: 1, price_max: 2 }
  expect(getAppliedServicedApartmentFiltersCount(serviced)).toBe(3)
  expect(getAppliedServicedApartmentFiltersCount(serviced, ['include_coliving_space'])).toBe(2)
  expect(getAppliedOverseasFiltersCount({ ...pristineOverseasFilters, city_ids: [4] })).toBe(1)
})
