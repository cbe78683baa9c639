/*
 * Pins down how search criteria are put into words, and the small helpers around them: counting
 * ids, sorting saved searches and naming bedroom choices. Most cases are tables of a filter and
 * the expected English text, run through the real translations. Chips are reduced to plain values
 * first, so that a row shows just what a reader would see.
 */
import { describe, expect, it } from 'vitest'

import { t } from '../../core/i18n'
import type { AreaSizeUnit, City } from '../../core/records'
import { FilterConstants } from './FilterConstants'
import type { SearchCriteria } from './SearchCriteria'
import { SearchCriteriaHelpers } from './SearchCriteriaHelpers'

const { criteria_to_item, criteria_to_string, matching_ids_in_object_array_count, sorted_listing_searches } =
  SearchCriteriaHelpers

/**
 * The city's currency is the one in which the filters' prices are given, so HKD in the defaults
 * below means no conversion.
 */
const hongKong: City = {
  id: 1,
  name: 'Hong Kong',
  name_en: 'Hong Kong',
  currency_code: 'HKD',
  latitude: 0,
  longitude: 0,
}

/**
 * A chip with an icon becomes a pair of icon and label, one without becomes the bare label.
 */
const chips = (filter: SearchCriteria, areaUnit: AreaSizeUnit = 'sqft', currency = 'HKD') =>
  criteria_to_item(filter, hongKong, t, areaUnit, currency, 'en').map(({ icon, label }) =>
    icon ? [icon, label] : label,
  )

// The third title lists Shop before Office although the filter names them the other way round: the
// order does not come from the filter.
it.each<[SearchCriteria, string]>([
  [{ is_rental: true }, 'Residential Property for Rent'],
  [{ is_rental: false, is_type_commercial_shop: true }, 'Residential Property for Sale (Shop)'],
  [
    { is_rental: true, is_commercial_listing: true, is_type_commercial_office: true, is_type_commercial_shop: true },
    'Commercial Property for Rent (Shop/Office)',
  ],
])('titles %o', (filter, title) => expect(criteria_to_string(filter, t)).toBe(title))

