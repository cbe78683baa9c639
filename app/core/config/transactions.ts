/**
 * Gives the transaction charts their default dates, their choices and the number format of each
 * economic indicator. Two builders make the formats, one for percentages and one for index values,
 * so indicators of a kind differ only in precision, shortening and compared interval.
 */
type IntervalType = 'yearly' | 'quarterly' | 'monthly'

interface EconomicIndicatorFormat {
  chart: { precision: number; use_percentage: boolean; use_shortened: boolean; always_show_decimal: boolean }
  infobox: {
    precision: number
    use_percentage: boolean
    always_show_decimal: boolean
    /** The interval that the info box compares with, by the interval of the chart. */
    show_alt_chart_interval_type: Record<IntervalType, IntervalType>
  }
}

/**
 * The info box compares by month whatever the chart shows; the gross domestic product has its own
 * map, with quarters for yearly charts.
 */
const monthly: Record<IntervalType, IntervalType> = { yearly: 'monthly', quarterly: 'monthly', monthly: 'monthly' }

const percentage = (
  chartPrecision: number,
  infoboxPrecision: number,
  intervals: Record<IntervalType, IntervalType>,
): EconomicIndicatorFormat => ({
  chart: { precision: chartPrecision, use_percentage: true, use_shortened: false, always_show_decimal: false },
  infobox: {
    precision: infoboxPrecision,
    use_percentage: true,
    always_show_decimal: false,
    show_alt_chart_interval_type: intervals,
  },
})

const index = (infoboxPrecision: number, use_shortened = false): EconomicIndicatorFormat => ({
  chart: { precision: 0, use_percentage: false, use_shortened, always_show_decimal: true },
  infobox: {
    precision: infoboxPrecision,
    use_percentage: false,
    always_show_decimal: true,
    show_alt_chart_interval_type: monthly,
  },
})

/**
 * Read once at loading, so the default end stays put when the app runs into a new month. Day 0 of
 * the next month is the last of this one: a start on 15 February 2024 gives 29 February, and
 * December rolls over correctly to the 31st.
 */
const startedAt = new Date()

export const transactions = {
  DEFAULT_START_DATE: new Date(1997, 0, 1),
  /** The last day of the month in which the app was started. */
  DEFAULT_END_DATE: new Date(startedAt.getFullYear(), startedAt.getMonth() + 1, 0),
  PRICE_OPTIONS: { average: 'average', first_and_last_month: 'first_and_last_month' },
  COMPARISON_CATEGORIES: { period: 'period', economic_indicators: 'economic_indicators' },
  COMPARISON_PERIODS: { period: 'period', year: 'year', none: 'none' },
  ECONOMIC_INDICATORS: {
    hk_gdp: percentage(1, 1, { yearly: 'quarterly', quarterly: 'quarterly', monthly: 'monthly' }),
    hang_seng_index: index(2, true),
    hk_unemployment_rate: percentage(0, 1, monthly),
    hk_private_domestic_price_index: index(1),
    hk_private_domestic_rental_index: index(1),
    us_dollar_index: index(3),
  },
} as const
