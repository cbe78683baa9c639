/*
 * Checks the pure parts of the unit table: how units are laid out and found, what a cell and a
 * sales history tell, how a home is named and which block comes first. Most cases start from one
 * flat built by `unitWith` and change a single thing about it. Texts depend on the global
 * language, so tests that compare them set it first.
 */
import { expect, it } from 'vitest'

import { setI18nConfig } from '../../core/i18n'
import type { Building, RealEstateUnit } from '../../core/records'
import type { Reading } from '../format/Reading'
import { layOutUnits, placeOf } from './layOutUnits'
import { startOf } from './timePeriods'
import { unitCell } from './unitCell'
import { unitHistory, unitName } from './unitHistory'
import { firstBlockOf } from './useHistoricalTransactions'

const inEnglish: Reading = { locale: 'en', currency: 'HKD', unit: 'sqft' }
const hongKong = { currency_code: 'HKD' }

/**
 * Prices are given newest first, each sold a year before the last: the first in June 2024, the
 * second in June 2023. No gross area is set.
 */
const unitWith = (...prices: (number | string)[]): RealEstateUnit => ({
  id: 1,
  building_name: 'Tower 1',
  floor: 12,
  flat: 'A',
  net_area_size: 450,
  real_estate_transactions: prices.map((price, index) => ({
    price,
    registered_at: `${2024 - index}-06-15T04:00:00.000Z`,
  })),
})

const undated: RealEstateUnit = { ...unitWith(), real_estate_transactions: [{ price: 9e6, registered_at: null }] }

it('lays floors out from the top down, and keeps flats in their columns', () => {
  const places = [
    ['G', '10'],
    [3, '2'],
    ['12A', 'B'],
    [0, '1A'],
    [12, '1'],
    [1, 'A'],
    [1, '2'],
    [1, '2'],
  ] as const
  // Each id is the place's index in the list above, so the expectations can be traced back to it.
  const { flats, floors } = layOutUnits(places.map(([floor, flat], id) => ({ id, floor, flat })))
  expect(flats).toEqual(['1', '1A', '2', '10', 'A', 'B'])
  // 12A and 12 both count as 12, and G and 0 both count as having no number; such ties keep the
  // order in which they came in.
  expect(floors.map(({ label }) => label)).toEqual(['12A/F', '12/F', '3/F', '1/F', 'G/F', '0/F'])
  // Units 6 and 7 share a floor and a flat; the first one keeps the place.
  expect(floors[3]!.units.map((unit) => unit?.id)).toEqual([undefined, undefined, 6, undefined, 5, undefined])
  expect([6, undefined, null, 99].map((id) => placeOf(id, floors))).toEqual([
    { row: 3, column: 2 },
    undefined,
    undefined,
    undefined,
  ])
})

it('gives homes without a flat or a floor a place of their own', () => {
  const places = [
    [20, null],
    [12, 'A'],
    [12, ''],
    [12, null],
    [null, 'House 1'],
    ['', null],
  ] as const
  const { flats, floors } = layOutUnits(places.map(([floor, flat], id) => ({ id, floor, flat })))
  // Floor 12 has two homes without a flat's name, so each floor gets two unnamed columns ahead of
  // the named ones.
  expect(flats).toEqual(['', '', 'A', 'House 1'])
  // A null floor and an empty one fall into the same last row, which has no label.
  expect(floors.map(({ label, units }) => [label, ...units.map((unit) => unit?.id)])).toEqual([
    ['20/F', 0, undefined, undefined, undefined],
    ['12/F', 2, 3, 1, undefined],
    ['', 5, undefined, undefined, 4],
  ])
})

