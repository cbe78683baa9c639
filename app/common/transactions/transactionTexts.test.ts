/*
 * Compares the texts of a sale with literal strings: for a complete record, for one with hardly
 * anything known, and for other units and currencies. The cases share one record and one reading
 * and vary only what they are about.
 */
import { expect, test } from 'vitest'

import { CurrencyConverter } from '../format/CurrencyConverter'
import { transactionTexts } from './transactionTexts'

const transaction = {
  id: 1,
  building: { id: 7, name: 'Pearl Tower', neighbourhood: { id: 2, name: 'Lai Chi Kok' } },
  price: '15000000.0',
  price_per_net_area_unit: 10_000,
  net_area_size: 1500,
  floor_label: '12',
  flat_label: 'B',
  registered_at: '2024-03-05T10:00:00',
}
const inHongKong = { locale: 'en', currency: 'HKD', unit: 'sqft' } as const

test('says what was paid for a flat, and when', () => {
  expect(transactionTexts(transaction, inHongKong)).toEqual({
    building: 'Pearl Tower',
    neighbourhood: 'Lai Chi Kok',
    area: 'Net 1500 ft²',
    floor: 'Floor: 12',
    flat: 'Flat: B',
    date: '2024-03-05',
    price: 'HK$15M',
    pricePerArea: '@ HK$10,000',
  })
})

test('leaves out what is not known', () => {
  const { id, building } = transaction
  // Zero, an empty string, null and a missing key all count as unknown. The price and the date are
  // absent here and come out as '' rather than undefined.
  const unknown = { id, building, net_area_size: 0, price_per_net_area_unit: 0, floor_label: '', flat_label: null }
  expect(transactionTexts(unknown, inHongKong)).toMatchObject({
    area: undefined,
    floor: undefined,
    flat: undefined,
    date: '',
    price: '',
    pricePerArea: undefined,
  })
})

test('converts from the currency of the sale, and per unit of the reader’s own', () => {
  const inMetres = { ...inHongKong, unit: 'sqm' } as const
  // 1500 ft² are about 139.35 m², shown as 139. A square metre holds about 10.7639 ft², so 10,000
  // per ft² becomes 107,639.
  expect(transactionTexts(transaction, inMetres)).toMatchObject({ area: 'Net 139 m²', pricePerArea: '@ HK$107,639' })

  const inTaiwan = { ...transaction, price_currency_identifier: 'TWD' }
  // The target currency comes before the source. 10,000 TWD are worth less than 5,000 HKD, so the
  // next check would notice swapped arguments.
  const perSqft = Math.round(CurrencyConverter.convert(10_000, 'HKD', 'TWD')!)
  expect(perSqft).toBeLessThan(5000)
  expect(transactionTexts(inTaiwan, inHongKong).pricePerArea).toBe(`@ HK$${perSqft.toLocaleString('en')}`)
})
