/*
 * Turns one unit into the lines and background of its table cell. Flat and area come first; then
 * the chosen order decides between the change from the sale before and the first sale's price and
 * year. Sales are expected newest first, as everything here goes by their position.
 */
import type { City, RealEstateUnit, UnitTransaction } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { areaText } from '../format/areaText'
import { convertedPrice } from '../format/convertedPrice'
import { NumberFormat } from '../format/NumberFormat'
import type { Reading } from '../format/Reading'
import { TextHelpers } from '../format/TextHelpers'
import { BOLD, fitted, type UnitCell } from './cellText'
import { priceOf } from './priceOf'

/** What the cells tell: how the latest price differs from the one before, or the first price on record. */
export type TransactionFilterType = 'latest_first' | 'earliest_first'

export interface CellSettings {
  transactionFilterType: TransactionFilterType
  /** First sales since then stand out. */
  timePeriodStartDate?: Date
  city: Pick<City, 'currency_code'>
}

/**
 * Takes the two newest sales. Both an unknown change and one of zero give no line; 5,500,000 after
 * 5,000,000 gives +10.0%.
 */
function changeLine([latest, before]: UnitTransaction[]) {
  const change = NumberFormat.getRelativeChange(priceOf(before), priceOf(latest))
  if (!change) return []
  const text = NumberFormat.compareText(change)
  const color = change > 0 ? AppColors.RISING_GREEN : AppColors.FALLING_RED
  return [{ text, style: fitted(text, { fontWeight: '600', color }) }]
}

/**
 * Either line may be missing: a sale without a readable price leaves the year alone, and one
 * without a date leaves the price alone.
 */
function priceLines(sale: UnitTransaction, city: CellSettings['city'], reading: Reading) {
  const price = priceOf(sale)
  const date = TextHelpers.standard_date_format(sale.registered_at, 'en', 'year')
  const year = date ? [{ text: date }] : []
  if (price === undefined) return year
  const text = NumberFormat.number_with_locale_and_symbol(...convertedPrice(price, city, reading), reading.locale)
  return [{ text, style: fitted(text, BOLD) }, ...year]
}

export function unitCell(
  unit: RealEstateUnit,
  { transactionFilterType, timePeriodStartDate, city }: CellSettings,
  reading: Reading,
): UnitCell {
  const sales = unit.real_estate_transactions ?? []
  // The oldest sale stands last. It stays undefined in the other order, which also keeps those
  // cells from being highlighted.
  const first = transactionFilterType === 'earliest_first' ? sales.at(-1) : undefined
  // A sale at the very start counts as inside. Without a start date, as for all time, nothing
  // stands out.
  const isInPeriod = first?.registered_at && timePeriodStartDate && new Date(first.registered_at) >= timePeriodStartDate
  const area = areaText(unit.net_area_size, reading) ?? '-'
  return {
    color: isInPeriod ? '#EBF2FC' : '#F7F7F7',
    lines: [
      ...(unit.flat ? [{ text: unit.flat, style: fitted(unit.flat, BOLD) }] : []),
      { text: area, style: fitted(area) },
      ...(transactionFilterType === 'latest_first' ? changeLine(sales) : []),
      ...(first ? priceLines(first, city, reading) : []),
    ],
  }
}
