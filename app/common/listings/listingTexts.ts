/*
 * Holds the wordings of single listing facts, used by cards, rows and pages: kind of offer, linked
 * project, rooms, floor, ranges and contact. The functions keep no state and translate at the time
 * of the call. Unknown values mostly give an empty string or undefined, so that callers can filter
 * them out before joining.
 */
import { t } from '../../core/i18n'
import type { AreaSizeUnit, Listing } from '../../core/records'
import { AreaUnits } from '../format/AreaUnits'
import { commercialTypesText } from '../format/commercialTypesText'
import { linkedProjectKind } from './linkedProjectKind'

/**
 * Negative markers that stand for a part of the building instead of a floor number. The keys are
 * strings because the floor is compared as text.
 */
const FLOOR_KEYS = {
  '-1000003': 'singular_detail_pages.commons.high',
  '-1000002': 'singular_detail_pages.commons.mid',
  '-1000001': 'singular_detail_pages.commons.low',
} as const

export const listing_type_label = (is_rental: boolean) => t(is_rental ? 'commons.for_rent' : 'commons.for_sale')

export function linked_serviced_resource_label_text(listing: Listing | null | undefined) {
  // A missing listing and an overseas one both end in the default, so neither has a label.
  switch (listing && linkedProjectKind(listing)) {
    case 'sa':
      return t('commons.serviced_apartment')
    case 'cls':
      return t('commons.coliving_space')
    case 'so':
      return t('commons.serviced_office')
    case 'cws':
      return t('commons.coworking_space')
    default:
      return undefined
  }
}

export function overseas_listing_type(listing: Pick<Listing, 'custom_room_type_description_text' | 'bedrooms_count'>) {
  if (listing.custom_room_type_description_text) return listing.custom_room_type_description_text
  // A missing count becomes NaN, which is falsy like 0, so both read as a studio. A count sent as
  // "3" works too.
  const count = Math.trunc(Number(listing.bedrooms_count))
  if (!count) return t('filters.bedrooms.studio')
  return t(count === 1 ? 'filters.bedrooms.bedroom_w_count.one' : 'filters.bedrooms.bedroom_w_count.other', { count })
}

export function listing_details_text(listing: Listing, unit: AreaSizeUnit) {
  const area = (size: number | null | undefined) =>
    size ? `${AreaUnits.changeUnitAccordingToPreference(size, unit)} ${t(`commons.${unit}`)}` : ''
  // Commercial listings ignore rooms and net area. A home with 2 bedrooms, 1 bathroom and 1,000
  // square feet reads "2 bd 1 ba 93 m²" in metric, and parts that aren't known leave no gap.
  const parts = listing.is_commercial_listing
    ? [commercialTypesText(listing.commercial_listing), area(listing.gross_area)]
    : [
        listing.bedrooms_count ? `${listing.bedrooms_count} ${t('list_views.bd')}` : '',
        listing.bathrooms_count ? `${listing.bathrooms_count} ${t('list_views.ba')}` : '',
        area(listing.net_area),
      ]
  return parts.filter(Boolean).join(' ')
}

export function listing_floor_text(floor: number | string) {
  // Makes 0 and "0" alike, so numbers and strings from the service give the same text.
  const text = String(floor)
  if (text in FLOOR_KEYS) return t(FLOOR_KEYS[text as keyof typeof FLOOR_KEYS])
  return text === '0' ? 'G' : text === '-1' ? 'UG' : text
}

type Bound = string | number | null | undefined

/** Takes texts that are already formatted. */
export const listing_area_range = (a: Bound, b: Bound, multiline = false) =>
  [a, b === a ? undefined : b].filter(Boolean).join(multiline ? ' -\n' : ' - ')

/**
 * Tests for numbers and not for truth, since 0 is a real count here: 0 and 0 give "0", null and 2
 * give "2".
 */
export const listing_bedroom_count_range = (a: unknown, b: unknown) =>
  [a, b === a ? undefined : b].filter((count) => typeof count === 'number').join(' - ')

export function listing_bedroom_count_short(
  min: number | null | undefined,
  max: number | null | undefined,
  separator = ' - ',
) {
  const studio = t('commons.beds_count.zero')
  // Only two known zeros make a studio. This must come before the next check, which takes any two
  // falsy bounds, such as 0 and null, for unknown.
  if (min === 0 && max === 0) return studio
  if (!min && !max) return undefined
  // With one bound missing the other is shown alone: null and 3 give "3 bed(s)".
  if (min === max || min == null || max == null) return t('commons.beds_count.other', { count: (min ?? max)! })
  // Only the lower end can be a studio: 0 and 2 give "Studio - 2 bed(s)".
  return t('commons.beds_count.other', { count: `${min === 0 ? studio : min}${separator}${max}` })
}

/** An agent's agency follows on a line of its own, unless it is the agent under another heading. */
export function listing_contact_name(listing: Listing) {
  const { contact_name, agent_license_number, property_agency_name, property_agency_license_number } = listing
  const name = contact_name ?? ''
  if (!listing.listed_by_agent) return name
  // The license follows in parentheses, if there is one.
  const licensed = (text: string, license: string | null | undefined) => (license ? `${text} (${license})` : text)
  const agent = licensed(name, agent_license_number)
  const hasAgency = property_agency_name || property_agency_license_number
  // The same name or the same license is enough. Two missing licenses count as the same.
  const isAgentHimself =
    contact_name === property_agency_name || (agent_license_number ?? '') === (property_agency_license_number ?? '')
  if (!hasAgency || isAgentHimself) return agent
  // For example "Mei Chan (E-1)", then "[Harbour Homes (C-9)]" on the next line. An agency known
  // only by its license still gets its line.
  return `${agent}\n[${licensed(property_agency_name ?? '', property_agency_license_number)}]`
}

export const listing_contact_action_by_phone_text = ({ listed_by_agent }: Pick<Listing, 'listed_by_agent'>) =>
  t('singular_detail_pages.forms.phone_contact', {
    person: t(listed_by_agent ? 'singular_detail_pages.forms.agent' : 'singular_detail_pages.forms.landlord'),
  })
