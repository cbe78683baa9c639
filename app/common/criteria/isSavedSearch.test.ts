/*
 * Checks when the filters on screen count as a search already saved for a city. The saved search
 * and the filters describe the same thing in different forms, so equality has to be judged by
 * meaning. The first table alters one detail at a time, and the second makes sure that a place
 * known only in part still narrows a search.
 */
import { expect, it } from 'vitest'

import { pristineFilters } from '../../core/config/pristineFilters'
import type { ListingSearch, ListingSearchFilter } from '../../core/records'
import { isSavedSearch } from './isSavedSearch'

/** As the service may write it: places as records, and what restricts nothing left out or null. */
const saved: ListingSearch = {
  id: 7,
  city_id: 1,
  created_at: '',
  is_rental: true,
  price_max: 20000,
  lister_type: null as never,
  neighbourhoods: [{ id: 3 }, { id: 12 }],
  location_ranges: [{ latitude: '22.280000', longitude: '114.15', radius_in_meter: 1000 }],
  new_listing_count: 4,
}
/**
 * Equal to the saved search despite its form: the ids are in another order, the latitude lacks its
 * trailing zeros, and the circle has a name that the saved one does not.
 */
const filter: ListingSearchFilter = {
  ...pristineFilters,
  price_max: 20000,
  neighbourhood_ids: [12, 3],
  location_range: { latitude: '22.28', longitude: '114.15', radius_in_meter: 1000, location_name: 'Central' },
}

// Each row gives a change to the filters, the city asked for and the expected answer. The second
// row changes only the city, as a search belongs to one city.
it.each<[string, Partial<ListingSearchFilter>, number, boolean]>([
  ['the same', {}, 1, true],
  ['the same elsewhere', {}, 2, false],
  ['another price', { price_max: 25000 }, 1, false],
  ['homes for sale', { is_rental: false }, 1, false],
  ['fewer places', { neighbourhood_ids: [3] }, 1, false],
  ['another circle', { location_range: pristineFilters.location_range }, 1, false],
])('knows a search for %s', (_, change, cityId, isSaved) => {
  expect(isSavedSearch({ ...filter, ...change }, cityId, [saved])).toBe(isSaved)
})

// Each row names a place or developer in a form without a full record. If such a form were
// ignored, the search would look like one without places and match the wide filters.
it.each<[string, Partial<ListingSearch>]>([
  ['places by id only', { neighbourhood_ids: [3] }],
  ['one place, as an old one', { neighbourhood_id: 3, neighbourhoods: [] }],
  ['a developer by id only', { real_estate_developer_entity_ids: [5] }],
  [
    'a circle of which only the name is known',
    { location_ranges: [{ location_name: 'Central', radius_in_meter: 500 }] },
  ],
])('takes no search that names %s for one of the whole city', (_, place) => {
  // No place at all, so these filters cover the whole city.
  const wide = { ...pristineFilters, price_max: 20000 }
  const search = { id: 7, city_id: 1, created_at: '', is_rental: true, price_max: 20000 }
  // Shows that the bare search matches first, so that the false below can only be due to the added
  // place.
  expect(isSavedSearch(wide, 1, [search])).toBe(true)
  expect(isSavedSearch(wide, 1, [{ ...search, ...place }])).toBe(false)
})

// A list that is null gives false and must not throw.
it('finds nothing in a list that is not loaded', () => expect(isSavedSearch(filter, 1, null)).toBe(false))
