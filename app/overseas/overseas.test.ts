/*
 * Checks the overseas search and the unit table of a project. The choice of countries and cities
 * is tested on plain filters, the requests against a fake service that answers by path. Two small
 * countries serve the choice tests: one has second-hand homes and the other has none, which
 * separates what is chosen from what is on offer.
 */
import { afterEach, expect, it } from 'vitest'

import { pristineOverseasFilters } from '../core/config/pristineFilters'
import { setI18nConfig } from '../core/i18n'
import type { CountryEntry, Listing, OverseasProject } from '../core/records'
import { fakeService } from '../core/web/fakeService.fixture'
import { unitsOnOffer } from './project/unitsOnOffer'
import { fetchOverseasCount } from './search/fetchOverseasCount'
import { fetchSecondHandListingsData } from './search/fetchSecondHandListingsData'
import {
  chosenCityCount,
  citiesOnOffer,
  countriesOnOffer,
  isAllChosen,
  toggleAllCountries,
  toggleCountry,
} from './search/OverseasChoice'
import { storedOverseasSearch } from './search/storedOverseasSearch'

const service = fakeService()
// Keeps the answers set up in one test from reaching the next.
afterEach(service.reset)

/**
 * The city ids follow from the country's: country 1 has cities 10 and 11, country 2 has 20 and 21.
 * At most the first city has second-hand homes.
 */
const country = (id: number, name_en: string, hasHomes: boolean): CountryEntry => ({
  id,
  name: name_en,
  name_en,
  display_country_for_overseas_properties: true,
  display_country_for_second_hand_listings: hasHomes,
  cities: [id * 10, id * 10 + 1].map((cityId, index) => ({
    id: cityId,
    name: `City ${cityId}`,
    display_city_for_overseas_properties: true,
    display_city_for_second_hand_listings: hasHomes && index === 0,
  })),
})
const japan = country(1, 'Japan', true)
const canada = country(2, 'Canada', false)
const entries = [japan, canada]

/**
 * City 11 belongs to Japan but has no second-hand homes, and city 20 belongs to Canada, which has
 * none at all. So part of this choice is not on offer in second-hand mode.
 */
const chosen = { ...pristineOverseasFilters, country_names_en: ['Canada', 'Japan'], city_ids: [11, 20] }
const secondHand = { second_hand_listings_mode: true }

it('takes a country’s cities out with it', () => {
  expect(toggleCountry(chosen, 'Japan', entries)).toMatchObject({ country_names_en: ['Canada'], city_ids: [20] })
  expect(toggleCountry(pristineOverseasFilters, 'Japan', entries).country_names_en).toEqual(['Japan'])
})

it('chooses and drops all countries on offer, and leaves the others alone', () => {
  const offered = countriesOnOffer(entries, secondHand)
  expect(offered).toEqual([japan])
  // Japan is all there is on offer and it is chosen, so the toggle drops it together with city 11.
  // Canada stays, though it isn't on offer; the second toggle adds Japan again.
  const without = toggleAllCountries(chosen, offered, entries)
  expect(without).toMatchObject({ country_names_en: ['Canada'], city_ids: [20] })
  expect(toggleAllCountries(without, offered, entries).country_names_en).toEqual(['Canada', 'Japan'])
  // With nothing on offer the toggle must change nothing. An empty list would pass a plain check
  // of every item, so isAllChosen has to answer false for it explicitly.
  expect(toggleAllCountries(pristineOverseasFilters, [], [])).toEqual(pristineOverseasFilters)
  expect(isAllChosen([], [])).toBe(false)
})

it('counts a country’s chosen cities, on offer or not', () => {
  expect(citiesOnOffer(japan, secondHand).map(({ id }) => id)).toEqual([10])
  // City 11 counts although only city 10 is on offer.
  expect(chosenCityCount(japan, chosen)).toBe(1)
})

// Filters equal to the defaults count as no search. Values of the wrong type and unknown keys are
// dropped one by one, and if nothing is left the result is null. A null limit is a valid value and
// stays.
it.each([
  [null, null],
  [[1], null],
  [pristineOverseasFilters, null],
  [{ country_names_en: 'Japan', city_ids: ['1'], price_min: '5', other: 1 }, null],
  [
    { country_names_en: ['Japan'], price_max: null, area_min: '9', other: 1 },
    { country_names_en: ['Japan'], price_max: null },
  ],
])('takes of the stored search %j what it knows', (stored, usable) => {
  expect(storedOverseasSearch(stored)).toEqual(usable)
})

it('counts projects or second-hand homes', async () => {
  // The two paths give different counts, so the result shows which one was asked.
  service.answer('/overseas_properties/available_property_projects', { data: { project_count: 4 } })
  service.answer('/overseas_properties/second_hand_listings', { data: { listing_count: 2 } })
  expect(await fetchOverseasCount({ ...chosen, second_hand_listings_mode: false })).toBe(4)
  expect(await fetchOverseasCount({ ...chosen, ...secondHand })).toBe(2)
})

it('leaves out a home whose place is unknown, and keeps the others of its page', async () => {
  service.answer('/overseas_properties/second_hand_listings', {
    data: { second_hand_listings: [1, 2].map((id) => ({ id, building_id: id })) },
    pagination: { last_page_number: 3 },
  })
  // A home is placed through a chain of building, neighbourhood and city: 2 leads to 5 and then to
  // 12. Building 1 is missing from the answer, so home 1 can't be placed.
  service.answer('/buildings/page/1/per/1000', { data: { buildings: [{ id: 2, neighbourhood_id: 5 }] } })
  service.answer('/neighbourhoods/page/1/per/1000', { data: { neighbourhoods: [{ id: 5, city_id: 12 }] } })
  service.answer('/cities/page/1/per/1000', { data: { cities: [{ id: 12 }] } })
  const { items, pagination } = await fetchSecondHandListingsData(1, 20, pristineOverseasFilters)
  expect(items.map(({ id }) => id)).toEqual([2])
  // The page information stays as the service gave it, even though a home was left out.
  expect(pagination).toEqual({ last_page_number: 3 })
})

it('writes what a project offers, with whatever is missing', () => {
  setI18nConfig('en')
  // The first listing has every value: 500 square feet are 46.45 square metres, shown as 46. The
  // second tests the substitutes, with a price of -1, no area, and 0 bedrooms for a studio.
  const listings = [
    { id: 1, price: 1_000_000, net_area_size: 500, bedrooms_count: 2 },
    { id: 2, price: -1, bedrooms_count: 0 },
  ] as Listing[]
  const project: OverseasProject = { id: 1, name: '', country: { currency_code: 'GBP' }, listings }
  const reading = { locale: 'en', currency: 'GBP', unit: 'sqm' } as const
  expect(unitsOnOffer(project, reading)).toEqual([
    { id: 1, type: '2 bedrooms', area: '46 m²', price: '£1M' },
    { id: 2, type: 'Studio', area: 'N/A', price: 'Available upon Request' },
  ])
  expect(unitsOnOffer({ id: 1, name: '' }, reading)).toEqual([])
})
