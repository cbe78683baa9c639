/*
 * Checks the texts of one ranking row: prices, counts, turnover and trends.
 */
import { expect, it } from 'vitest'

import { rankingRow } from './rankingRow'

const reading = { locale: 'en', currency: 'HKD', unit: 'sqm' } as const
/**
 * Only the figures under test are given; the others are left undefined.
 */
const row = (figures: object) => rankingRow({ id: 1, name: 'Kowloon', ...figures }, 'HKD', reading)

it('writes prices in the unit of the reader, and what is missing as a dash', () => {
  expect(
    row({ current_transaction_price: 10_000, current_total_count: 1234, current_turnover: 4_500_000 }),
  ).toMatchObject({
    current_transaction_price: 'HK$107,639',
    current_total_count: '1,234',
    current_turnover: 'HK$4.5M',
    transaction_price_trend: { text: '' },
  })
  // The price of 0 turns into null before the trend is taken, so it doesn't read as a fall from 9
  // to nothing.
  expect(row({ current_transaction_price: 0, previous_transaction_price: 9 })).toMatchObject({
    current_transaction_price: '-',
    current_total_count: '-',
    current_turnover: '-',
    transaction_price_trend: { text: '' },
  })
})

// A count of 0 is a real figure, so it keeps its trend, unlike a price of 0.
it.each([
  [0, 5, '+∞%'],
  [4, 0, '-100.0%'],
  [0, 0, '+0.0%'],
])('tells the change from %i to %i sales', (previous_total_count, current_total_count, text) => {
  expect(row({ previous_total_count, current_total_count }).count_trend.text).toBe(text)
})
