/*
 * Turns the service's record into what the market screens show: points for the price and count
 * charts, ranking rows per region, totals with trends, and the scale of the price axis. Figures
 * first pass through `figure`, prices then go to the reader's unit of area and on to his currency.
 * The inner functions share the record, criteria and reading of one call and change none of them.
 * Earlier figures are left out where there is nothing to compare with: per interval by the dates,
 * for the totals by the duration.
 */
import { sortBy } from 'es-toolkit'

import { t } from '../../core/i18n'
import type { TransactionCriteria } from '../../core/records'
import { convertedPrice } from '../format/convertedPrice'
import { NumberFormat } from '../format/NumberFormat'
import { pricePerAreaUnit } from '../format/pricePerAreaUnit'
import type { Reading } from '../format/Reading'
import { intervalLabel } from './criteria/intervalLabel'
import { isAllTime } from './criteria/isAllTime'
import { indicatorOf, indicatorValueText } from './indicators'
import { rankingRow } from './rankingRow'
import type { IntervalRow, TransactionStatistics } from './TransactionStatistics'
import { trendOf } from './trendOf'

/**
 * Called without their object from here on, so they must not depend on `this`.
 */
const { getRelativeChange, number_to_currency_w_symbol, number_to_delimited } = NumberFormat

/** Before it nothing was registered. */
const FIRST_RECORDS = '1997-01-01'
/**
 * Matched against the English name, so the order is the same in each language. A name not listed
 * gets index -1 and sorts before the others.
 */
const REGION_ORDER = ['Hong Kong Island', 'Kowloon', 'New Territories East', 'New Territories West', 'Islands']

/** The service writes some figures as text; what is missing stays missing. */
const figure = (value: unknown): number | undefined => {
  // `Number` makes 0 of null and of an empty text, which would pass for a real figure; NaN keeps
  // them apart.
  const number = value == null || value === '' ? NaN : Number(value)
  return Number.isNaN(number) ? undefined : number
}

/**
 * Missing numbers are left undefined rather than 0, so that a chart can tell a gap from a value.
 */
export interface ChartPoint {
  x_label: string
  y?: number
  prev_y?: number
  y_trend_value?: number
  label_text: { current?: string; previous?: string; compare_value?: string }
  key_text: { current: string; previous?: string; compare?: string }
}
export interface PricePoint extends ChartPoint {
  /**
   * In the indicator's own measure, neither converted nor per unit of area.
   */
  compare_y?: number
}

export type MarketStatistics = ReturnType<typeof readStatistics>

export const priceHeading = ({ price_per_sqft_option }: TransactionCriteria, { unit }: Reading): string => {
  // With no option chosen, null falls to "none" and so to the default heading.
  const kind = { first_and_last_month: 'last', average: 'average', none: 'default' } as const
  return t(`transactions.${kind[price_per_sqft_option ?? 'none']}_price_per_area.${unit}`)
}

