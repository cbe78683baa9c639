/*
 * Checks the rules for choosing, ordering and pricing layouts and flats, with plain records and no
 * rendering. The shared fixtures set English texts, Hong Kong dollars, square feet and a price
 * factor of 0.9, so a list price of 10 million is expected as HK$9M. The tables of cases name a
 * situation, its record and terms, and the exact text that should come out.
 */
import { expect, test } from 'vitest'

import type { Reading } from '../../common/format/Reading'
import type { DevelopmentUnit, LayoutPlan, NewPropertyDevelopment, TradedUnit } from '../../core/records'
import { planImages, plansOfBlocks, plansOfLayout } from './floorPlans'
import { chosenLayouts, layoutAreaText, layoutFilters, layoutPriceText } from './layouts'
import { byWholeFloor } from './unitTabs'
import { saleFacts, unitPriceTexts, type UnitSale } from './unitTexts'

const reading: Reading = { locale: 'en', currency: 'HKD', unit: 'sqft' }
const sale: UnitSale = { city: { currency_code: 'HKD' }, isTender: false, priceFactor: 0.9 }
const tender: UnitSale = { ...sale, isTender: true }
/**
 * Gives the required fields, so each case spells out only what matters to it.
 */
const layout = (more: Partial<LayoutPlan>): LayoutPlan => ({ id: 1, layout_identifier: 'A', ...more })
const ids = (items: readonly { id: unknown }[]) => items.map(({ id }) => id)

// With the factor of 0.9, 10 and 12 million become 9M and 10.8M. A limit of 0 counts as unknown
// and leaves a single price. What sold flats went for is neither discounted nor hidden by a
// tender.
test.each([
  ['a range, after discounts', { sale_price_min: 10e6, sale_price_max: 12e6 }, sale, 'HK$9M - 10.8M'],
  ['the one price known', { sale_price_min: 0, sale_price_max: 10e6 }, sale, 'HK$9M'],
  ['no price, never one of 0', {}, sale, 'To be updated'],
  ['no price yet', { floor_plan_card_sale_status: 'not_for_sale_yet' }, sale, 'Price to be announced'],
  ['a tender', { sale_price_min: 10e6 }, tender, 'Tendering'],
  ['what sold flats went for', { floor_plan_card_sale_status: 'sold', sold_price_min: 8e6 }, tender, 'HK$8M'],
] as const)('a layout is priced by %s', (_, record, terms, text) => {
  // The status comes before the record, so a case can replace it.
  expect(layoutPriceText(layout({ floor_plan_card_sale_status: 'for_sale', ...record }), terms, reading)).toBe(text)
})

test('a layout’s area is a range only where its flats differ', () => {
  // Equal limits give one figure, a minimum of 0 leaves the maximum alone, and no limits at all
  // give a dash.
  const text = (net_area_size_min?: number, net_area_size_max?: number) =>
    layoutAreaText(layout({ net_area_size_min, net_area_size_max }), reading)
  expect([text(500, 500), text(0, 700), text(500, 1700), text()]).toEqual([
    'Net 500 ft²',
    'Net 700 ft²',
    'Net 500 - 1,700 ft²',
    '-',
  ])
})

test('what is still on sale comes first, within the layout and block chosen', () => {
  // The index serves as id: 0 and 1 are in block 7, 2 and 3 in block 8, with the layouts A and B
  // by turns. The two on sale, 1 and 3, keep their order, then comes the one not yet on sale, then
  // the sold one. Layout B in block 8 leaves only 3.
  const statuses = ['sold', 'for_sale', 'not_for_sale_yet', 'for_sale'] as const
  const layouts = statuses.map((floor_plan_card_sale_status, index) =>
    layout({
      id: index,
      floor_plan_card_sale_status,
      building_id: index < 2 ? 7 : 8,
      layout_identifier: 'AB'[index % 2]!,
    }),
  )
  expect(ids(chosenLayouts(layouts, { layout: 'all', block: 'all' }))).toEqual([1, 3, 2, 0])
  expect(ids(chosenLayouts(layouts, { layout: 'B', block: 8 }))).toEqual([3])
})

/**
 * Built to collide: two layouts share the name Two, plan 22 is in both lists of plans, and the
 * site plan carries the id of the estate itself in place of a block's.
 */
const estate = {
  id: 5,
  is_housing_estate_parent: true,
  block_buildings: [{ id: 51, name: 'Tower 1' }],
  real_estate_floor_plans: [
    layout({ layout_identifier: 'Two', bedroom_count: 2 }),
    layout({ layout_identifier: 'Studio', bedroom_count: 0 }),
    layout({ layout_identifier: 'Two', bedroom_count: 2 }),
  ],
  building_floor_plans: [
    { id: 19, name: 'Site', building_id: 5, building_name: 'Estate' },
    { id: 21, name: 'Roof', building_id: 51, building_name: 'Tower 1' },
    { id: 22, name: 'Floor', building_id: 51, building_name: 'Tower 1' },
  ],
  real_estate_unit_floor_plans: [{ id: 22, name: 'Top' }, { id: 31, name: 'Garden' }, { id: 32 }],
} as NewPropertyDevelopment

