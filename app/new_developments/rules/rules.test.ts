// @vitest-environment happy-dom
import { act, createElement } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, test, vi } from 'vitest'

import type { DevelopmentDiscount, DevelopmentUnit } from '../../core/records'
import { summaryPrices, priceFor } from './prices'
import { isNotYetMaterial, isPastMaterialSale, saleStatus } from './saleStatus'
import { byFloorAndFlat, unitTotal } from './units'
import { chooseDiscounts, discountsOf, keepDiscounts, useDiscounts } from './useDiscounts'

// React looks for this flag when act is used and warns about an unsupported environment without
// it.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

// The suffix is cut off before the lookup, so the first row still finds index 4 and only isOffPlan
// remembers it. Unknown and null statuses give -1, and reading the list at -1 gives an undefined
// code.
test.each([
  ['sales_in_progress_off_plan', 'sales_in_progress', 4, true],
  ['sold_out', 'sold_out', 7, false],
  ['something_new', undefined, -1, false],
  [null, undefined, -1, false],
])('a status of %s', (current_development_status, code, index, isOffPlan) => {
  expect(saleStatus({ current_development_status })).toEqual({ code, index, isOffPlan })
})

test('only a date that is known tells whether a development is built', () => {
  const now = Date.parse('2030-06-01')
  // The status is one that isPastMaterialSale accepts, suffix and all, so the date alone decides
  // the results.
  const state = (estimated_material_date: string | null) => ({
    current_development_status: 'sales_suspended_off_plan',
    estimated_material_date,
  })
  // 'soon' and null both parse to NaN, and a comparison with NaN is false either way round. That
  // is why neither function may be written as the negation of the other.
  const told = ['2030-05-31', '2030-06-02', 'soon', null].map((date) => [
    isNotYetMaterial(state(date), now),
    isPastMaterialSale(state(date), now),
  ])
  expect(told).toEqual([
    [false, true],
    [true, false],
    [false, false],
    [false, false],
  ])
})

const scheme = (id: number, discount_rate: string, more: Partial<DevelopmentDiscount> = {}): DevelopmentDiscount => ({
  id,
  discount_type: 'payment_schemes',
  discount_rate,
  ...more,
})
const bonus = (id: number, discount_rate: string, more?: Partial<DevelopmentDiscount>) =>
  scheme(id, discount_rate, { discount_type: 'payment_bonus', ...more })

/**
 * Option 11 stands before its parent to show that input order doesn't matter. Scheme 3 has expired
 * and takes its option 31 along, 111 hangs on an option instead of a scheme, and bonus 23 has
 * expired. Those four carry 50, so one slipping through would upset the rates plainly.
 */
const DISCOUNTS = [
  scheme(11, '1', { discount_parent_id: 1 }),
  scheme(2, '4'),
  scheme(1, '3.0'),
  scheme(12, '0.5', { discount_parent_id: 1 }),
  bonus(21, '1'),
  bonus(22, '2'),
  scheme(3, '50', { expired_at: '2001-01-01' }),
  scheme(31, '50', { discount_parent_id: 3 }),
  scheme(111, '50', { discount_parent_id: 11 }),
  bonus(23, '50', { expired_at: '2001-01-01' }),
]

test('offers the discounts that still hold, and ticks the best', () => {
  // A copy to compare with afterwards: sorting must not reorder or change the caller's list.
  const before = structuredClone(DISCOUNTS)
  const found = discountsOf(DISCOUNTS)
  expect(discountsOf(DISCOUNTS)).toEqual(found)
  expect(DISCOUNTS).toEqual(before)
  // Scheme 1 counts with its options, 3 + 1 + 0.5 = 4.5, and so beats scheme 2 with 4. The options
  // follow with their own rates, 1 and 0.5.
  expect(found.schemes.map(({ id }) => id)).toEqual([1, 2, 11, 12])
  // The schemes take off 4.5 and the bonuses 2 + 1 = 3, together 7.5, so the factor is (100 - 7.5)
  // / 100 = 0.925.
  expect(found).toMatchObject({
    schemeIds: [1, 11, 12],
    bonusIds: [22, 21],
    schemeRate: 4.5,
    bonusRate: 3,
    priceFactor: 0.925,
  })
  expect(discountsOf(null)).toMatchObject({ schemeIds: [], bonusIds: [], priceFactor: 1 })
})

