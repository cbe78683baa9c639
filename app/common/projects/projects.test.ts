/*
 * Checks the helpers around a project: the shared message, the place, the enquiry screens, and the
 * texts for area and price. Most cases are tables of input and expected text, run with the real
 * helpers and translations. Only navigation and analytics are replaced by spies.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Listing, OverseasProject, ServicedProject } from '../../core/records'
import { AnalyticsInstance } from '../../platform/analytics'
import { contactProject } from './contactProject'
import { placeOf } from './Project'
import { projectMessage } from './projectMessage'
import { roomAreaText } from './roomAreaText'
import { roomPriceText } from './roomPriceText'

const abroad: OverseasProject = { id: 5, name: 'Bay Towers', address: '1 Quay' }
/**
 * Has its own name, address and position, so the tests can tell when a value came from the
 * building.
 */
const building = { id: 9, name: 'Harbour House', address: '2 Pier Road', latitude: 22.3, longitude: 114.2 }
/**
 * Without a name or address of its own, so both must come from the building.
 */
const serviced: ServicedProject = { id: 7, building }

// The locale is global state that the sharing test changes; each test starts again from English.
beforeEach(() => setI18nConfig('en'))

// The locale picks the path of the link: zh-HK leads to zh-tw pages. Without a building id the
// text ends after the address, with no colon or link.
it.each([
  ['en', abroad, 5, 'Bay Towers, 1 Quay:\nhttps://www.domivera.example/en/buildings/5/summary-page'],
  ['zh-HK', abroad, 5, 'Bay Towers, 1 Quay:\nhttps://www.domivera.example/zh-tw/buildings/5/summary-page'],
  ['zh-CN', serviced, 9, 'Harbour House, 2 Pier Road:\nhttps://www.domivera.example/zh-cn/buildings/9/summary-page'],
  ['en', abroad, undefined, 'Bay Towers, 1 Quay'],
] as const)('shares a project in %s', (locale, project, buildingId, text) => {
  setI18nConfig(locale)
  // The blank line parts the translated greeting from the details; only the details are compared.
  expect(projectMessage(project, buildingId).split('\n\n')[1]).toBe(text)
})

it('takes the building’s place for a project without its own', () => {
  // Coordinates may come as strings and leave as numbers. A longitude of 0 is a real place and
  // must not count as lacking.
  expect(placeOf({ ...abroad, latitude: '51.5', longitude: '0' })).toEqual({ latitude: 51.5, longitude: 0 })
  // The latitude key is present but null, so the project's own position yields nothing and the
  // building's is taken.
  expect(placeOf({ ...abroad, latitude: null, longitude: null, building })).toEqual({
    latitude: 22.3,
    longitude: 114.2,
  })
  expect(placeOf(abroad)).toBeNull()
})

// No unit opens nothing, one opens the enquiry under the project's name, and two open the
// selection, whose parameters hold no serviced_resource_name.
it.each([
  [[], []],
  [[1], [['ListingContactRequest', 'Bay Towers']]],
  [[1, 2], [['ListingContactRequestListingSelection', undefined]]],
])('asks about the units %j', (ids, opened) => {
  const push = vi.spyOn(NavigationHelpers, 'push').mockReturnValue(undefined as never)
  const logEvent = vi.spyOn(AnalyticsInstance, 'logEvent').mockReturnValue(undefined as never)
  contactProject({ ...abroad, listings: ids.map((id) => ({ id }) as Listing) }, 'asked', true)
  const screens = push.mock.calls.map(([name, params]) => [
    name,
    (params as { serviced_resource_name?: string }).serviced_resource_name,
  ])
  expect(screens).toEqual(opened)
  // The event is logged once per opened screen, and so not at all for a project without units.
  expect(logEvent).toHaveBeenCalledTimes(opened.length)
  vi.restoreAllMocks()
})

// An office ("so", "cws") takes the gross area, 700, unless that is 0; "sa" takes the net 500.
// Stored sizes are square feet: 100 of them are 9.29 m², shown as 9.
it.each([
  [{ net_area_size: 100 }, 'sqm', undefined, '9 m²'],
  [{ net_area_size: '500.0', gross_area_size: '700.0' }, 'sqft', 'sa', '500 ft²'],
  [{ net_area_size: '500.0', gross_area_size: '700.0' }, 'sqft', 'cws', '700 ft²'],
  [{ net_area_size: '500.0', gross_area_size: '0.0' }, 'sqft', 'so', '500 ft²'],
  [{ net_area_size: 0 }, 'sqft', undefined, 'N/A'],
  [{ net_area_size: 'n/a' }, 'sqft', undefined, 'N/A'],
  [{}, 'sqft', undefined, 'N/A'],
] as const)('measures a room of %j in %s for %s: %s', (room, unit, kind, text) => {
  expect(roomAreaText(room, unit, kind)).toBe(text)
})

// Any negative price stands for a price on request, whereas 0 gives an empty text. A currency that
// cannot be converted, XYZ, stays with its amount.
it.each([
  [{ price: 5_000_000, is_rental: false }, 'HKD', 'HK$5M'],
  [{ price: 12_345, is_rental: true }, undefined, 'HK$12,345'],
  [{ price: 800, is_rental: true }, 'XYZ', 'XYZ800'],
  [{ price: -1000000001, is_rental: true }, 'HKD', 'Available upon Request'],
  [{ price: 0, is_rental: true }, 'HKD', ''],
])('shows the price of %o in %s as %s', (room, currency, text) => {
  expect(roomPriceText(room, { currency_code: currency }, { currency: 'HKD', locale: 'en', unit: 'sqft' })).toBe(text)
})
