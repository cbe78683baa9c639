import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'

import { t } from '../../core/i18n'
import type { DataLocale } from '../../core/records'

dayjs.extend(relativeTime)

const DAY = 86_400_000
const SHOWN_FOR = 31 * DAY

/** Nobody needs to know how much longer. */
export const isLongPosted = (posted_at: string) => Date.now() - Date.parse(posted_at) > SHOWN_FOR

export const isJustAdded = (posted_at: string) => Date.now() - Date.parse(posted_at) < DAY

/** "3 days ago"; nothing for a time that can't be read. */
export function postedAgeText(time: string, locale: DataLocale): string {
  const age = Date.now() - Date.parse(time)
  if (Number.isNaN(age)) return ''
  if (age > SHOWN_FOR) return t('commons.one_month_plus_ago')
  // A phone's clock may run behind the service's.
  return dayjs(Date.now() - Math.max(age, 0))
    .locale(locale.toLowerCase())
    .fromNow()
}
