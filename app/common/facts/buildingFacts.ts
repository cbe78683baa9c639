import dayjs from 'dayjs'
import { minBy } from 'es-toolkit'

import { t } from '../../core/i18n'
import type { Building } from '../../core/records'
import { TextHelpers } from '../format/TextHelpers'

/** The stop that is reached first, or nothing. */
export function nearestStopText({ nearest_public_transport_stops }: Building): string | undefined {
  const nearest = minBy(
    nearest_public_transport_stops ?? [],
    ({ walking_time_in_seconds }) => walking_time_in_seconds ?? Infinity,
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
function wholeYearsSince(start: Date, now = new Date()): number {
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

type HandoverTexts = 'buildings.handover_timeline' | 'singular_detail_pages.key_details.building_age'

/** The months of the handover with the years since; the months alone while they lie ahead. */
export function handoverText(building: Building, locale: string, texts: HandoverTexts): string | undefined {
  const handover = handoverOf(building)
  if (!handover) return undefined
  if (handover.count < 0) {
    const month = (time?: string | null) => TextHelpers.standard_date_format(time, locale, 'month')
    return TextHelpers.range_text_with_separator(month(building.handover_start_time), month(building.handover_end_time))
  }
  return t(`${texts}${handover.end_year ? '_range' : ''}`, handover)
}

/** A tablet shows the large pictures, a phone the small ones; each the other where its own is missing. */
export const floorPlanPictures = ({ floor_plan_images }: Building, isTablet: boolean): string[] =>
  (floor_plan_images ?? []).flatMap(({ versions }) => {
    const urls = [versions?.enlarged?.url, versions?.thumbnail?.url]
    return (isTablet ? urls : urls.reverse()).find(Boolean) ?? []
  })
