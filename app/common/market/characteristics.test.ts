/*
 * Checks the names that `sharesOf` gives to shares, read in English, Hong Kong dollars and square
 * feet, and the order of shares by building.
 */
import { expect, test } from 'vitest'

import { type Characteristics, sharesOf } from './characteristics'

const reading = { locale: 'en', currency: 'HKD', unit: 'sqft' } as const
const namesOf = (record: Characteristics, buildingNames = new Map<string, string>()) =>
  sharesOf({ record, buildingNames }, reading).map(({ name }) => name)

// The rows show what `round_amount` does: with 1, the area range after 300 starts at 301, while
// with 0 the age range after 5 starts at 5 and the one before it ends at 4.
test.each<[Characteristics, string[]]>([
  [
    { actual_category: 'area', chart_data: { '300': 20, '500': 50, max: 30 }, round_amount: 1 },
    ['300 ft² or less', '301 - 500 ft²', '501 ft² or more'],
  ],
  [
    { actual_category: 'age', chart_data: { '5': 20, '10': 50, max: 30 }, round_amount: 0 },
    ['4 years or less', '5 - 9 years', '10 years or more'],
  ],
  [
    { actual_category: 'price', chart_data: { '4000000': 20, '6000000': 50, max: 30 } },
    ['Below HK$4M', 'HK$4M - HK$6M', 'Above HK$6M'],
  ],
  [{ actual_category: 'price_per_net_area', chart_data: { '9500': 100 } }, ['HK$9,500']],
  [{ actual_category: 'price', chart_data: { max: 100 } }, ['All']],
  [{ actual_category: null, chart_data: {} }, []],
])('names the ranges of %o', (record, names) => {
  expect(namesOf(record)).toEqual(names)
})

test('puts the largest building first and all others last', () => {
  const names = new Map([
    ['7', 'Pearl Tower'],
    ['9', 'Harbour Court'],
  ])
  // `other` has the largest share and building 7 comes before 9 by id, so neither size nor key
  // order alone would give the expected names.
  const record: Characteristics = { actual_category: 'distribution', chart_data: { '7': 10, '9': 30, other: 60 } }
  expect(namesOf(record, names)).toEqual(['Harbour Court', 'Pearl Tower', 'Other'])
})
