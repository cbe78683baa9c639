/*
 * Checks the card's texts, the sale track and the choice of agents by calling the plain functions,
 * without rendering a component. Small partial records stand for developments, and expected values
 * are the exact strings a reader would see. The tracks are first boiled down to a short drawing
 * and a whole number, so that a table can hold one status per row.
 */
import { beforeEach, expect, test } from 'vitest'

import type { Reading } from '../../common/format/Reading'
import { LocalizationContext } from '../../core/stores/LocalizationContext'
import type { NewPropertyDevelopment } from '../../core/records'
import { agentsOf } from '../rules/pickAgents'
import { areaText, developersText, pricePerAreaText, priceText, saleLabels, unitsText } from './developmentCardTexts'
import { saleTrack } from './saleTrack'
import { withListedAgents } from './withListedAgents'

const HONG_KONG = { currency_code: 'HKD' }
const english: Reading = { locale: 'en', currency: 'HKD', unit: 'sqft' }
/**
 * Differs from the English reading in locale alone, so any difference in the result comes from
 * that.
 */
const chinese: Reading = { ...english, locale: 'zh-HK' }
/**
 * The cast lets a test name just the members it is about; the rest are undefined when the code
 * runs.
 */
const development = (members: Partial<NewPropertyDevelopment>) => members as NewPropertyDevelopment

// The translated texts follow the locale in this store, not the one in a Reading, so it is set
// before each test.
beforeEach(() => LocalizationContext.getState().setLocale('en'))

/**
 * One discount is a string and the other a number, so both forms are covered. The larger one
 * lowers the cheapest price and the smaller one the dearest.
 */
const discounts = { total_max_discount: '10', min_discount: 5 }
// In order: a discounted range, two ends that shorten to the same text, a minimum alone, a maximum
// without a minimum, and a tender that hides its known price.
test.each([
  [{ minimum_unit_price: 5_000_000, maximum_unit_price: 8_000_000, ...discounts }, 'HK$4.5M - 7.6M'],
  [{ minimum_unit_price: 5_000_000, maximum_unit_price: 5_001_000 }, 'HK$5M'],
  [{ minimum_unit_price: 5_000_000 }, 'HK$5M'],
  [{ minimum_unit_price: 0, maximum_unit_price: 8_000_000 }, 'Price to be announced'],
  [{ minimum_unit_price: 5_000_000, sales_state: { sale_timeline: 'tender' } }, 'By Tender'],
])('the price of %j', (members, text) => {
  expect(priceText(development(members), HONG_KONG, english)).toBe(text)
})

test('prices are read in Chinese, and from the city’s own currency', () => {
  const prices = development({ minimum_unit_price: 5_000_000, maximum_unit_price: 8_000_000, ...discounts })
  expect(priceText(prices, HONG_KONG, chinese)).toBe('HK$450萬 - 760萬')
  // City and reader share a currency here, so the figures match the Hong Kong ones and only the
  // symbol differs.
  expect(priceText(prices, { currency_code: 'TWD' }, { ...english, currency: 'TWD' })).toBe('NT$4.5M - 7.6M')
  const perArea = development({ minimum_unit_price_per_area: 15_001, ...discounts })
  expect(pricePerAreaText(perArea, HONG_KONG, english)).toBe('@HK$13,500.9 up')
})

test('facts are counted, written out or left out', () => {
  const units = (unit_description: string | null) => unitsText(development({ details: { unit_description } }))
  expect([units('1234'), units('1,234'), units(' 12 houses '), units(null)]).toEqual([
    '1,234',
    '1,234',
    '12 houses',
    '',
  ])
  const developers = development({ details: { developer_entities: [{ name: 'A' }, { name: 'B' }] } })
  expect([developersText(developers, english), developersText(developers, chinese)]).toEqual(['A, B', 'A、B'])
  const areas = { minimum_property_area_size: 300, maximum_property_area_size: 1200 }
  expect(areaText(development(areas), english)).toBe('300 - 1,200 ft²')
  // With the smallest area missing, the known largest one is not shown either.
  expect(areaText(development({ maximum_property_area_size: 1200 }), english)).toBe('-')
})

test('the label tells of a sale before completion', () => {
  const label = (current_development_status: string) =>
    saleLabels(development({ sales_state: { current_development_status } })).map(({ text }) => text)
  expect(label('sales_in_progress_off_plan')).toEqual(['On Sale (Off Plan)'])
  expect(label('sold_out')).toEqual([])
})

/**
 * Draws a track as text: O and o are rings, * and . are dots, with O and * for the reached ones.
 * Progress is counted in 24ths because each stop then falls on a whole number, such as 10 for the
 * midpoint 5/12 between 1/3 and 1/2.
 */
const track = (current_development_status: string, sale_timeline: string, estimated_material_date?: string) => {
  const { marks, progress } = saleTrack({ current_development_status, sale_timeline, estimated_material_date })
  const drawn = marks.map(({ isReached, isRing }) => (isRing ? (isReached ? 'O' : 'o') : isReached ? '*' : '.'))
  return [drawn.join(''), Math.round(progress * 24)]
}

// For a suspended sale by price list the last reached mark is at 3/4, so the line ends at (3/4 +
// 1) / 2 = 7/8, or 21. In the last row the material date has passed: every mark is reached and the
// second ring moves from the end to the mark before it.
test.each([
  [track('unheard_of', 'price_list'), ['...o.o', 0]],
  [track('coming_soon', 'price_list'), ['*..o.o', 2]],
  [track('registration_of_intent', 'price_list'), ['***o.o', 10]],
  [track('first_sales', 'price_list'), ['***O.o', 15]],
  [track('sales_suspended', 'price_list'), ['***O*o', 21]],
  [track('sold_out', 'price_list'), ['***O*O', 24]],
  [track('registration_of_intent', 'tender'), ['*o.o', 4]],
  [track('first_sales', 'tender'), ['*O.o', 12]],
  [track('sales_suspended', 'tender'), ['*O*o', 20]],
  [track('sales_in_progress', 'tender', '2001-01-01'), ['*OO*', 24]],
])('every status has its place on the line (%#)', (shown, expected) => {
  expect(shown).toEqual(expected)
})

test('a list offers the agents of two agencies, not the third’s', () => {
  // Each agent's id is its index, so the expected [0, 2] means that the middle agency has dropped
  // out.
  const agents = ['midland_realty_international_limited', 'centaline_property', 'hong_kong_property'].map(
    (agency_identifier, id) => ({ id, agency_identifier }),
  )
  const offered = (all_agent_contact_users: typeof agents) =>
    agentsOf(withListedAgents(development({ all_agent_contact_users }))).map(({ id }) => id)
  expect(offered(agents)).toEqual([0, 2])
  // The slice keeps only the middle agent, which leaves nobody to offer.
  expect(offered(agents.slice(1, 2))).toEqual([])
})
