/*
 * Checks two pure helpers of the onboarding: the short texts that sum up the answers so far, and
 * the search for areas by a typed name. Both run on tables of cases, with the expected texts in
 * English.
 */
import { beforeEach, expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import type { CityRegion, Neighbourhood } from '../../core/records'
import { matchingAreas } from './location/matchingAreas'
import { summaryItems } from './summaryItems'

const inHongKong = { cityCurrency: 'HKD', currency: 'HKD', areaUnit: 'sqft' } as const

beforeEach(() => {
  // With this rate HK$8000 and HK$16000 become the US$1000 and US$2000 expected below.
  AppConfig.currencyConversion.USD!.ratio_from_hkd = 0.125
})

// The studio case also has a price_min, which must stay out because step 2 comes before the price
// is summed up. In the last case 1000 and 2000 ft² are about 92.9 and 185.8 m², shown rounded.
it.each([
  ['what is asked now is left out', 1, {}, inHongKong, []],
  ['no wish is told for the bedrooms alone', 4, {}, inHongKong, ['Any Beds']],
  ['a studio', 2, { bedrooms_count_min: 0, price_min: 5 }, inHongKong, ['Studio']],
  ['one bound', 4, { price_max: 20000, gross_min: 300 }, inHongKong, ['Any Beds', '< HK$20000', '> 300 ft²']],
  [
    'the user’s own units',
    4,
    { price_min: 8000, price_max: 16000, gross_min: 1000, gross_max: 2000 },
    { ...inHongKong, currency: 'USD', areaUnit: 'sqm' },
    ['Any Beds', 'US$1000 - US$2000', '93 - 186 m²'],
  ],
] as const)('sums up the answers: %s', (_name, step, answers, units, items) => {
  expect(summaryItems({ ...AppConfig.pristineFilters, ...answers }, step, units)).toEqual(items)
})

// An empty text finds nothing, but a single space finds everything: it passes the check for empty
// text and then shrinks to '', which every name includes.
it.each([
  ['', [], []],
  ['kowloon T', ['Kowloon Tong'], []],
  ['九龍', ['Kowloon Tong'], []],
  ['KOWLOON', ['Kowloon Tong'], ['Kowloon City']],
  [' ', ['Kowloon Tong', 'Central'], ['Kowloon City']],
])('finds for "%s" the neighbourhoods %j and districts %j', (text, neighbourhoods, districts) => {
  const places: Neighbourhood[] = [
    { id: 1, city_id: 1, name: 'Kowloon Tong', name_zh_tw: '九龍塘' },
    { id: 2, city_id: 1, name: 'Central', name_en: null },
  ]
  const regions: CityRegion[] = [{ id: 9, name: 'Kowloon City', parent_city_region_id: null, neighbourhoods: [] }]
  const found = matchingAreas(text, places, regions)
  expect(found.neighbourhoods.map(({ name }) => name)).toEqual(neighbourhoods)
  expect(found.districts.map(({ name }) => name)).toEqual(districts)
})
