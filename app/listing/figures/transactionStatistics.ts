import { NumberFormat } from '../../common/format/NumberFormat'
import { pricePerAreaUnit } from '../../common/format/pricePerAreaUnit'
import { TextHelpers } from '../../common/format/TextHelpers'
import { convertedPrice, type Reading } from '../../common/listings/card/cardTexts'
import { t } from '../../core/i18n'
import { requireList } from '../../core/models/requireMember'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import type { Reply } from '../../core/web/Reply'
import { serviceAddress } from '../../core/web/serviceAddress'

/** Prices are per square foot. */
export interface TransactionStatistics {
  /** The oldest month first. */
  transaction_statistics_grouped_by_interval: { average_transaction_price?: number | string | null }[]
  period_transaction_price?: number | null
  currency_code?: string
}

/** The building counts where both are given. */
export interface TransactionPlace {
  building?: { id: Id }
  neighbourhood?: { id: Id }
}

/** Of the present month and the eleven before it. */
export async function fetchTransactionStatistics({ building, neighbourhood }: TransactionPlace) {
  const now = new Date()
  const reply: Reply<TransactionStatistics> = await ajax_with_promise({
    url: serviceAddress(['real_estate', 'transaction', 'statistics'], {
      start_date: TextHelpers.subtract_months_from_date(now, 12, { return_beginning_of_month: true }),
      end_date: now,
      ...(building ? { building_id: building.id } : { neighbourhood_id: neighbourhood?.id }),
    }),
  })
  requireList(reply?.data?.transaction_statistics_grouped_by_interval, 'fetchTransactionStatistics error', {
    data: reply,
  })
  return reply!.data!
}

export function marketPriceText(statistics: TransactionStatistics, reading: Reading): string | undefined {
  const perSqft = statistics.period_transaction_price
  if (!perSqft) return undefined
  const [amount, currency] = convertedPrice(pricePerAreaUnit(perSqft, reading.unit), statistics, reading)
  const price = Math.round(amount)
  return price
    ? `${NumberFormat.number_to_currency_w_symbol(price, currency)}/${t(`commons.${reading.unit}`)}`
    : undefined
}

/** Between the last two months; none where nothing was sold in one of them. */
export function priceChange({ transaction_statistics_grouped_by_interval: months }: TransactionStatistics) {
  const [previous, last] = months.slice(-2).map((month) => Number(month.average_transaction_price))
  if (!previous || !last) return undefined
  const change = NumberFormat.getRelativeChange(previous, last)!
  return {
    text: NumberFormat.trendText(change),
    color: change >= 0 ? AppColors.RISING_GREEN : AppColors.FALLING_RED,
  }
}