// Equal prices give no line for the change, and a price after zero gives an infinite one. The
// third price of 1 is there to show that only the two newest sales count.
it.each([
  ['latest_first', { ...unitWith(), flat: null }, ['450 ft²']],
  ['latest_first', unitWith(), ['A', '450 ft²']],
  ['latest_first', unitWith(5e6), ['A', '450 ft²']],
  ['latest_first', unitWith(5e6, 5e6), ['A', '450 ft²']],
  ['latest_first', unitWith('5500000.0', '5000000.0', 1), ['A', '450 ft²', '+10.0%']],
  ['latest_first', unitWith(5e6, 0), ['A', '450 ft²', '+∞%']],
  ['earliest_first', unitWith(), ['A', '450 ft²']],
  ['earliest_first', unitWith(9e6, 5.25e6), ['A', '450 ft²', 'HK$5.25M', '2023']],
  ['earliest_first', undated, ['A', '450 ft²', 'HK$9M']],
] as const)('tells in %s order how a flat’s price changed or began', (transactionFilterType, unit, texts) => {
  setI18nConfig('en')
  const { lines } = unitCell(unit, { transactionFilterType, city: hongKong }, inEnglish)
  expect(lines.map(({ text }) => text)).toEqual(texts)
})

it('marks flats first sold in the chosen period, and none by their latest sale', () => {
  // The period begins around 1 June 2024, so a sale on 15 June 2024 lies inside it and one in June
  // 2023 doesn't.
  const timePeriodStartDate = startOf('last_month', new Date('2024-07-01T00:00:00Z'))
  const colorOf = (transactionFilterType: 'latest_first' | 'earliest_first', unit: RealEstateUnit) =>
    unitCell(unit, { transactionFilterType, timePeriodStartDate, city: hongKong }, inEnglish).color
  const plain = colorOf('latest_first', unitWith(5e6))
  expect(colorOf('earliest_first', unitWith(5e6))).not.toBe(plain)
  // The latest sale is inside the period, but the first one, a year earlier, isn't.
  expect(colorOf('earliest_first', unitWith(5e6, 4e6))).toBe(plain)
})

it('tells a flat’s sales with their changes, and its price per area from the oldest on', () => {
  setI18nConfig('en')
  // Over 450 square feet these come to 20,000, 20,000 and 10,000. The part after the bar is empty
  // because the gross area is missing. Unlike a cell, the history does write out a change of zero.
  const { rows, trend } = unitHistory(unitWith(9e6, 9e6, 4.5e6), hongKong, inEnglish)
  expect(rows.map(({ price, pricePerArea, change }) => [price, pricePerArea, change.text])).toEqual([
    ['HK$9M', 'HK$20,000 | ', '+0.0%'],
    ['HK$9M', 'HK$20,000 | ', '+100.0%'],
    ['HK$4.5M', 'HK$10,000 | ', '-'],
  ])
  expect(trend).toEqual([10_000, 20_000, 20_000])
  // Without a net area the sale still has its place in the trend, as zero.
  expect(unitHistory({ ...unitWith(9e6), net_area_size: null }, hongKong, inEnglish).trend).toEqual([0])
})

it.each([
  [{}, 'Unit A, 12/F,\nTower 1', 'Tower 1 12 樓 A 室'],
  [{ flat: null }, '12/F,\nTower 1', 'Tower 1 12 樓'],
  [{ floor: null }, 'Unit A,\nTower 1', 'Tower 1 A 室'],
  [{ floor: '', flat: '' }, 'Tower 1', 'Tower 1'],
])('names a home with %o', (members, english, chinese) => {
  const unit = { ...unitWith(), ...members }
  setI18nConfig('en')
  expect(unitName(unit, inEnglish)).toBe(english)
  // The words come from the global language and their order from the reading's locale, so both
  // have to be switched.
  setI18nConfig('zh-HK')
  expect(unitName(unit, { ...inEnglish, locale: 'zh-HK' })).toBe(chinese)
})

it('starts with a phase’s first block, whatever phases lack blocks', () => {
  const bare = { id: 1, name: 'Phase 1' }
  const full = { id: 2, name: 'Phase 2', block_level_children_buildings: [{ id: 3, name: 'Tower 1' }] }
  // Gives the ids of the phase and block chosen first; 9 means that the estate stands in for one
  // it lacks.
  const start = (...phases: Building[]) => {
    const estate = { id: 9, name: 'Estate', housing_estate_phase_level_children_buildings: phases }
    const { phase, block } = firstBlockOf(estate)
    return [phase.id, block.id]
  }
  expect(start(bare, full)).toEqual([2, 3])
  // The phase is kept though it has no blocks, and only the block falls back to the estate.
  expect(start(bare)).toEqual([1, 9])
  expect(start()).toEqual([9, 9])
})
