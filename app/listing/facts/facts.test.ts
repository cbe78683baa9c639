/*
 * Checks the pure functions behind the listing page's facts: areas with their prices, the
 * building's age, the table's rows, the key features and the places a flat lies in. Each case
 * spreads a few members over a bare flat or building, so the expected result follows from those
 * members alone. Texts are compared in English, and the age cases run against a fixed clock that
 * is released after each test.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'

import { handoverText } from '../../common/facts/buildingFacts'
import { setI18nConfig, t } from '../../core/i18n'
import type { Building, City, Listing } from '../../core/records'
import { keyFeatures } from './keyFeatures'
import { listingFacts } from './listingFacts'
import { placesOf } from './placesOf'
import { areaFacts } from './priceFacts'

const city: City = { id: 1, name: 'Hong Kong', name_en: 'Hong Kong', country_code: 'HK', latitude: 0, longitude: 0 }
const home: Building = { id: 70, name: 'Island Garden', address: '1 Queen’s Road' }
/**
 * Only the basic members are set; optional ones are left to the cases, since anything added here
 * would show up in the expected results of many.
 */
const flat: Listing = { id: 7, building_id: 70, is_rental: true, price: 46000, posted_at: '2020-01-01T00:00:00Z' }

beforeEach(() => void setI18nConfig('en'))
afterEach(() => void vi.useRealTimers())

describe('areas', () => {
  const price = { amount: 46000, currency: 'HKD', isNegotiable: false }
  // Areas are held in square feet: 500 make 46.45 m², shown as 46. The price is divided by the
  // rounded figure, 46000 / 46 = 1,000. An area of 5 rounds to 0 m² and so has no price per area,
  // and neither has a negotiable price.
  it.each([
    [{ net_area: 500 }, price, [{ text: '46 m² (Net)', pricePerArea: '@ HK$1,000' }]],
    [{ gross_area: 21500 }, price, [{ text: '1,997 m² (Gross)', pricePerArea: '@ HK$23' }]],
    [{ net_area: 500 }, { ...price, isNegotiable: true }, [{ text: '46 m² (Net)', pricePerArea: undefined }]],
    [{ net_area: 5 }, price, [{ text: '0 m² (Net)', pricePerArea: undefined }]],
    [{ net_area: 500, gross_area: 600, is_commercial_listing: true }, price, [{ text: 'Approx. 46 m²' }]],
    [{}, price, []],
  ])('of %o', (members, given, facts) => {
    expect(areaFacts({ ...flat, ...members }, given, { unit: 'sqm' })).toEqual(facts)
  })
})

// On the fixed day, March 2019 lies four full years and eleven months back, which counts as 4.
// Dates still to come are given as a bare period without an age.
it.each([
  [{ handover_start_time: '2019-03-01' }, '4 years old (3/2019)'],
  [{ handover_start_time: '2023-06-01', handover_end_time: '2023-09-01' }, '<1 year old (6/2023 - 9/2023)'],
  [{ handover_start_time: '2025-06-01', handover_end_time: '2025-09-01' }, '2025-06 - 2025-09'],
  [{}, undefined],
])('tells the age of %o', (members, text) => {
  // Months count from 0 in this constructor, so this is 10 February 2024.
  vi.useFakeTimers({ now: new Date(2024, 1, 10) })
  expect(handoverText({ ...home, ...members }, 'en', 'singular_detail_pages.key_details.building_age')).toBe(text)
})

