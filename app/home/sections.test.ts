/*
 * Checks what choosing a section does to the search filters, that a reset gives fresh copies of
 * the defaults, and which sections a city offers. The tests work on the shared CityContext, so the
 * searches are reset before each of them.
 */
import { beforeEach, expect, it } from 'vitest'

import { AppConfig } from '../core/config/AppConfig'
import { CityContext } from '../core/stores/CityContext'
import type { City } from '../core/records'
import { chooseSection, commercialSections, otherSections, resetSearches, type SearchSection } from './sections'

beforeEach(resetSearches)

// Each row holds a section, the listing criteria it must change and the serviced criteria it must
// end up with. An empty listing object means that the global filter stays as it was.
it.each<[SearchSection, object, object]>([
  ['rr', { is_rental: true, is_commercial_listing: false }, { include_coliving_space: true }],
  ['rs', { is_rental: false, is_commercial_listing: false }, {}],
  ['cr', { is_rental: true, is_commercial_listing: true }, {}],
  ['cs', { is_rental: false, is_commercial_listing: true }, {}],
  ['sa', {}, { is_commercial_listing: false, include_serviced_apartment: true }],
  ['so', {}, { is_commercial_listing: true, include_coliving_space: true }],
  ['cws', {}, { is_commercial_listing: true, include_coliving_space: true }],
])('defines the section %s and leaves the other criteria alone', (section, listings, serviced) => {
  // A criterion no section defines, planted to show that choosing a section keeps it.
  CityContext.getState().setGlobalFilter((filter) => ({ ...filter, neighbourhood_ids: [7] }))
  chooseSection(section)
  const { currentSearchSection, globalFilter, servicedApartmentFilter } = CityContext.getState()
  expect(currentSearchSection).toBe(section)
  // Compares the whole filter, so a section that touched any further criterion would fail here.
  // The serviced filter below is compared only in the fields named.
  expect(globalFilter).toEqual({ ...AppConfig.pristineFilters, neighbourhood_ids: [7], ...listings })
  expect(servicedApartmentFilter).toMatchObject(serviced)
})

it('starts every search afresh on copies, so that no search edits the defaults', () => {
  const city = CityContext.getState()
  city.setShowMapViewAlternative(true)
  // Changes the state first, so that the reset has something to undo.
  city.setOverseasFilter((filter) => ({ ...filter, price_min: 5 }))
  resetSearches()
  const state = CityContext.getState()
  expect(state.showMapViewAlternative).toBe(false)
  for (const [name, defaults] of [
    ['globalFilter', AppConfig.pristineFilters],
    ['overseasFilter', AppConfig.pristineOverseasFilters],
    ['servicedApartmentFilter', AppConfig.pristineServicedApartmentFilters],
    ['newDevelopmentFilter', AppConfig.pristineNewDevelopmentFilters],
  ] as const) {
    expect(state[name]).toEqual(defaults)
    // Equal content is not enough: were it the same object, an edit in place would alter the
    // defaults for every later search.
    expect(state[name]).not.toBe(defaults)
  }
})

// Each row holds a city, its other sections and its commercial sections, the lists joined by
// spaces. No city and a city without any support flags must give the same result.
it.each<[Partial<City> | null, string, string]>([
  [null, 'op', ''],
  [{}, 'op', ''],
  [{ supports_rental_commercial_listings: true }, 'op commercial', 'cr'],
  [{ supports_serviced_apartments: true, supports_coworking_spaces: true }, 'sa op commercial', 'cws'],
  [{ supports_new_property_developments: true, supports_sale_commercial_listings: true }, 'nd op commercial', 'cs'],
])('offers in the city %j: %s', (city, others, commercial) => {
  expect(otherSections(city as City).join(' ')).toBe(others)
  expect(commercialSections(city as City).join(' ')).toBe(commercial)
})
