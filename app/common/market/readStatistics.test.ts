/*
 * Checks how a reply of the service turns into chart points, ranking rows and totals. One small
 * record, `record` with its single interval `row`, serves as the base, and each test changes just
 * the fields it is about. The helpers `read` and `pointOf` merge these changes in before calling
 * `readStatistics`. The last two tests turn to the criteria themselves: the text of the compared
 * months and the comparison that goes with a price option.
 */
import { expect, test } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import type { TransactionCriteria } from '../../core/records'
import { CurrencyConverter } from '../format/CurrencyConverter'
import { comparedPeriodText } from './criteria/comparedPeriodText'
import { withPriceOption } from './criteria/withPriceOption'
import { readStatistics } from './readStatistics'
import type { IntervalRow, TransactionStatistics } from './TransactionStatistics'

const { DEFAULT_START_DATE, DEFAULT_END_DATE } = AppConfig.transactions
const reading = { locale: 'en', currency: 'HKD', unit: 'sqft' } as const
/**
 * Six months with a comparison of periods, so that earlier figures count unless a test rules them
 * out.
 */
const criteria: TransactionCriteria = {
  start_date: new Date(2024, 2, 1),
  end_date: new Date(2024, 7, 31),
  duration: 'custom',
  comparison: { category: 'period', identifier: 'period' },
  price_per_sqft_option: null,
}
/**
 * No sale in the interval but 5 before it; the earlier date lies after the first records, so its
 * figures may be compared.
 */
const row: IntervalRow = {
  first_day_of_the_month: '2024-03-01',
  average_transaction_price: 1000,
  transaction_count: 0,
  prev_start_date: '2023-09-01T00:00:00.000Z',
  prev_period_average_transaction_price: 800,
  prev_transaction_count: 5,
}
const record: TransactionStatistics = {
  currency_code: 'HKD',
  chart_interval_type: 'monthly',
  transaction_statistics_grouped_by_interval: [row],
}
const read = (changed: Partial<TransactionStatistics>, chosen = criteria, as = {}) =>
  readStatistics({ ...record, ...changed }, chosen, { ...reading, ...as })
/**
 * For tests about one interval: changes the base row and hands back its price point.
 */
const pointOf = (changed: Partial<IntervalRow>, chosen = criteria, as = {}) =>
  read({ transaction_statistics_grouped_by_interval: [{ ...row, ...changed }] }, chosen, as).transactionPriceData[0]!

test('writes prices per unit, cut in the chart and rounded in the table', () => {
  // Listed in another order than expected below. "Harbour" isn't among the known regions and
  // therefore comes first.
  const regions = [
    { name: 'Islands', name_en: 'Islands', current_transaction_price: 0, previous_transaction_price: 900 },
    { name: 'Kowloon', name_en: 'Kowloon', current_transaction_price: 1000, previous_transaction_price: 800 },
    { name: 'Harbour', name_en: 'Harbour', current_total_count: 500, previous_total_count: 0 },
  ]
  const statistics = read({ transaction_statistics_by_city_region: regions }, criteria, { unit: 'sqm' })
  // 1000 per square foot is about 10,763.9 per square metre: the chart cuts it to 10,763, the
  // table below rounds it to 10,764.
  expect(statistics.transactionPriceData[0]).toMatchObject({ y: 10_763, x_label: 'Mar 2024' })
  expect(statistics.transactionCityRegionData).toMatchObject([
    { name: 'Harbour', current_total_count: '500', count_trend: { text: '+∞%' } },
    { name: 'Kowloon', current_transaction_price: 'HK$10,764', transaction_price_trend: { text: '+25.0%' } },
    { name: 'Islands', current_transaction_price: '-', transaction_price_trend: { text: '' } },
  ])
})

test('leaves out an interval without a date', () => {
  // Both series are built from the same filtered rows, so points and counts stay in step.
  const rows = [{ ...row, first_day_of_the_month: null }, row]
  const { transactionPriceData, transactionCountData } = read({ transaction_statistics_grouped_by_interval: rows })
  expect([transactionPriceData.length, transactionCountData.length]).toEqual([1, 1])
})