test('a discount ticked on one screen holds on all, until its last page closes', async () => {
  // Each screen writes its factor here while rendering, so an entry changes only if the store made
  // that screen render again.
  const factors: Record<string, number> = {}
  function Screen({ name, id }: { name: string; id: number }) {
    factors[name] = useDiscounts({ id, discounts: DISCOUNTS }).priceFactor
    return null
  }
  const root = createRoot(document.createElement('div'))
  // Two screens share development 1; the third, on development 2, shows that a choice doesn't
  // spread to others.
  const screens = { page: 1, layout: 1, 'another page': 2 }
  await act(async () =>
    root.render(Object.entries(screens).map(([name, id]) => createElement(Screen, { key: name, name, id }))),
  )
  // Counts two open pages for development 1, as when the same page is on the navigation stack
  // twice.
  const closePages = [keepDiscounts(1), keepDiscounts(1)]
  // Scheme 2 alone takes off 4, hence 0.96. Development 2 has no choice and stays at the best
  // discounts.
  await act(async () => chooseDiscounts(1, { schemeIds: [2], bonusIds: [] }))
  expect(factors).toEqual({ page: 0.96, layout: 0.96, 'another page': 0.925 })
  // The count falls from 2 to 1, so the choice must survive.
  await act(async () => closePages[0]!())
  expect(factors.page).toBe(0.96)
  // The count reaches 0, which clears the choice and brings back the best discounts.
  await act(async () => closePages[1]!())
  expect(factors).toEqual({ page: 0.925, layout: 0.925, 'another page': 0.925 })
  await act(async () => root.unmount())
})

test('prices come from the currency of the development’s own city, and a missing one stays missing', () => {
  const inTaipei = { currency_code: 'TWD' }
  const prices = { minimum_unit_price: 10_000_000, maximum_unit_price: 20_000_000, total_max_discount: '12.5' }
  // 12.5 percent off 10,000,000 leaves 8,750,000. The least discount is missing and counts as 0,
  // so the highest price stays whole.
  expect(summaryPrices({ currency: 'TWD' }, prices, inTaipei)).toEqual({ lowest: 8_750_000, highest: 20_000_000 })
  expect(summaryPrices({ currency: 'HKD' }, prices, inTaipei).highest).toBeCloseTo(20_000_000 / 3.8106829134059)
  // A price of 0 and an absent one both end as null, so that no flat seems to be free.
  expect(summaryPrices({ currency: 'HKD' }, { maximum_unit_price: 0 }, inTaipei)).toEqual({
    lowest: null,
    highest: null,
  })
  expect(priceFor({ currency: 'HKD' }, 8_000_000, { currency_code: 'HKD' }, 0.925)).toBe(7_400_000)
})

test('floors go from the top down, those without a number last', () => {
  const unit = (name: string) => {
    const [floor, flat] = name.split('/')
    return { floor, flat } as DevelopmentUnit
  }
  // 3A counts as 3 and ties with 3/B, so the flat letter decides. LG and G have no number and rank
  // below even -1, again ordered by flat.
  const units = ['G/B', '3/B', '12/A', 'LG/A', '3A/A', '-1/A', '20/A'].map(unit)
  const names = byFloorAndFlat(units).map(({ floor, flat }) => `${floor}/${flat}`)
  expect(names).toEqual(['20/A', '12/A', '3A/A', '3/B', '-1/A', 'LG/A', 'G/B'])
})

test('units count only when all numbers are known', () => {
  expect(unitTotal({ for_sale: 30, sold: 10, not_for_sale_yet: 60 })).toBe(100)
  // A sum of 0 gives null as well, because there is nothing to count.
  expect(unitTotal({ for_sale: 0, sold: 0, not_for_sale_yet: 0 })).toBeNull()
  expect(unitTotal({ for_sale: 3, sold: 1 })).toBeNull()
})
