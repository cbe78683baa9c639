import { TextHelpers } from '../format/TextHelpers'

export const TIME_PERIODS = ['last_year', 'last_3_months', 'last_month'] as const

export type TimePeriod = 'all' | (typeof TIME_PERIODS)[number]

/** To the very time of day; none for all time. */
export function startOf(period: TimePeriod, now: Date): Date | undefined {
  if (period === 'all') return undefined
  if (period === 'last_year') return TextHelpers.subtract_years_from_date(now, 1)
  return TextHelpers.subtract_months_from_date(now, period === 'last_month' ? 1 : 3, { offset: 0 })
}
