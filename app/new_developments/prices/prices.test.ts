/*
 * Checks the pure rules behind the price screens: cell texts, floor order, discount ticks,
 * document order and the ranges of a price list. The cases use plain literals with only the fields
 * that matter, and no component is rendered. Expected texts are in English with HKD and square
 * feet, which the shared reading and the language set before each test provide.
 */
import { beforeEach, expect, it } from 'vitest'

import type { Reading } from '../../common/format/Reading'
import { layOutUnits } from '../../common/units/layOutUnits'
import { setI18nConfig } from '../../core/i18n'
import type { DevelopmentUnit } from '../../core/records'
import { inDocumentOrder, lastPrinted } from '../documents/documentOrder'
import { discountsOf } from '../rules/useDiscounts'
import { chooseScheme, isSameChoice, toggleBonus, toggleOption } from './discountTicks'
import { newestPriceLists } from './newestPriceLists'
import { areaText, priceRangeText } from './priceListTexts'
import { saleCell } from './saleCell'
import { wholeFloor } from './wholeFloor'

const reading: Reading = { locale: 'en', currency: 'HKD', unit: 'sqft' }
const city = { currency_code: 'HKD' }

// void drops the result of the call, since Vitest would take a function returned from this hook as
// a clean-up.
beforeEach(() => void setI18nConfig('en', true))

const forSale = { sale_status: 'for_sale', listed_price: 10e6, net_area_size: 450 } as const
/**
 * Applying the 0.9 factor to this sold price would give 8.1M, so the expected HK$9M shows that a
 * sold price is left as it is.
 */
const sold = { sale_status: 'sold', listed_price: 10e6, sold_price: 9e6 } as const

// Each row holds a name, the flat, the price factor, whether it is a tender, and the expected
// lines. A tender hides the asking price but not a price already paid, and a price of 0 yields no
// line at all.
it.each([
  ['after discounts', forSale, 0.9, false, ['A', '450 ft²', 'On Sale', 'HK$9M', 'HK$10M']],
  ['without discounts', forSale, 1, false, ['A', '450 ft²', 'On Sale', 'HK$10M']],
  ['by tender', forSale, 0.9, true, ['A', '450 ft²', 'On Sale', 'Tendering']],
  ['sold', sold, 0.9, false, ['A', 'Sold', 'HK$9M']],
  ['sold by tender', sold, 0.9, true, ['A', 'Sold', 'HK$9M']],
  ['sold for an unknown price', { ...sold, sold_price: 0 }, 0.9, false, ['A', 'Sold']],
  ['not priced yet', { sale_status: 'not_for_sale_yet', listed_price: 0 }, 0.9, false, ['A', 'Pending']],
] as const)('tells of a flat %s', (_, unit, priceFactor, isTender, texts) => {
  const { lines } = saleCell({ flat: 'A', ...unit } as DevelopmentUnit, { city, isTender, priceFactor }, reading)
  expect(lines.map(({ text }) => text)).toEqual(texts)
})

it('puts floors such as 3A after the numbered ones where only whole numbers count', () => {
  const units = ['9', 'G', '10', '3A', '0'].map((floor) => ({ floor, flat: 'A' }))
  const floorsBy = (order: object) => layOutUnits(units, order).floors.map(({ label }) => label)
  // G and 3A are not whole numbers and go below 0; without numberOf, 3A stands between 9 and G.
  expect(floorsBy({ numberOf: wholeFloor })).toEqual(['10/F', '9/F', '0/F', 'G/F', '3A/F'])
  expect(floorsBy({})).toEqual(['10/F', '9/F', '3A/F', 'G/F', '0/F'])
})

it('ticks discounts in the order they are listed, so that going back changes nothing', () => {
  // The third argument makes an entry an option of the scheme with that id, so 11 and 12 belong to
  // 1.
  const scheme = (id: number, discount_rate: number, discount_parent_id?: number) =>
    ({ id, discount_type: 'payment_schemes', discount_rate, discount_parent_id }) as const
  const bonus = (id: number) => ({ id, discount_type: 'payment_bonus', discount_rate: 10 - id }) as const
  // With no choice passed in, the result ticks scheme 1 with both its options, and both bonuses.
  const { schemes, bonuses, schemeIds, bonusIds } = discountsOf([
    scheme(1, 5),
    scheme(11, 1, 1),
    scheme(12, 1, 1),
    scheme(2, 3),
    bonus(7),
    bonus(8),
  ])
  // The second scheme is 2, although option 11 stands second in the input.
  const [best, other] = schemes
  const fewer = toggleOption(best!, 11, schemeIds)
  expect(fewer).toEqual([1, 12])
  // Taking away the last option leaves the scheme itself chosen.
  expect(toggleOption(best!, 12, fewer)).toEqual([1])
  // Option 11 returns to its place before 12; appending it would give 1, 12, 11, which
  // isSameChoice takes for a different choice.
  expect(toggleOption(best!, 11, fewer)).toEqual([1, 11, 12])
  expect(chooseScheme(best!)).toEqual(schemeIds)
  expect(chooseScheme(other!)).toEqual([2])
  // The inner call leaves only 8, and the outer one puts 7 back in front of it.
  expect(toggleBonus(bonuses, 7, toggleBonus(bonuses, 7, bonusIds))).toEqual([7, 8])
  expect(isSameChoice({ schemeIds, bonusIds }, { schemeIds: fewer, bonusIds })).toBe(false)
})

it('lists documents by date, then by number as a text', () => {
  const document = (custom_sequence_label: string | null, printed_at?: string) => ({
    custom_sequence_label,
    printed_at,
  })
  const documents = [
    document('undated'),
    document('10', '2025-03-01'),
    document('2', '2025-03-01'),
    document(null, '2025-03-01'),
    document('1', '2025-04-01'),
  ]
  const labels = inDocumentOrder(documents).map(({ custom_sequence_label }) => custom_sequence_label)
  // The latest date comes first. Among the three of the same day, 2 stands before 10 because
  // labels compare as texts, from the highest.
  expect(labels).toEqual(['1', null, '2', '10', 'undated'])
  expect(lastPrinted(documents)).toBe('2025-04-01')
  expect(lastPrinted([document('1')])).toBeUndefined()

  // The list printed in February 2025 was created in 2024, so it leads only if the printing date
  // outweighs the date of creation. The two without dates follow with 2 before 1.
  const lists = [{ custom_sequence_label: '1' }, { custom_sequence_label: '2' }, { created_at: '2025-01-01' }]
  expect(newestPriceLists([...lists, { printed_at: '2025-02-01', created_at: '2024-01-01' }])).toEqual([
    { printed_at: '2025-02-01', created_at: '2024-01-01' },
    lists[2],
    lists[1],
    lists[0],
  ])
})

// The second row has a lowest price of 0, which counts as unknown, so only 20M times 0.9 is shown.
it.each([
  [{}, '-', '-'],
  [{ price_min: 0, price_max: 20e6, area_size_max: 900 }, 'HK$18M', 'Net 900 ft²'],
  [{ price_min: 10e6, area_size_min: 300 }, 'HK$9M', 'Net 300 ft²'],
  [{ price_min: 10e6, price_max: 20e6, area_size_min: 300, area_size_max: 1200 }, 'HK$9M - 18M', 'Net 300 - 1,200 ft²'],
])('a price list with %o', (priceList, prices, areas) => {
  expect(priceRangeText(priceList, 0.9, city, reading)).toBe(prices)
  expect(areaText(priceList, reading)).toBe(areas)
})
