import { CalendarLocaleEn, CalendarLocaleZh } from '../../../translations'
import type { IntervalType } from '../TransactionStatistics'

/** "Q1 2024", "2024" or "Jan 2024". The date is a day of the calendar, wherever the phone is. */
export function intervalLabel(date: string, interval: IntervalType | undefined, locale: string): string {
  const [year, month] = date.split('-', 2)
  const index = Number(month) - 1
  if (interval === 'quarterly') return `Q${Math.floor(index / 3) + 1} ${year}`
  if (interval === 'yearly') return year!
  return locale.startsWith('zh')
    ? `${year}年${CalendarLocaleZh.monthNamesShort[index]}`
    : `${CalendarLocaleEn.monthNamesShort[index]} ${year}`
}
