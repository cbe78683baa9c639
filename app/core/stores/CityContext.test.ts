/*
 * Tests what the context derives from the city, the user's choices and the locale: units,
 * currency, filters, map view and school lists. The start helper imports the modules anew for each
 * case, because the first map view is read from the store while the context's module is evaluated;
 * entries must therefore be in place before that import. The tests then call setters and read the
 * derived values from a fresh getState.
 */
import { describe, expect, it, vi } from 'vitest'

import type { City } from '../records'

/**
 * By default the id is 1 and the currency HKD, so a test overrides just what should count as a
 * change.
 */
const city = (changes: Partial<City>): City => ({
  id: 1,
  name: 'Hong Kong',
  name_en: 'Hong Kong',
  country_code: 'HK',
  currency_code: 'HKD',
  latitude: 22.3,
  longitude: 114.2,
  ...changes,
})
const taipei = city({ id: 2, name: 'Taipei', name_en: 'Taipei', country_code: 'TW', currency_code: 'TWD' })

/** The context as it is right after a start with these entries in the key-value store. */
const start = async (stored: Record<string, string | boolean> = {}) => {
  // The store is imported after the reset as well, so that the context gets the same instance.
  vi.resetModules()
  const { keyValueStore } = await import('../../platform/keyValueStore')
  keyValueStore.clearAll()
  Object.entries(stored).forEach(([key, value]) => keyValueStore.set(key, value))
  const { CityContext } = await import('./CityContext')
  return { context: CityContext, keyValueStore }
}

describe('the area unit', () => {
  // Hong Kong has no entry in the units by country, and no city looks up the empty code, so both
  // fall back to sqft. A stored unit comes before Taiwan's ping.
  it.each([
    ['sqft', null, undefined],
    ['sqft', 'HK', undefined],
    ['sqm', 'CN', undefined],
    ['ping', 'TW', undefined],
    ['sqft', 'TW', 'sqft'],
  ])('is %s in %s when %s is stored', async (unit, country_code, stored) => {
    const { context } = await start(stored ? { USER_PREFERRED_AREA_SIZE_UNIT: stored } : {})
    context.getState().setCurrentCity(country_code ? city({ country_code }) : null)
    expect(context.getState().currentAreaSizeUnit).toBe(unit)
  })
})

describe('the currency', () => {
  it("is the user's, else the city's, else the Hong Kong dollar", async () => {
    const { context, keyValueStore } = await start()
    const currency = () => context.getState().currentCurrencyCode
    context.getState().setCurrentCity(taipei)
    expect(currency()).toBe('TWD')
    context.getState().setUserPreferredCurrencyCode('USD')
    expect(currency()).toBe('USD')
    // Wiping the store takes back the stored city and preference, which leaves the fallback.
    keyValueStore.clearAll()
    expect(currency()).toBe('HKD')
    // No currency before and none now counts as unchanged, so the HKD already there is kept.
    context.getState().setCurrentCity(city({ currency_code: undefined }))
    expect(currency()).toBe('HKD')
  })

  it('set by hand holds until the city has another', async () => {
    const { context } = await start()
    context.getState().setCurrentCity(city({}))
    context.getState().setCurrentCurrencyCode('EUR')
    // Another id but still HKD, so EUR stays; Taipei's TWD then replaces it.
    context.getState().setCurrentCity(city({ id: 5 }))
    expect(context.getState().currentCurrencyCode).toBe('EUR')
    context.getState().setCurrentCity(taipei)
    expect(context.getState().currentCurrencyCode).toBe('TWD')
  })
})

it('keeps no search of the former city', async () => {
  const { context } = await start()
  const { setCurrentCity, setServicedApartmentFilter, setOverseasFilter } = context.getState()
  setCurrentCity(city({}))
  // Taken before the edits, as the pristine values to expect later. The setters below build new
  // objects, so these stay as they are.
  const { servicedApartmentFilter, overseasFilter } = context.getState()
  setServicedApartmentFilter((filter) => ({ ...filter, neighbourhood_ids: [5] }))
  setOverseasFilter((filter) => ({ ...filter, price_max: 1 }))

  // The id is still 1, so a new name alone doesn't clear the filter.
  setCurrentCity(city({ name: '香港' }))
  expect(context.getState().servicedApartmentFilter.neighbourhood_ids).toEqual([5])

  // A single entry shows that city and filters change in one update, with no moment at which
  // Taipei has the old filters.
  const seen: unknown[] = []
  context.subscribe((state) => seen.push([state.currentCity?.id, state.servicedApartmentFilter, state.overseasFilter]))
  setCurrentCity(taipei)
  expect(seen).toEqual([[taipei.id, servicedApartmentFilter, overseasFilter]])
})

describe('the first view of a section', () => {
  it.each([
    ['en', undefined, true],
    ['zh-CN', undefined, false],
    ['zh-CN', true, true],
    ['en', false, false],
  ])('in %s with the stored choice %s: map %s', async (locale, stored, map) => {
    // Without a stored choice the locale decides; a stored false still counts, because only a
    // missing value gives way to the default.
    const choice = stored === undefined ? undefined : { is_map_view_preferred: stored }
    const { context } = await start({ 'I18n.locale': locale, ...choice })
    expect(context.getState().showMapViewConsolidated).toBe(map)
    // The view follows the alternative choice outside rr and rs, and that one is false at first.
    context.getState().setCurrentSearchSection('sa')
    expect(context.getState().showMapViewConsolidated).toBe(false)
    context.getState().setShowMapViewAlternative(true)
    expect(context.getState().showMapViewConsolidated).toBe(true)
  })
})

it("splits the city's schools by level, and keeps the lists while the schools stay", async () => {
  const { context } = await start()
  // Ids are the positions 0 to 3; the kindergarten, id 2, belongs in neither list.
  const areas = ['secondary', 'primary', 'kindergarten', 'primary'].map((education_level, id) => ({
    id,
    education_level,
    city_region_record_id: 1,
  }))
  context.getState().setCurrentCitySchoolCatchmentAreas(areas)
  const { currentCityPrimarySchoolCatchmentAreas: primary } = context.getState()
  expect(primary.map(({ id }) => id)).toEqual([1, 3])
  expect(context.getState().currentCitySecondarySchoolCatchmentAreas.map(({ id }) => id)).toEqual([0])
  // A change elsewhere must give back the very same array, not just an equal one, hence toBe.
  context.getState().setGeoLocate(true)
  expect(context.getState().currentCityPrimarySchoolCatchmentAreas).toBe(primary)
})
