/*
 * Tests the logic around the map without rendering a component: the filter record for a section,
 * the remembered positions, the reading of page reports, the overlay categories and the height of
 * the sheet. Positions go through the key-value store, so it is emptied before each test, as an
 * entry left behind would change where a map starts. Real timers come back after each test, even
 * one that failed halfway.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { mostSliderHeight, sliderHeight } from '../../common/listings/sliderHeight'
import { readMapReport } from '../../common/map/readMapReport'
import { AppConfig } from '../../core/config/AppConfig'
import { t } from '../../core/i18n'
import type { City } from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'
import { mapFilterRecord } from './mapFilterRecord'
import { MapPositions } from './MapPositions'
import { overlayCategories } from './overlayCategories'

const hongKong = { id: 1, latitude: 22.3, longitude: 114.2, country_code: 'HK', currency_code: 'HKD' } as City
const { pristineFilters, pristineServicedApartmentFilters } = AppConfig

beforeEach(() => keyValueStore.clearAll())
afterEach(() => void vi.useRealTimers())

it('searches the map of a serviced section for what its list holds', () => {
  // The kinds are spread last, so a test can override any of the serviced filters set above them.
  const record = (kinds: object) =>
    mapFilterRecord('sa', 1, pristineFilters, {
      ...pristineServicedApartmentFilters,
      price_max: 20000,
      neighbourhood_ids: [7],
      ...kinds,
    })
  const all = record({})
  expect(all).toMatchObject({ city_id: 1, price_max: 20000, neighbourhood_ids: [7], is_serviced_apartment: true })
  // The key has to be absent altogether; a value of false would fail here.
  expect(all).not.toHaveProperty('include_coliving_space_only')
  expect(record({ include_serviced_apartment: false })).toMatchObject({
    is_serviced_apartment: false,
    include_coliving_space_only: true,
  })
  // 'rs' is not a serviced section: its own filters come back unchanged and the serviced ones
  // leave no trace.
  expect(mapFilterRecord('rs', 1, pristineFilters, pristineServicedApartmentFilters)).toEqual(pristineFilters)
})

it('starts where the user left the map of that city and section', () => {
  // The store is written at most once a second. With the clock standing still, the second move
  // below stays pending until end() flushes it.
  vi.useFakeTimers()
  const moved = { lastZoom: 15, coordinates: { latitude: 22.4, longitude: 114 } }
  const centre = { latitude: 22.3, longitude: 114.2 }

  const first = new MapPositions()
  expect(first.startingAt(hongKong, 'rr')).toEqual({ lastZoom: 11, coordinates: centre })
  first.started()
  first.keep({ lastZoom: 12, coordinates: centre })
  first.keep(moved)
  // Answered from memory: the same key returns the position already held, although the latest move
  // has not been stored yet.
  expect(first.startingAt(hongKong, 'rr')).toEqual(moved)
  // What is reported before the other section's map has started still belongs to this one.
  expect(first.startingAt(hongKong, 'rs').lastZoom).toBe(11)
  // The 'rs' map was asked for but started() has not followed, so this report still goes to 'rr'.
  first.keep(moved)
  first.end()

  // Had the report above gone to 'rs', the zoom would be 15 here and not the usual 11.
  expect(new MapPositions().startingAt(hongKong, 'rs').lastZoom).toBe(11)
  // Creating this position also writes the city's centre back to the store, which is what the last
  // expectation then finds.
  expect(new MapPositions().startingAt(hongKong, 'rr')).toEqual(moved)
  // Without a move in between only the zoom stays.
  expect(new MapPositions().startingAt(hongKong, 'rr')).toEqual({ lastZoom: 15, coordinates: centre })
})

it('takes only reports that the map page would make', () => {
  const mapState = { lastZoom: 12, coordinates: { latitude: 1, longitude: 2 } }
  const pick = { eventType: 'showListOfListings', listingIds: [1, 2], mapState }
  expect(readMapReport(JSON.stringify(pick))).toEqual(pick)
  // Each entry breaks one thing: the syntax, the kind of value, the event type, the ids or the map
  // state. 'null' is valid JSON, yet not a report.
  for (const wrong of [
    'not JSON',
    'null',
    JSON.stringify({ eventType: 'other' }),
    JSON.stringify({ ...pick, listingIds: ['1 or 1'] }),
    JSON.stringify({ ...pick, listingIds: undefined }),
    JSON.stringify({ ...pick, mapState: { lastZoom: 'x' } }),
    JSON.stringify({ eventType: 'showStreetView' }),
  ])
    expect(readMapReport(wrong)).toBeNull()
})

it('offers each country its overlays, at the addresses of the city', () => {
  const codes = (city: Partial<City>) =>
    overlayCategories({ id: 1, ...city }, t, 'en').map(({ category_code }) => category_code)
  // Without a country code the full set is offered; the two calls after it show a country with
  // fewer overlays and one with none.
  expect(codes({})).toEqual(['TRENDS', 'POPULATION', 'HOUSEHOLDS', 'SCHOOLS', 'HAUNTED', 'AFFORDABILITY'])
  expect(codes({ country_code: 'TW' })).toEqual(['TRENDS', 'SCHOOLS'])
  expect(codes({ country_code: 'SG' })).toEqual([])

  const categories = overlayCategories(hongKong, t, 'zh-TW')
  // Takes the first item of the first section; the assertions make a category without items throw
  // here.
  const firstOverlay = (index: number) => categories[index]!.items![0]!.items[0]!.overlay
  const base = AppConfig.DOMIVERA_API_URL
  // The case of the locale is part of the check: zh-tw in these two addresses, zh-TW in those of
  // the census and the schools.
  expect(firstOverlay(0)).toMatchObject({
    url: `${base}/cities/1/affordability?domivera_custom_id=affordability_rental_change&locale=zh-tw`,
    url_boundary: `${base}/neighbourhoods?city_id=1&user_location_country=null&locale=zh-tw`,
  })
  expect(firstOverlay(1)).toMatchObject({
    url: `${base}/cities/1/census/areas?domivera_custom_id=census-language-english&user_location_country=null&locale=zh-TW`,
    url_boundary: `${base}/cities/1/census/areas/polygons?user_location_country=null&locale=zh-TW`,
  })
  expect(firstOverlay(3).url_boundary).toBe(
    `${base}/cities/1/schools/boundaries?domivera_custom_id=schools_primary&user_location_country=null&locale=zh-TW`,
  )
  // This category carries its overlay itself and not on an item, so firstOverlay cannot reach it.
  expect(categories[4]!.overlay!.data).toEqual({ city_id: 1, dataLocale: 'zh-TW', user_location_country: null })
  expect(firstOverlay(5).legend_items).toMatchObject({ to: 'to', currency_code: 'HK$' })
})

it('gives the picked listings a sheet as high as they need', () => {
  const most = mostSliderHeight(844, { top: 47, bottom: 34 })
  // A second row adds 63, from 223 to 286. Fifty rows would need 223 + 49 × 63 = 3310, so the
  // limit applies.
  expect([1, 2, 50].map((count) => sliderHeight(count, most))).toEqual([223, 286, most])
  // The lower bound wins over the limit: even with 100 allowed, the sheet gets 140.
  expect(sliderHeight(1, 100)).toBe(140)
})