test('offers layouts by bedrooms, and the whole estate after its blocks', () => {
  // Studio has 0 bedrooms and so precedes Two, which is offered once although two layouts bear the
  // name. Plans of the estate itself are offered as Other.
  const { layout: layouts, planBlock } = layoutFilters(estate)
  expect(ids(layouts.choices)).toEqual(['Studio', 'Two'])
  expect(planBlock.choices.map(({ displayText }) => displayText)).toEqual(['Tower 1', 'Other'])
  expect(layoutFilters({ ...estate, is_housing_estate_parent: false })).toMatchObject({
    block: { choices: [] },
    planBlock: { choices: [] },
  })
  // Floor comes before Roof within the tower, and the site plan goes last although it is first in
  // the record.
  expect(ids(plansOfBlocks(estate, 'all'))).toEqual([22, 21, 19])
  expect(ids(plansOfBlocks(estate, 5))).toEqual([19])
})

test('a layout has its own plan first, then each plan of its flats once', () => {
  // Plan 1 is the layout's own and is not repeated. Plan 22 is named by two flats and found in
  // both lists, yet appears once, as a flat's plan; Garden precedes Top by name. Plan 32 is left
  // out since no flat refers to it.
  const units = [{ floor_plans: [1, 22, 21] }, { floor_plans: [31, 22] }, {}] as DevelopmentUnit[]
  const plans = plansOfLayout(layout({ url: '/1' }), units, estate)
  expect(plans.map(({ id, identifier }) => [id, identifier])).toEqual([
    [1, 'unit'],
    [31, 'unit'],
    [22, 'unit'],
    [21, 'building'],
  ])
  // The whole-floor plan goes in first and comes out last, and the plan without a URL is dropped.
  expect(planImages([{ id: 2, url: '/2', identifier: 'building' }, { id: 3, identifier: 'unit' }, plans[0]!])).toEqual([
    expect.objectContaining({ image_url: '/1', category_key: 'unit' }),
    expect.objectContaining({ image_url: '/2', category_key: 'building' }),
  ])
})

test('floors that are whole numbers go from the top down, then all others as they come', () => {
  // '0' and '-1' are whole numbers and sort with the others, while 'G' and '3A' are not and keep
  // the order they came in.
  const units = ['G', '3', '15', '3A', '-1', '0'].map((floor) => ({ floor })) as DevelopmentUnit[]
  expect(byWholeFloor(units).map(({ floor }) => floor)).toEqual(['15', '3', '0', '-1', 'G', '3A'])
})

const forSale: TradedUnit = { sale_status: 'for_sale', listed_price: 10e6, net_area_size: 700 }

// The note is the discounted price by area: 9 million over 700 is 12,857 when rounded. An area or
// price of 0 counts as missing, so there is no note, and a sold flat shows its undiscounted price
// with a remark instead.
test.each([
  ['on sale', forSale, sale, 'HK$9M', '@HK$12,857'],
  ['without an area', { ...forSale, net_area_size: 0 }, sale, 'HK$9M', undefined],
  ['without a price', { ...forSale, listed_price: 0 }, sale, 'To be updated', undefined],
  ['in a tender', forSale, tender, 'Tendering', undefined],
  ['sold', { ...forSale, sale_status: 'sold', sold_price: 8e6 }, sale, 'HK$8M', 'Sold price'],
  ['sold for nobody knows what', { ...forSale, sale_status: 'sold' }, sale, 'To be updated', undefined],
] as const)('a flat %s in the table of its layout', (_, unit, terms, price, note) => {
  expect(unitPriceTexts(unit, terms, reading)).toEqual({ price, note })
})

// A discounted flat has a row for the discounted price and one for the list price; at a factor of
// 1 they would be equal and only one remains. The last figure follows the factor too: 26,112 times
// 0.9 is about 23,501. For a flat that has changed hands the recorded 11,000 per area is shown,
// not 8 million over 700, which would be about 11,429.
test.each<[string, TradedUnit, UnitSale, string[]]>([
  ['discounted', forSale, sale, ['HK$9M @HK$12,857', 'HK$10M @HK$14,286', '-', 'HK$23,501']],
  [
    'with its decimals',
    forSale,
    { ...sale, isExact: true },
    ['HK$9M @HK$12,857.143', 'HK$10M @HK$14,285.714', '-', 'HK$23,501'],
  ],
  ['at its list price', forSale, { ...sale, priceFactor: 1 }, ['HK$10M @HK$14,286', '-', 'HK$26,112']],
  ['without a price', { ...forSale, listed_price: 0 }, { ...sale, priceFactor: 1 }, ['To be updated', '-', '-']],
  ['in a tender', { ...forSale, release_date: '2030-05-06T12:00:00' }, tender, ['2030-05-06']],
  ['sold in a tender', { sale_status: 'sold', sold_price: 8e6 }, tender, ['HK$8M', '-']],
  [
    'that has changed hands',
    { sale_status: 'sold', is_transaction: true, sold_price: 8e6, net_area_size: 700, price_per_net_area_unit: 11_000 },
    { ...sale, city: { currency_code: 'TWD' } },
    ['HK$8M @HK$11,000', '-'],
  ],
])('the facts of a flat %s', (_, unit, terms, values) => {
  // Compares the whole list of values, so a row too many, one missing or a changed order fails as
  // well.
  expect(saleFacts(unit, terms, reading).map(({ value }) => value)).toEqual(values)
})
