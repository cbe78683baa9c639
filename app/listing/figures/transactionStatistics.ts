/*
 * Fetches a place's sales statistics for twelve calendar months and turns them into the two
 * figures of the chart. Both text functions return undefined where there is nothing to tell, which
 * the chart shows as a dash.
 */
import { convertedPrice } from '../../common/format/convertedPrice'
import { NumberFormat } from '../../common/format/NumberFormat'
import { pricePerAreaUnit } from '../../common/format/pricePerAreaUnit'
import type { Reading } from '../../common/format/Reading'
import { TextHelpers } from '../../common/format/TextHelpers'
import {
  fetchTransactionStatistics,
  type TransactionPlace,
  type TransactionStatistics,
} from '../../common/market/TransactionStatistics'
import { t } from '../../core/i18n'
import { AppColors } from '../../core/style/AppColors'

/** Of the present month and the eleven before it. */
export function fetchLastYear(place: TransactionPlace): Promise<TransactionStatistics> {
  // One moment serves both ends of the period: on 31 December 2024 it runs from 1 January 2024
  // until now.
  const now = new Date()
  return fetchTransactionStatistics(place, {
    start_date: TextHelpers.subtract_months_from_date(now, 12, { return_beginning_of_month: true }),
    end_date: now,
  })
}

export function marketPriceText(statistics: TransactionStatistics, reading: Reading): string | undefined {
  const perSqft = statistics.period_transaction_price
  if (!perSqft) return undefined
  // The area unit is converted first, then the currency, and rounding comes last so that no error
  // is multiplied.
  const [amount, currency] = convertedPrice(pricePerAreaUnit(perSqft, reading.unit), statistics, reading)
  const price = Math.round(amount)
  // A price that rounds to 0 counts as none.
  return price
    ? `${NumberFormat.number_to_currency_w_symbol(price, currency)}/${t(`commons.${reading.unit}`)}`
    : undefined
}

/** Between the last two months; none where nothing was sold in one of them. */
export function priceChange({ transaction_statistics_grouped_by_interval: months }: TransactionStatistics) {
  // `Number` turns null into 0, which the next line rejects along with the undefined `last` of a
  // single month.
  const [previous, last] = months.slice(-2).map((month) => Number(month.average_transaction_price))
  if (!previous || !last) return undefined
  // Both prices are non-zero here, so there is a base to compare with: 10,000 to 9,000 is a fall
  // of 10%.
  const change = NumberFormat.getRelativeChange(previous, last)!
  return {
    text: NumberFormat.trendText(change),
    color: change >= 0 ? AppColors.RISING_GREEN : AppColors.FALLING_RED,
  }
}
