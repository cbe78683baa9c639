/*
 * Checks the titles of saved searches against a small made-up city, with the real translations.
 * The table of cases covers the order in which places are chosen and the merging of neighbourhoods
 * into regions; the last test covers the shortening.
 */
import { expect, test } from 'vitest'

import { t as translate } from '../../../core/i18n'
import type { InterfaceLocale } from '../../../core/records'
import { type CityPlaces, locationTitle, type SearchedPlaces, shortLocationTitle } from './locationTitle'

const region = (id: number, name: string, parent: number | null, ids: number[]) => ({
  id,
  name,
  parent_city_region_id: parent,
  neighbourhoods: ids.map((each) => ({ id: each })),
})
/**
 * Island holds all that Eastern and Harbour hold, so taking it must leave nothing for those two.
 * Empty has no neighbourhoods and may not turn up in any title.
 */
const places: CityPlaces = {
  regions: [
    region(1, 'Island', null, [11, 12, 13]),
    region(2, 'Eastern', 1, [11, 12]),
    region(3, 'Empty', null, []),
    region(4, 'Harbour', 1, [13]),
  ],
  primarySchoolAreas: [11, 12].map((net) => ({
    id: net,
    education_level: 'primary',
    school_net_identifier: net,
    city_region_record_id: 1,
  })),
  secondarySchoolAreas: [],
}
/**
 * Field, 21, lies in none of the regions, so it has to be named by itself.
 */
const names: Record<number, string> = { 11: 'Bay', 12: 'Hill', 13: 'Pier', 21: 'Field' }
const neighbourhoods = (...ids: number[]) => ({ neighbourhoods: ids.map((id) => ({ id, name: names[id]! })) })
const language = (locale: InterfaceLocale) => ({
  locale,
  t: ((key, options) => translate(key, { ...options, locale })) as typeof translate,
})
/**
 * Lays the given parts over a search that has only a city, so each case states just what matters
 * to it.
 */
const title = (search: Partial<SearchedPlaces>, locale: InterfaceLocale = 'en') =>
  locationTitle({ listing_search: {}, city: { name: 'Town' }, ...search }, places, language(locale))

// A building wins over neighbourhoods, and a lone Pier is named next to its district. School nets
// asked for as 12, 11 come out as 11, 12, in the order of the city's areas. The unknown area 99
// falls back to the town.
test.each<[string, Partial<SearchedPlaces>]>([
  ['All Island, Field', neighbourhoods(11, 12, 13, 21)],
  ['All Eastern District, Field', neighbourhoods(11, 12, 21)],
  ['Field, Hill', neighbourhoods(21, 12)],
  ['All Harbour District, Pier', neighbourhoods(13)],
  ['Tower, 1 Road', { building: { name: 'Tower', address: '1 Road' }, ...neighbourhoods(11) }],
  ['1 Road', { building: { name: '', address: '1 Road' } }],
  ['One, Two', { listing_search: { public_transport_stops: ['One', '', 'Two'].map((name, id) => ({ id, name })) } }],
  ['School Net 11, School Net 12', { listing_search: { city_school_catchment_areas: [{ id: 12 }, { id: 11 }] } }],
  ['Town', { listing_search: { city_school_catchment_areas: [{ id: 99 }] } }],
  [
    'Around Pier (within 1000m)',
    { listing_search: { location_ranges: [{ location_name: 'Pier', radius_in_meter: 1000 }] } },
  ],
])('names the places of a search: %s', (expected, search) => expect(title(search)).toBe(expected))

test('in Chinese a whole region is its name alone', () =>
  expect(title(neighbourhoods(11, 12, 13, 21), 'zh-HK')).toBe('Island, Field'))

// Five names of 20 letters make 108 characters. The last comma within the first 65 is at index 64,
// so three names stay and two are counted. With four, only one lies beyond the cut, and the title
// stays whole, as does one without a comma.
test('a long title is cut after a name and says how many more there are', () => {
  const name = 'x'.repeat(20)
  const short = (count: number) => shortLocationTitle(Array(count).fill(name).join(', '), language('en'))
  expect(short(5)).toBe(`${name}, ${name}, ${name}, 2+`)
  expect(short(4)).toBe([name, name, name, name].join(', '))
  expect(shortLocationTitle('y'.repeat(90), language('en'))).toBe('y'.repeat(90))
})
