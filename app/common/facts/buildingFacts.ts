import dayjs from 'dayjs'
import { minBy } from 'es-toolkit'

import { t } from '../../core/i18n'
import type { Building } from '../../core/records'

/** The stop that is reached first, or nothing. */
export function nearestStopText({ nearest_public_transport_stops }: Building): string | undefined {
  const nearest = minBy(
    nearest_public_transport_stops ?? [],
    ({ walking_time_in_seconds = Infinity }) => walking_time_in_seconds,
  )
  if (nearest?.walking_time_in_seconds == null) return undefined
  return t('singular_detail_pages.public_transport.time', {
    time_in_mins: Math.round(nearest.walking_time_in_seconds / 60),
    stop_name: nearest.name,
  })
}

/** A line for each school net. */
export const schoolNetsText = ({ school_catchment_areas }: Building): string =>
  (school_catchment_areas ?? [])
    .flatMap(({ education_level, school_net_identifier, district_name }) => {
      if (education_level === 'primary')
        return `${t('singular_detail_pages.schools.primary')}: ${school_net_identifier ?? ''}`
      if (education_level !== 'secondary') return []
      const district = t('singular_detail_pages.schools.secondary_district', { district_name })
      return `${t('singular_detail_pages.schools.secondary')}: ${district}`
    })
    .join('\n')

/** By months alone; below 0 before the first month. */
export function wholeYearsSince(start: Date, now = new Date()): number {
  const monthsOf = (date: Date) => date.getFullYear() * 12 + date.getMonth()
  return Math.floor((monthsOf(now) - monthsOf(start)) / 12)
}

/** When the building was or will be handed over, in the words that its texts take. */
export function handoverOf({ handover_start_time, handover_end_time }: Building) {
  const start = dayjs(handover_start_time)
  if (!handover_start_time || !start.isValid()) return undefined
  const end = dayjs(handover_end_time)
  const hasEnd = Boolean(handover_end_time) && end.isValid()
  return {
    count: wholeYearsSince(start.toDate()),
    start_year: start.year(),
    start_month: start.month() + 1,
    ...(hasEnd && { end_year: end.year(), end_month: end.month() + 1 }),
  }
}
