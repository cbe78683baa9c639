/*
 * Covers the rules behind the place pages that can be checked without drawing anything: which tabs
 * there are, event names, a building's facts and features, and the sorting and grouping of nearby
 * transport. The records are as small as each case allows, and some are cast to their type because
 * they lack fields that the functions tested don't need.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../core/i18n'
import type { Building, City, Neighbourhood, PublicTransportRoute } from '../core/records'
import { buildingFacts, buildingFeatures } from './about/buildingAbout'
import { screenViewEvent, tabsOf } from './placePage'
import { distanceText, groupsInOrder, isLongName, nearestFirst, routesByCompany } from './transport/nearbyTransport'

// The expected labels, such as "Address" and "Years", are English, so the language is set before
// each test.
beforeEach(() => void setI18nConfig('en'))
// Undoes the fixed clock of the facts test even when that test fails, so that it can't leak into
// the next one.
afterEach(() => void vi.useRealTimers())

const hongKong = { name_en: 'Hong Kong' } as City
const taipei = { name_en: 'Taipei' } as City
const building: Building = { id: 1, name: 'Harbour Court' }
const neighbourhood: Neighbourhood = { id: 2, city_id: 1, name: 'Central' }

// Each row holds a name for the title, the page's parameters, whether it is commercial, and
// whether transactions are expected. The first row is commercial on purpose: for a building that
// makes no difference, for a neighbourhood it does.
it.each([
  ['a building in Hong Kong', { building, city: hongKong }, true, true],
  ['a building in Taipei', { building, city: taipei }, false, false],
  ['a neighbourhood’s homes', { neighbourhood, city: hongKong }, false, true],
  ['a neighbourhood’s shops', { neighbourhood, city: hongKong }, true, false],
])('shows transactions or not of %s', (_, place, isCommercial, hasTransactions) => {
  expect(tabsOf(place, isCommercial)).toEqual(['about', ...(hasTransactions ? ['transaction'] : []), 'rental', 'sale'])
})

it('names what is looked at in its events', () => {
  // The first letter tells commercial (c) from the rest (r), the second rental (r) from sale (s).
  expect(screenViewEvent({ building, city: hongKong }, false, 'sale')).toBe('rs_building_screenview')
  expect(screenViewEvent({ neighbourhood, city: hongKong }, true, 'rental')).toBe('cr_neighbourhood_screenview')
})

it('tells of a building only what is known', () => {
  // A phase count of 0 has to vanish like the missing values, which leaves the address alone.
  expect(buildingFacts({ ...building, address: '1 Pier Road', project_phase_count: 0 }, 'en')).toEqual([
    { label: 'Address', value: '1 Pier Road' },
  ])
  // The age in the handover text depends on today, so the clock is fixed. Months count from 0
  // here, which makes this 10 February 2024.
  vi.useFakeTimers({ now: new Date(2024, 1, 10) })
  const estate = { ...building, project_housing_unit_count: 1234, handover_start_time: '2019-03-15' }
  const values = (time: string | null) =>
    buildingFacts({ ...estate, handover_end_time: time }, 'en').map(({ value }) => value)
  expect(values('2020-05-15')).toEqual(['-', '1,234', '3/2019 - 5/2020 (4 Years)'])
  // From 15 March 2019 to the fixed day is four years and almost eleven months, and only the full
  // years are told.
  expect(values(null)).toEqual(['-', '1,234', '3/2019 (4 Years)'])
})

it('lists a building’s features in their order', () => {
  // The features are given in the opposite order above, to show that the table decides and not the
  // record.
  expect(
    buildingFeatures({ ...building, is_public_housing: true, has_club_house: true }).map(({ flag }) => flag),
  ).toEqual(['club_house', 'public_housing'])
})

const route = (name: string, company_identifier: string | null) =>
  ({ id: 1, name, company_identifier }) as PublicTransportRoute
const stop = (
  name: string,
  distance_to_building_in_km: number,
  ...public_transport_routes: PublicTransportRoute[]
) => ({
  id: 1,
  name,
  distance_to_building_in_km,
  public_transport_routes,
})

it('puts the kinds of transport in order, each once, and leaves out those it doesn’t know', () => {
  // The index serves as both name and distance of the stop, so the expected names tell which entry
  // a stop came from: the train is "3", the first bus "1", the ferry "0".
  const sent = ['ferry', 'bus', 'rocket', 'train', 'bus'].map((transport_type_identifier, index) => ({
    transport_type_identifier,
    public_transport_stops: [stop(String(index), index)],
  }))
  expect(groupsInOrder(sent).map(({ type, stops }) => [type, stops[0]?.name])).toEqual([
    ['train', '3'],
    ['bus', '1'],
    ['ferry', '0'],
  ])
})

it('lists the nearest station first', () => {
  expect(nearestFirst([stop('far', 1), stop('near', 0.2)]).map(({ name }) => name)).toEqual(['near', 'far'])
  // One decimal is kept even when it is 0, and 0.25 goes up to 0.3.
  expect([0.25, 1.04, 0.4].map(distanceText)).toEqual(['0.3 km', '1.0 km', '0.4 km'])
})

it('lists each line once, under whoever runs it', () => {
  const stops = [
    stop('A', 1, route('2', 'KMB/NWFB'), route('9', null), route('', 'KMB/NWFB')),
    stop('B', 1, route('10', 'KMB/NWFB'), route('2', 'KMB/NWFB'), route('1', 'Airship Co'), route('9', '')),
  ]
  expect(routesByCompany(stops)).toEqual([
    { company: 'Airship Co', names: ['1'] },
    { company: 'Joint KMB & NWFB', names: ['10', '2'] },
    { names: ['9'] },
  ])
})

// The pairs mark the limits: six Latin characters still fit half a row and seven don't, while for
// Chinese names the limit lies between four and five.
it.each([
  ['N29A-X', false],
  ['N29A-XY', true],
  ['機場快線', false],
  ['機場快線A', true],
])('gives %s a row of its own or not', (name, isLong) => {
  expect(isLongName(name)).toBe(isLong)
})