test('keeps points and scale in one currency, the reply’s converted', () => {
  const maxima = { transaction_price_overall_max: 1000 }
  // The reply is in TWD while the reader wants HKD, so both the point and the top of the scale
  // have to be converted.
  const inTaiwan = { currency_code: 'TWD', transaction_statistics_for_chart: maxima }
  const { transactionPriceData, yAxis } = read(inTaiwan)
  expect(yAxis.price).toBeCloseTo(CurrencyConverter.convert(1000, 'HKD', 'TWD')!)
  // Point and maximum both start from 1000; they differ only in that the point loses its decimals.
  expect(transactionPriceData[0]!.y).toBe(Math.trunc(yAxis.price))
})

// Only the first case keeps the 800. The last one has the dates of the whole period while its
// duration is still "custom": for intervals the dates decide, not the duration.
test.each([
  ['of another year', {}, {}, 800],
  ['without a date', { prev_start_date: null }, {}, undefined],
  ['before the first records', { prev_start_date: '1996-12-01' }, {}, undefined],
  ['without a price', { prev_period_average_transaction_price: null }, {}, undefined],
  ['of all time', {}, { start_date: DEFAULT_START_DATE, end_date: DEFAULT_END_DATE }, undefined],
])('compares with an interval %s as it can', (_, changed, period, prev_y) => {
  expect(pointOf(changed, { ...criteria, ...period }).prev_y).toBe(prev_y)
})

test('tells an indicator’s value of zero from none, and the period it is of', () => {
  const withGdp = { ...criteria, comparison: { category: 'economic_indicators', identifier: 'hk_gdp' } as const }
  // The intervals are yearly, but the indicator's own setting picks another interval for its
  // label, so October 2023 reads as a quarter.
  const gdp = (comparison_data_value: number | null) =>
    read(
      {
        chart_interval_type: 'yearly',
        transaction_statistics_grouped_by_interval: [
          { ...row, comparison_data_start_date: '2023-10-01', comparison_data_value },
        ],
      },
      withGdp,
    ).transactionPriceData[0]!
  expect(gdp(2.94)).toMatchObject({ label_text: { compare_value: '2.9%' }, key_text: { compare: 'Q4 2023' } })
  expect(gdp(0)).toMatchObject({ compare_y: 0, label_text: { compare_value: '0%' } })
  // The date is there without a value, hence a dash; without a date there would be no text at all.
  expect(gdp(null)).toMatchObject({ compare_y: undefined, label_text: { compare_value: '-' } })
})

test('has totals without trends for all time, and a count of 0 where none is told', () => {
  // 12,340 against 10,000 gives +23.4%. `total_cases` is left out and counts as 0, so 5 earlier
  // cases give -100%.
  const totals = { period_transaction_price: 12_340, prev_period_transaction_price: 10_000, prev_total_cases: 5 }
  expect(read(totals).chartStatistics).toMatchObject({
    marketPrice: 'HK$12,340',
    caseCount: '0',
    turnover: '-',
    priceTrend: { text: '+23.4%' },
    volumeTrend: { text: '-100.0%' },
  })
  // Here the duration alone drops the earlier totals; the dates are still those of six months.
  const { priceTrend, volumeTrend } = read(totals, { ...criteria, duration: 'all' }).chartStatistics
  expect([priceTrend.text, volumeTrend.text]).toEqual(['', ''])
})

test('names the months that are compared', () => {
  // The six months from March are set against the six right before them, and below against the
  // same months a year earlier.
  expect(comparedPeriodText(criteria, 'period')).toBe('03/2024 - 08/2024 vs 09/2023 - 02/2024')
  expect(comparedPeriodText(criteria, 'year')).toBe('03/2024 - 08/2024 vs 03/2023 - 08/2023')
  // A duration in months is named by its length, whatever the dates say.
  expect(comparedPeriodText({ ...criteria, duration: 12 }, 'period')).toBe('1Y vs 1Y')
})

test('compares an average with the period before, where there is one', () => {
  expect(withPriceOption(criteria, 'first_and_last_month').comparison).toBeNull()
  // The average brings its comparison along even where none was chosen before.
  expect(withPriceOption({ ...criteria, comparison: null }, 'average').comparison).toEqual(criteria.comparison)
  expect(withPriceOption({ ...criteria, duration: 'all' }, 'average').comparison).toBeNull()
})
