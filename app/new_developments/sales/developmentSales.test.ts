/*
 * Checks the sales helpers on plain records, without rendering or requests: the order of a list,
 * the texts of one sale, and the parameters that open a sold flat's page. The sales start from one
 * minimal record and add just the fields under test, so missing values are exercised along the
 * way.
 */
import { expect, test } from 'vitest'

import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import type { DevelopmentUnit, LayoutPlan, TransactionRecord } from '../../core/records'
import { newestSales, pageOfSale, saleTexts } from './developmentSales'

const sale = (more: Partial<TransactionRecord>): TransactionRecord => ({
  id: 1,
  building: { id: 7, name: 'Pearl Tower' },
  ...more,
})

test('lists the newest sale first, on one day the dearest, and undated ones last', () => {
  // Sale 5 costs 1 and still leads, because the date decides before the price. Sales 2 to 4 share
  // a day, so there 10e6 comes before '9000000.0', which is read as 9000000, and the unpriced sale
  // follows. Sale 1 has a price but no date.
  const sales = [
    sale({ id: 1, price: 5e6 }),
    sale({ id: 2, registered_at: '2026-03-01' }),
    sale({ id: 3, registered_at: '2026-03-01', price: '9000000.0' }),
    sale({ id: 4, registered_at: '2026-03-01', price: 10e6 }),
    sale({ id: 5, registered_at: '2026-04-01', price: 1 }),
  ]
  expect(newestSales(sales).map(({ id }) => id)).toEqual([5, 4, 3, 2, 1])
})

test('prices a sale by the reader’s area unit, and says where something isn’t known', () => {
  const texts = (unit: 'sqm' | 'ping') =>
    saleTexts(sale({ price_per_net_area_unit: 10_000 }), { locale: 'en', currency: 'HKD', unit })
  // The record's figure is per square foot. A square metre has about 10.7639 of them, so 10,000
  // becomes 107,639; a ping has about 35.583, hence 355,831.
  expect(texts('sqm').pricePerArea).toBe('@HK$107,639')
  expect(texts('ping').pricePerArea).toBe('@HK$355,831')
  expect(texts('sqm')).toMatchObject({ price: '', area: '-', floor: 'Floor: -', flat: 'Unit: -', date: '' })
})

test('opens the sold flat with its price in the reader’s currency and each of its plans once', () => {
  const layout = (id: number, more: Partial<LayoutPlan> = {}): LayoutPlan => ({
    id,
    layout_identifier: `L${id}`,
    ...more,
  })
  // Plan 10 stands in both lists but may appear once, and 99 is not among the flat's plans. The
  // names run against the list order to show the sorting.
  const plans = {
    real_estate_floor_plans: [
      layout(30, { name: 'C' }),
      layout(10, { unit_records: [501] }),
      layout(20, { name: 'B' }),
    ],
    building_floor_plans: [{ id: 10 }, { id: 41, name: '2/F' }, { id: 40, name: '1/F' }, { id: 99 }],
  }
  const unit = { id: 501, floor: '2', flat: 'A', floor_plans: [10, 20, 30, 40, 41] } as DevelopmentUnit
  const sold = sale({ real_estate_unit_record_id: 501, price: '4000000', price_currency_identifier: 'TWD' })
  const reading = { locale: 'en', currency: 'HKD', unit: 'sqft' } as const

  const page = pageOfSale(sold, plans, [unit], reading)
  expect(page).toMatchObject({ layout_identifier: 'L10', item: { floor: '2', is_transaction: true } })
  expect(page?.item.sold_price).toBeCloseTo(CurrencyConverter.convert(4e6, 'HKD', 'TWD')!)
  expect(page?.unitLevelFloorPlans.map(({ id, identifier }) => `${identifier} ${id}`)).toEqual([
    'unit 10',
    'unit 20',
    'unit 30',
    'building 40',
    'building 41',
  ])
  // Without a rate the price is null, not the unconverted amount.
  const withoutRate = pageOfSale({ ...sold, price_currency_identifier: 'BRL' }, plans, [unit], reading)
  expect(withoutRate?.item.sold_price).toBeNull()
  // Flat 7 is neither in the units nor in a layout, so the sale's own labels have to name it.
  const unknown = sale({ ...sold, real_estate_unit_record_id: 7, floor_label: '9', flat_label: 'B' })
  expect(pageOfSale(unknown, plans, [unit], reading)).toMatchObject({
    layout_identifier: undefined,
    item: { building_name: 'Pearl Tower', floor: '9', flat: 'B', sale_status: 'sold' },
    unitLevelFloorPlans: [],
  })
  expect(pageOfSale(sale({}), plans, [unit], reading)).toBeNull()
})