/** The service's record as the reader sees it: in his currency, per his unit of area, in his language. */
export function readStatistics(record: TransactionStatistics, criteria: TransactionCriteria, reading: Reading) {
  const { locale, unit } = reading
  const interval = record.chart_interval_type
  const indicator = indicatorOf(criteria)
  // With the whole period chosen, no interval gets an earlier one, whatever the service sends.
  const hasNoEarlier = isAllTime(criteria)

  const money = (amount: number) => convertedPrice(amount, record, reading)[0]
  // The amount doesn't matter here; only the currency that `convertedPrice` settles on is wanted,
  // even when the record has no figures.
  const currency = convertedPrice(0, record, reading)[1]
  // Still in the record's currency; callers pass the result through `money`.
  const perUnit = (price: unknown) => {
    const perSqft = figure(price)
    return perSqft === undefined ? undefined : pricePerAreaUnit(perSqft, unit)
  }
  const turnoverText = (turnover: unknown) => {
    const amount = figure(turnover)
    return amount === undefined
      ? '-'
      : NumberFormat.number_with_locale_and_symbol(money(amount), currency, locale, false, { precision: 2 })
  }

  // An interval without a date has no place in a chart.
  const rows = record.transaction_statistics_grouped_by_interval.flatMap((row) =>
    row.first_day_of_the_month ? { ...row, first_day_of_the_month: row.first_day_of_the_month } : [],
  )
  // An `IntervalRow` whose date is known to be present, which lets `labelOf` take it without a
  // check.
  type Row = (typeof rows)[number]

  const labelOf = (date: string) => intervalLabel(date, interval, locale)
  // The first ten characters are year, month and day, which sort as text just as they do as dates:
  // "1996-12-01" comes before "1997-01-01" and is refused.
  const isComparable = ({ prev_start_date }: IntervalRow) =>
    !hasNoEarlier && prev_start_date != null && prev_start_date.slice(0, 10) >= FIRST_RECORDS
  const keysOf = (row: Row) => ({
    current: labelOf(row.first_day_of_the_month),
    previous: row.prev_start_date ? labelOf(row.prev_start_date) : undefined,
  })

  function pricePoint(row: Row): PricePoint {
    // Cut only after both conversions: 1000 per square foot is about 10,763.9 per square metre and
    // becomes 10,763. Rounding earlier would shift the result.
    const whole = (price: unknown) => {
      const amount = perUnit(price)
      return amount === undefined ? undefined : Math.trunc(money(amount))
    }
    const y = whole(row.average_transaction_price)
    // The texts and the trend below build on this value, so an interval that can't be compared
    // loses all three at once.
    const prev_y = isComparable(row) ? whole(row.prev_period_average_transaction_price) : undefined
    const compare_y = figure(row.comparison_data_value)
    const compareDate = row.comparison_data_start_date
    // An indicator may come at other intervals than the prices; its setting then names the one for
    // the label, such as quarters beside yearly prices.
    const compareInterval = indicator && interval ? indicator.infobox.show_alt_chart_interval_type[interval] : interval
    return {
      x_label: labelOf(row.first_day_of_the_month),
      y,
      prev_y,
      compare_y,
      y_trend_value: getRelativeChange(prev_y, y),
      label_text: {
        current: y === undefined ? '-' : number_to_currency_w_symbol(y, currency),
        previous: prev_y ? number_to_currency_w_symbol(prev_y, currency) : '-',
        compare_value:
          indicator && compare_y !== undefined
            ? indicatorValueText(compare_y, indicator)
            : compareDate
              ? '-'
              : undefined,
      },
      key_text: {
        ...keysOf(row),
        compare: compareDate ? intervalLabel(compareDate, compareInterval, locale) : undefined,
      },
    }
  }

  // Counts need neither currency nor unit, so they go through `figure` alone.
  function countPoint(row: Row): ChartPoint {
    const y = figure(row.transaction_count)
    const prev_y = isComparable(row) ? figure(row.prev_transaction_count) : undefined
    return {
      x_label: labelOf(row.first_day_of_the_month),
      y,
      prev_y,
      y_trend_value: getRelativeChange(prev_y, y),
      label_text: { current: number_to_delimited(y)?.toString(), previous: number_to_delimited(prev_y)?.toString() },
      key_text: keysOf(row),
    }
  }

  // Rounds in the record's currency, before `money`, whereas `whole` cuts after it. Both prices of
  // the total's trend are treated alike.
  const rounded = (price: unknown) => {
    const amount = perUnit(price)
    return amount === undefined ? undefined : Math.round(amount)
  }
  // An average of 0 means no price: the total then has no text, and the trend gets no current
  // value.
  const price = rounded(record.period_transaction_price) || undefined
  // No cases told counts as none sold, so the trend can still show a fall to 0.
  const cases = figure(record.total_cases) ?? 0
  // Undefined takes away the trend of a total; each of the three goes through here.
  const earlier = (value: number | undefined) => (criteria.duration === 'all' ? undefined : value)
  // Without maxima the axis gets a price of 0 and no other limits.
  const maxima = record.transaction_statistics_for_chart ?? {}
  // Regions are numbered after sorting, so their `id` is the place in the list and not a lasting
  // key.
  return {
    currency,
    heading: priceHeading(criteria, reading),
    transactionPriceData: rows.map(pricePoint),
    transactionCountData: rows.map(countPoint),
    transactionCityRegionData: sortBy(record.transaction_statistics_by_city_region ?? [], [
      ({ name_en }) => REGION_ORDER.indexOf(name_en),
    ]).map((region, index) => rankingRow({ ...region, id: index }, record.currency_code, reading)),
    chartStatistics: {
      marketPrice: price && number_to_currency_w_symbol(money(price), currency, { precision: 2 }),
      caseCount: number_to_delimited(cases),
      turnover: turnoverText(record.total_turnover),
      priceTrend: trendOf(earlier(rounded(record.prev_period_transaction_price)), price),
      volumeTrend: trendOf(earlier(figure(record.prev_total_cases)), cases),
      turnoverTrend: trendOf(earlier(figure(record.prev_total_turnover)), figure(record.total_turnover)),
    },
    yAxis: {
      ...maxima,
      /** The top of the price scale, in what the points are in. */
      price: money(perUnit(maxima.transaction_price_overall_max) ?? 0),
    },
  }
}
