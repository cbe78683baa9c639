/*
 * Checks the search bounds, the choice of other listings and the transaction figures. Most cases
 * call pure functions; the last one goes through the fake web service to see the request that is
 * sent.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import type { Listing } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { fakeService } from '../../core/web/fakeService.fixture'
import { inNeighbourhood, othersThan } from './otherListingsSearch'
import { fetchLastYear, marketPriceText, priceChange } from './transactionStatistics'

const service = fakeService()
// The last test sets a fake clock and answers, which would otherwise carry over into tests added
// after it.
afterEach(() => {
  service.reset()
  vi.useRealTimers()
})

/**
 * Net and gross area differ so that the bounds reveal which one was used.
 */
const listing = { id: 1, is_rental: false, price: 100, net_area: 500, gross_area: 1000 } as Listing

// Bounds are lowest and highest price, then lowest and highest size, at 80% and 120%: net 500
// gives 400 to 600, gross 1000 gives 800 to 1200. A negotiable price gives no price bounds, but
// the size still counts.
test.each([
  ['a home by its net area', {}, [80, 120, 400, 600]],
  ['business premises by their gross area', { is_commercial_listing: true }, [80, 120, 800, 1200]],
  ['a negotiable price', { price: AppConfig.listings.NEGOTIABLE_PRICE_VALUE }, [null, null, 400, 600]],
  ['an unknown area', { net_area: null }, [80, 120, null, null]],
])('looks nearby for what is like %s', (_, changes, bounds) => {
  const search = inNeighbourhood({ ...listing, ...changes }, { id: 5 } as never, true)
  expect([search.price_min, search.price_max, search.gross_min, search.gross_max]).toEqual(bounds)
})

// With 4, 1, 3, 2 the listing's own 1 drops out and three remain; with 5, 4, 3, 2 there is no 1,
// so the cut to three removes the 2.
test('shows three listings other than the present one', () => {
  const items = (...ids: number[]) => ids.map((id) => ({ id, listing: { ...listing, id } }))
  const shown = (...ids: number[]) => othersThan(listing, items(...ids)).map(({ id }) => id)
  expect([shown(4, 1, 3, 2), shown(5, 4, 3, 2), shown(1)]).toEqual([[4, 3, 2], [5, 4, 3], []])
})

/**
 * Each month may bear the same date, as `priceChange` goes by position alone.
 */
const months = (...prices: (number | null)[]) => ({
  transaction_statistics_grouped_by_interval: prices.map((average_transaction_price) => ({
    first_day_of_the_month: '2024-01-01',
    average_transaction_price,
  })),
})

// The fall ignores the 5 and compares 10,000 with 9,000. No change counts as rising, and null,
// like a missing second month, gives no result.
test.each([
  ['a fall', months(5, 10_000, 9_000), { text: '-10.0%', color: AppColors.FALLING_RED }],
  ['no change', months(10_000, 10_000), { text: '+0.0%', color: AppColors.RISING_GREEN }],
  ['a month without a sale', months(9_000, 10_000, null), undefined],
  ['a single month', months(10_000), undefined],
])('compares the last two months: %s', (_, statistics, change) => {
  expect(priceChange(statistics)).toEqual(change)
})

test('tells the market price in the reader’s unit', () => {
  const reading = { locale: 'en', currency: 'HKD', unit: 'sqm' } as const
  const statistics = { ...months(), currency_code: 'HKD' }
  // A square metre is about 10.7639 square feet, so 10,000 a square foot becomes 107,639; the
  // currency is the same on both sides.
  expect(marketPriceText({ ...statistics, period_transaction_price: 10_000 }, reading)).toBe('HK$107,639/m²')
  expect(marketPriceText({ ...statistics, period_transaction_price: 0 }, reading)).toBeUndefined()
})

test('asks for the present month and the eleven before it', async () => {
  // Only `Date` is faked, so real timers keep running for the request.
  vi.useFakeTimers({ now: new Date(2024, 11, 31, 15), toFake: ['Date'] })
  service.answer('/real_estate/transaction/statistics', { data: months(1) })
  await fetchLastYear({ building: { id: 7 }, neighbourhood: { id: 3 } })
  const dates = `start_date=${new Date(2024, 0, 1).toISOString()}&end_date=${new Date().toISOString()}`
  // Given both places, the request names the building alone.
  expect(service.paths()).toEqual([`/real_estate/transaction/statistics?${dates}&building_id=7`])

  service.answer('/real_estate/transaction/statistics', { data: {} })
  await expect(fetchLastYear({})).rejects.toThrow()
})
