import type { Id } from '../../core/records'
import { convertedPrice } from '../format/convertedPrice'
import { NumberFormat } from '../format/NumberFormat'
import { pricePerAreaUnit } from '../format/pricePerAreaUnit'
import type { Reading } from '../format/Reading'
import { trendOf } from './trendOf'

type Figure = number | null | undefined

/** The sales of a region or an estate; the price is per square foot. */
export interface RankingItem {
  id: Id
  name: string
  current_transaction_price?: Figure
  previous_transaction_price?: Figure
  current_total_count?: Figure
  previous_total_count?: Figure
  current_turnover?: Figure
  previous_turnover?: Figure
}

/** A region's or an estate's figures in the words of the reader. */
export function rankingRow(item: RankingItem, currency_code: string | undefined, reading: Reading) {
  const money = (amount: number) => {
    const [converted, currency] = convertedPrice(amount, { currency_code }, reading)
    return [Math.round(converted), currency] as const
  }
  // A price of nothing is none, while no sale is a number of sales.
  const [price, previousPrice] = [item.current_transaction_price || null, item.previous_transaction_price || null]
  const { current_total_count: count, current_turnover: turnover } = item
  return {
    id: item.id,
    name: item.name,
    current_transaction_price: price
      ? NumberFormat.number_to_currency_w_symbol(...money(pricePerAreaUnit(price, reading.unit)))
      : '-',
    current_total_count: typeof count === 'number' ? String(NumberFormat.number_to_delimited(count)) : '-',
    current_turnover:
      typeof turnover === 'number'
        ? NumberFormat.number_with_locale_and_symbol(...money(turnover), reading.locale, false, { precision: 2 })
        : '-',
    transaction_price_trend: trendOf(previousPrice, price),
    count_trend: trendOf(item.previous_total_count, count),
    turnover_trend: trendOf(item.previous_turnover, turnover),
  }
}

export type RankingRow = ReturnType<typeof rankingRow>
