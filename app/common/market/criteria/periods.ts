/*
 * Sets the period of the criteria and writes it as text. Both setters end at the same configured
 * date and also fill in `duration`, which other code reads apart from the dates.
 */
import { AppConfig } from '../../../core/config/AppConfig'
import type { TransactionCriteria } from '../../../core/records'
import { TextHelpers } from '../../format/TextHelpers'

/**
 * `isAllTime` recognises the whole period by the times of these same two config dates, so
 * `withAllTime` has to set exactly them.
 */
const { DEFAULT_START_DATE, DEFAULT_END_DATE } = AppConfig.transactions

/** Whole months, the current one included. */
export const lastMonths = (months: number): Pick<TransactionCriteria, 'start_date' | 'end_date' | 'duration'> => ({
  start_date: TextHelpers.subtract_months_from_date(DEFAULT_END_DATE, months, { return_beginning_of_month: true })!,
  end_date: DEFAULT_END_DATE,
  duration: months,
})

/** As in "01/2024 - 12/2026". */
export const monthsText = ({ start_date, end_date }: Pick<TransactionCriteria, 'start_date' | 'end_date'>): string =>
  [start_date, end_date].map(TextHelpers.year_month_format).filter(Boolean).join(' - ')

/** Before the first records lies no period to compare with. */
export const withAllTime = (criteria: TransactionCriteria): TransactionCriteria => ({
  ...criteria,
  start_date: DEFAULT_START_DATE,
  end_date: DEFAULT_END_DATE,
  duration: 'all',
  comparison: criteria.comparison?.category === 'period' ? null : criteria.comparison,
})
