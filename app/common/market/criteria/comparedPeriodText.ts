/*
 * Words the two spans of a period comparison. Months are turned into running numbers, so that
 * shifting a span across a new year is plain subtraction.
 */
import { AppConfig } from '../../../core/config/AppConfig'
import { t } from '../../../core/i18n'
import type { TransactionCriteria } from '../../../core/records'
import { TextHelpers } from '../../format/TextHelpers'

const { COMPARISON_PERIODS } = AppConfig.transactions
/**
 * March 2024 is 2024 * 12 + 2 = 24290, and firstOf turns that back into 1 March 2024.
 */
const monthOf = (date: Date) => date.getFullYear() * 12 + date.getMonth()
const firstOf = (month: number) => new Date(Math.floor(month / 12), month % 12, 1)
const rangeText = (first: number, last: number) =>
  [first, last].map((month) => TextHelpers.year_month_format(firstOf(month))).join(' - ')

/** Which months are set against which, should the chosen period be compared with that of the identifier. */
export function comparedPeriodText(
  { start_date, end_date, duration }: TransactionCriteria,
  identifier: string,
): string {
  if (identifier === COMPARISON_PERIODS.none || !start_date || !end_date) return ''
  const isYear = identifier === COMPARISON_PERIODS.year
  // A fixed duration is named by its own label instead of by months.
  if (!isYear && duration !== 'custom') {
    const current_period = t(`transactions.durations.${duration as 6 | 12 | 36 | 60 | 'all'}`)
    return t('transactions.comparison.period.time_period.fixed', { current_period })
  }
  const [first, last] = [monthOf(start_date), monthOf(end_date)]
  // The span before is equally long and ends just ahead: March to May 2024 goes back 3, to
  // December 2023 to February 2024. Against last year it goes back 12.
  const back = isYear ? 12 : last - first + 1
  return t('transactions.comparison.period.time_period.range', {
    current_period: rangeText(first, last),
    previous_period: rangeText(first - back, last - back),
  })
}