describe('criteria_to_item', () => {
  // Rows come in groups around an edge: equal bounds, an open end, and zeros that restrict
  // nothing. For ages, 100000 seconds is about 28 hours and falls under the 48 hour choice;
  // 2592000 is exactly 30 days and still counts as a month, while one second more gives no chip.
  it.each<[SearchCriteria, unknown[]]>([
    [{ bedrooms_count_min: 0, bedrooms_count_max: 0 }, [['bed', 'Studio']]],
    [{ bedrooms_count_min: 2, bedrooms_count_max: 2 }, [['bed', 2]]],
    [{ bedrooms_count_min: 2, bedrooms_count_max: null }, [['bed', '2+']]],
    [{ bedrooms_count_min: 0, bedrooms_count_max: 3 }, [['bed', '0+']]],
    [{ bathrooms_count_min: 1, bathrooms_count_max: 1 }, [['bath', 1]]],
    [{ gross_min: 0, gross_max: 0, price_min: 0 }, []],
    [{ gross_max: 1500 }, [['area', 'Net < 1,500 ft²']]],
    [{ is_rental: true, price_max: 25000 }, [['price', '< HK$25,000']]],
    [{ is_rental: true, price_min: 8000, price_max: 25000 }, [['price', 'HK$8,000 - HK$25,000']]],
    [{ is_rental: false, price_min: 5000000 }, [['price', '> HK$5M']]],
    [{ building_age_max: 10 }, ['Building Age: 0-10Y']],
    [{ building_age_min: 5, building_age_max: 10 }, ['Building Age: 5-10Y']],
    [{ building_age_min: 5, building_age_max: 5 }, ['Building Age: 5Y']],
    [{ building_age_min: 5 }, ['Building Age: 5+Y']],
    [{ include_hk_hos_estates_only: true, special_payment_status: 'premium_paid' }, ['HOS Premium Paid']],
    [{ include_public_housing_only: true }, ['Public Housing']],
    [{ furnished_state: 'included', furniture_list: ['sofa', 'bed'] }, ['Furniture included (Sofa, Bed)']],
    [{ furnished_state: 'included', furniture_list: [] }, ['Furniture included']],
    [{ age: 100000 }, ['Posted within 48 hours']],
    [{ age: 2592000 }, ['Posted within 1 month']],
    [{ age: 2592001 }, []],
    [{ lister_type: 'owner', kitchen_type: 'any' }, ['Posted by Landlord']],
    [{ real_estate_developer_entities: [{ name: 'Harbour & Sons' }] }, ['Harbour & Sons']],
  ])('words %o', (filter, expected) => expect(chips(filter)).toEqual(expected))

  it('shows areas and prices in the units of the user', () => {
    // Bounds are given in square feet: 500 and 1000 become 46 and 93 square metres after rounding.
    expect(chips({ gross_min: 500, gross_max: 1000 }, 'sqm')).toEqual([['area', 'Net 46 - 93 m²']])
    // The exact amount depends on the exchange rate, so only its currency and its size in the
    // thousands are fixed.
    expect(chips({ is_rental: true, price_min: 10000 }, 'sqft', 'USD')).toEqual([
      ['price', expect.stringMatching(/^> US\$1,\d{3}$/)],
    ])
  })

  // No rate exists for XXX, so the amount must stay unconverted and must keep HK$; the unconverted
  // figure under another currency would be false.
  it('keeps the city currency where the chosen one has no rate', () => {
    expect(chips({ is_rental: true, price_min: 10000 }, 'sqft', 'XXX')).toEqual([['price', '> HK$10,000']])
  })

  it('orders the chips, and leaves the record as it was', () => {
    // The members are deliberately not in the order of the chips, so the expected order can only
    // come from the code.
    const filter: SearchCriteria = {
      orientations: ['north', 'east'],
      has_images: true,
      is_detached_house: true,
      has_view_sea: true,
      is_village_house: true,
      bathrooms_count_min: 2,
    }
    expect(chips(filter)).toEqual([['bath', '2+'], 'Village House', 'Sea View', 'House', 'Has Photos', 'East', 'North'])
    // Sorting works in place, so this fails if the chips were ever sorted on the filter's own
    // array.
    expect(filter.orientations).toEqual(['north', 'east'])
  })
})

it('counts ids that belong to records', () => {
  // The records hold 2 and 3 as known ids. The entries '2', 2 and 3 match, each repeat counting
  // again, which makes 3; the undefined id matches nothing, not even the record without an id.
  expect(matching_ids_in_object_array_count([1, '2', 2, 3, undefined], [{ id: 2 }, null, {}, { id: '3' }])).toBe(3)
  expect(matching_ids_in_object_array_count(undefined, null)).toBe(0)
})

// Searches 9 and 10 were created within the same second once rounded, so their ids decide, and as
// numbers: as texts '10' would come before '9'. The repeated 9 appears once, and 2 comes last for
// having no new listings despite being newer than 1.
it('orders saved searches by new listings, then by age, then by id', () => {
  const search = (id: number, new_listing_count: number, created_at: string) => ({ id, new_listing_count, created_at })
  expect(
    sorted_listing_searches([
      search(1, 5, '2024-01-01T00:00:00Z'),
      search(2, 0, '2024-01-02T00:00:00Z'),
      search(10, 5, '2024-01-03T00:00:00.200Z'),
      search(9, 5, '2024-01-03T00:00:00.100Z'),
      search(9, 5, '2024-01-03T00:00:00.100Z'),
    ]),
  ).toEqual(['9', '10', '1', '2'])
  // A list not given stays undefined, distinct from an empty one.
  expect(sorted_listing_searches(undefined)).toBeUndefined()
})

it('names the bedroom choices', () => {
  // A minimum of 0 must not be taken for a missing one, and 5 has no choice of its own.
  expect([undefined, null, 0, 3, 5].map((min) => FilterConstants.bedroom_type(min))).toEqual([
    'any_beds',
    'any_beds',
    'studio',
    'three_plus',
    undefined,
  ])
})