describe('the table', () => {
  // Folds the rows into an object by label. The comparison therefore ignores their order, and of
  // two rows with the same label only the later would be seen.
  const rows = (listing: Partial<Listing>, building: Partial<Building> = {}, place = city) =>
    Object.fromEntries(
      listingFacts(
        {
          listing: { ...flat, ...listing },
          building: { ...home, ...building },
          neighbourhood: { id: 1, city_id: 1, name: 'Central' },
          city: place,
        },
        { unit: 'sqft', locale: 'en' },
      ).map(({ label, value }) => [label, value]),
    )

  it('holds the address alone where nothing else is known', () => {
    expect(rows({})).toEqual({ Address: '1 Queen’s Road' })
    expect(rows({}, { address: null })).toEqual({ Address: '' })
    // With the country code TW the row holds the building's name, although the building has an
    // address.
    expect(rows({}, {}, { ...city, country_code: 'TW' })).toEqual({ Address: 'Island Garden' })
  })

  // Furniture and appliances come out in the app's own order, not the listing's: bed, sofa,
  // curtain are told as Sofa, Bed, Curtain. An empty list drops the brackets, and a renovation
  // status the app doesn't know gives no row.
  it.each<[Partial<Listing>, Record<string, string>]>([
    [
      { furnished: 'included', furniture: ['bed', 'sofa', 'curtain'] },
      { Furnished: 'Furniture included (Sofa, Bed, Curtain)' },
    ],
    [{ furnished: 'included', furniture: [] }, { Furnished: 'Furniture included' }],
    [{ furnished: 'partial' }, { Furnished: 'Partially Furnished' }],
    [{ furnished: 'none' }, { Furnished: 'No furniture' }],
    [{ has_electrical_appliance: false }, { 'Electrical Appliances': 'No appliances' }],
    [
      { has_electrical_appliance: true, electrical_appliances: ['oven', 'television'] },
      { 'Electrical Appliances': 'Appliances included (Television, Oven)' },
    ],
    [{ contact_name: 'Amy', agent_license_number: 'E-1' }, { Lister: 'Amy | E-1' }],
    [{ property_agency_name: 'Keystone' }, { Company: 'Keystone' }],
    [{ renovation_status: 'none' }, { Renovation: 'No Renovation' }],
    [{ renovation_status: 'unheard of' }, {}],
  ])('tells of %o', (members, told) => {
    // The address is expected in each case, and any row beyond those named fails the comparison.
    expect(rows(members)).toEqual({ Address: '1 Queen’s Road', ...told })
  })
})

// The null count must vanish while the 0 stays, and the pool appears twice under one flag, once as
// a feature and once as a view.
it('shows key features in their order, a count of 0 among them', () => {
  const listing = {
    ...flat,
    orientation: 'southwest',
    has_view_pool: true,
    has_feature_pool: true,
    suite_count: 0,
    garage_count: 1,
    floor_description: 'high_level',
    utility_room_count: null,
  }
  expect(keyFeatures(listing, { ...home, is_public_housing: true }, t)).toEqual([
    { flag: 'floor', translation: 'High Level' },
    { flag: 'house', translation: '0 Suites' },
    { flag: 'parking', translation: '1 Garage' },
    { flag: 'pool', translation: 'Pool' },
    { flag: 'pool', translation: 'Pool View' },
    { flag: 'public_housing', translation: 'Public Housing' },
    { flag: 'orientation', translation: 'Southwest' },
  ])
})

/**
 * The ids 1 and 2 differ from the flat's own building, 70, so the expected pairs show which
 * building stands behind each label.
 */
const estate: Building = { id: 1, name: 'Estate' }
const phase: Building = { id: 2, name: 'Phase' }
// The same building 70 changes its label with its relations: child buildings alone make it an
// estate, child buildings under a parent estate make it a phase, and parents of both kinds make it
// a block. The outermost place comes first.
it.each<[string, Partial<Building>, [string, number][]]>([
  ['a building', {}, [['commons.building', 70]]],
  ['an estate', { housing_estate_children_buildings_count: 9 }, [['commons.estate', 70]]],
  [
    'a phase',
    { parent_building_with_type_estate: estate, housing_estate_children_buildings_count: 3 },
    [
      ['commons.estate', 1],
      ['commons.phase', 70],
    ],
  ],
  [
    'a block',
    { parent_building_with_type_estate: estate, parent_building_with_type_phase: phase },
    [
      ['commons.estate', 1],
      ['commons.phase', 2],
      ['commons.block', 70],
    ],
  ],
])('lists the places of %s', (_, members, places) => {
  expect(placesOf({ ...home, ...members }).map(({ label, building }) => [label, building.id])).toEqual(places)
})
