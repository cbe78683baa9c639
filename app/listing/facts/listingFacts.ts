/*
 * Builds the label-and-value rows that describe a listing and its building. Small helpers turn raw
 * record fields into translated text, or into undefined where nothing is known. `listingFacts`
 * sets their results beside the texts from `TextHelpers` in one table, whose order is the order of
 * the result. A last pass drops the rows without a value and translates the labels of the rest, so
 * a helper hides its row simply by returning undefined.
 */
import { nearestStopText, schoolNetsText } from '../../common/facts/buildingFacts'
import type { Fact } from '../../common/facts/FactRows'
import { APPLIANCES, FURNITURE } from '../../common/facts/includedThings'
import type { Reading } from '../../common/format/Reading'
import { TextHelpers } from '../../common/format/TextHelpers'
import { hasText, t, type TranslationKey } from '../../core/i18n'
import type { Listing } from '../../core/records'
import type { SectionProps } from '../listingPage'

/** The text of a value that the web service may know and the app doesn't. */
const textOf = (key: string) => (hasText(key) ? t(key) : undefined)

/**
 * Empty parts go before the joining, so no separator is left dangling: 'A' and null give 'A', 'A'
 * and 'B' give 'A | B', and no parts give '', which hides the row.
 */
const joined = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' | ')

/**
 * Goes through `order` rather than `things`, so the result keeps the app's order, holds no repeats
 * from the record and leaves out unknown names: order a, b, c with things c, x, a gives a, c. A
 * missing list gives an empty one.
 */
const inOrder = <Thing extends string>(order: readonly Thing[], things: string[] | null | undefined) =>
  order.filter((thing) => things?.includes(thing))

function furnishingText({ furnished, furniture }: Listing) {
  if (!furnished) return undefined
  if (furnished === 'none') return t('commons.furniture.none')
  // Values other than 'none' and 'included' get a row only if a text exists for them, so a new
  // value from the web service doesn't show up as a raw key.
  if (furnished !== 'included') return textOf(`filters.others.furnished_types.${furnished}`)
  const furniture_list = inOrder(FURNITURE, furniture).map((thing) => t(`commons.furniture.${thing}`))
  return furniture_list.length
    ? t('commons.furniture.included_list', { furniture_list: furniture_list.join(', ') })
    : t('commons.furniture.included')
}

function appliancesText({ has_electrical_appliance, electrical_appliances }: Listing) {
  // Catches null and undefined but not false: unknown hides the row, while false goes on to the
  // text for none.
  if (has_electrical_appliance == null) return undefined
  if (!has_electrical_appliance) return t('commons.electrical_appliances.none')
  const appliance_list = inOrder(APPLIANCES, electrical_appliances).map((thing) =>
    t(`commons.electrical_appliances.${thing}`),
  )
  return appliance_list.length
    ? t('commons.electrical_appliances.included_list', { appliance_list: appliance_list.join(', ') })
    : t('commons.electrical_appliances.included')
}

/** What is known of the flat and its building, in the order of the page. Only the address stands there without a value. */
export function listingFacts(
  { listing, building, neighbourhood, city }: SectionProps,
  { unit, locale }: Pick<Reading, 'unit' | 'locale'>,
): Fact[] {
  const texts = TextHelpers.text_components_for_listing_details_screen(
    listing,
    building,
    neighbourhood,
    city,
    unit,
    locale,
  )
  // A license number without a contact name gives no lister row, while the company row shows
  // whichever of its two parts there is.
  const rows: [label: TranslationKey, value: string | number | null | undefined][] = [
    ['singular_detail_pages.commons.management_company_name', building.management_company_name],
    ['singular_detail_pages.commons.efficiency', texts.label_text_efficiency_ratio],
    ['singular_detail_pages.commons.completion_year', building.built_year],
    ['filters.others.subway', listing.near_mtr ? t('commons.yes') : undefined],
    [
      'singular_detail_pages.commons.lister',
      listing.contact_name && joined(listing.contact_name, listing.agent_license_number),
    ],
    [
      'singular_detail_pages.commons.company',
      joined(listing.property_agency_name, listing.property_agency_license_number),
    ],
    [
      'singular_detail_pages.commons.developer',
      building.related_real_estate_developer_entities?.map(({ name }) => name).join(', '),
    ],
    ['singular_detail_pages.commons.ref', listing.domivera_reference_id],
    ['singular_detail_pages.commons.external', listing.remote_reference_id],
    ['singular_detail_pages.commons.lastupdate', texts.label_text_last_update],
    ['singular_detail_pages.fees.fees', texts.label_text_fees],
    ['singular_detail_pages.commons.mtr', nearestStopText(building)],
    ['singular_detail_pages.commons.school_net', schoolNetsText(building)],
    ['commons.furnished', furnishingText(listing)],
    ['commons.electrical_appliances.title', appliancesText(listing)],
    ['commons.renovation', textOf(`commons.renovation_status.${listing.renovation_status}`)],
    ['commons.last_renovated', listing.last_renovated_year],
  ]
  // The address stands outside the filter and so stays even as ''. The other rows are tested for
  // truth, which drops 0 and '' as well as null; a year such as 1998 becomes '1998'.
  return [
    { label: t('commons.address'), value: (city.country_code === 'TW' ? building.name : building.address) ?? '' },
    ...rows.flatMap(([label, value]) =>
      value ? [{ label: t(label), value: String(value), isWide: label === 'singular_detail_pages.fees.fees' }] : [],
    ),
  ]
}
