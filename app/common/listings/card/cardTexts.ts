/*
 * Turns listings and serviced projects into the finished, translated strings that cards and rows
 * display. The card, row and project builders take a record, its place and the reader's locale,
 * currency and unit, and return the same shape, so the views needn't know which record they show.
 * Small helpers for title, price, area and counts are shared between them and answer with
 * undefined or an empty string for unknown values, which the views leave out. The spoken text is
 * then joined from that finished shape, not from the record.
 */
import { AppConfig } from '../../../core/config/AppConfig'
import { dataLocaleOf, t } from '../../../core/i18n'
import type {
  AreaSizeUnit,
  Building,
  City,
  CountryEntry,
  Listing,
  Neighbourhood,
  ServicedKind,
  ServicedProject,
} from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { AreaUnits } from '../../format/AreaUnits'
import { commercialTypesText } from '../../format/commercialTypesText'
import { convertedPrice } from '../../format/convertedPrice'
import { NumberFormat } from '../../format/NumberFormat'
import type { Reading } from '../../format/Reading'
import {
  linked_serviced_resource_label_text,
  listing_area_range,
  listing_bedroom_count_range,
  listing_type_label,
} from '../listingTexts'
import { isJustAdded, postedAgeText } from '../postedAge'

export interface Label {
  text: string
  color: string
}

/**
 * Members left undefined have nothing to show, while title, place and price are strings at all
 * times, though possibly empty.
 */
export interface CardTexts {
  labels: Label[]
  title: string
  place: string
  /**
   * Ends in " |" to set it off from the facts after it; the spoken text takes the bar away again.
   */
  commercialTypes?: string
  area?: string
  bedrooms?: string
  bathrooms?: string
  price: string
  /**
   * Left out for serviced projects and for the rows of serviced apartments.
   */
  postedAge?: string
  /** Its first lines are shown. */
  description?: string
}

/**
 * Any part may be missing. A country changes how a card words its place: city and country in place
 * of the neighbourhood.
 */
interface ListingPlace {
  building?: Building | null
  neighbourhood?: Neighbourhood | null
  city?: City | null
  country?: Pick<CountryEntry, 'name'> | null
}

const BLUE_LABEL = '#3A7DC0'

export const featuredLabel = ({ listed_by_agent, linked_with_real_estate_developers }: Listing): Label => ({
  text: t(listed_by_agent || linked_with_real_estate_developers ? 'commons.featured' : 'commons.selected'),
  color: AppColors.NAV_BAR_COLOR,
})
/**
 * A function and not a constant, so that the text is translated when the card is made and follows
 * a change of language.
 */
const justAddedLabel = (): Label => ({ text: t('commons.just_added'), color: AppColors.NEW_GREEN })

/** A listing whose building the service doesn't know is named after what it offers. */
const titleOf = (listing: Listing, building: Building | null | undefined) =>
  listing.serviced_apartment?.name || building?.name || listing_type_label(listing.is_rental)

export function listingPriceText(
  { price, is_rental }: Listing,
  city: City | null | undefined,
  reading: Reading,
): string {
  // Must come before the conversion, which would treat the marker as an amount of money.
  if (price === AppConfig.listings.NEGOTIABLE_PRICE_VALUE) return t('commons.price_negotiable')
  // Only a missing price gives no text; a zero goes on to be formatted.
  if (price == null) return ''
  // The currency comes back with the amount because it needn't be the reader's: for one that isn't
  // known, 18,000 stays HK$18,000.
  const [amount, currency] = convertedPrice(price, city, reading)
  return NumberFormat.number_with_locale_and_symbol(amount, currency, reading.locale, is_rental, { precision: 0 })
}

/**
 * Zero and negative counts show nothing, so a home with 0 bathrooms has no bathroom fact.
 */
const countText = (count: number | null | undefined) => (count && count > 0 ? String(count) : undefined)
const unitText = (unit: AreaSizeUnit) => t(`commons.${unit}`)

function listingAreaText({ is_commercial_listing, net_area, gross_area }: Listing, unit: AreaSizeUnit) {
  if (is_commercial_listing) {
    // A commercial listing shows its gross area or none; the net area never stands in for it.
    return gross_area ? `${AreaUnits.changeUnitAccordingToPreference(gross_area, unit)} ${unitText(unit)}` : undefined
  }
  if (!net_area) return undefined
  return t('commons.net_area_range', {
    area: AreaUnits.changeUnitAccordingToPreference(net_area, unit),
    unit: unitText(unit),
  })
}

/** The texts of a listing's full-width card. */
export function listingCardTexts(
  listing: Listing,
  { building, neighbourhood, city, country }: ListingPlace,
  reading: Reading,
  isFollows = false,
): CardTexts {
  const project = linked_serviced_resource_label_text(listing)
  const types = listing.is_commercial_listing ? commercialTypesText(listing.commercial_listing) : ''
  const labels: Label[] = []
  if (listing.is_featured) labels.push(featuredLabel(listing))
  // The project's label comes before the check for a new listing, so a card has one or the other,
  // after "Featured" or "Selected" if it has that too.
  if (project) labels.push({ text: project, color: AppColors.SERVICED_APARTMENT_LABEL_RED })
  else if (isJustAdded(listing.posted_at)) labels.push(justAddedLabel())
  // Types that are an empty string stay empty, so no bar appears alone. Among followings the age
  // prefers the feed's time, while the "Just Added" label above goes by the posting time in either
  // case.
  return {
    labels,
    title: titleOf(listing, building),
    place: country?.name ? [city?.name, country.name].filter(Boolean).join(', ') : (neighbourhood?.name ?? ''),
    commercialTypes: types && `${types} |`,
    area: listingAreaText(listing, reading.unit),
    bedrooms: countText(listing.bedrooms_count),
    bathrooms: countText(listing.bathrooms_count),
    price: listingPriceText(listing, city, reading),
    postedAge: postedAgeText(
      (isFollows && listing.logical_posted_at) || listing.posted_at,
      dataLocaleOf(reading.locale),
    ),
  }
}

/** The texts of a listing's compact row, which has room for one label only. */
export function listingRowTexts(
  listing: Listing,
  { building, neighbourhood, city }: ListingPlace,
  reading: Reading,
): CardTexts & { project?: string } {
  // Looks at serviced apartments only, whereas a card names the other linked kinds too; rows of
  // those keep their age and may be "Just Added".
  const isServiced = Boolean(listing.serviced_apartment)
  // A small one may come to nothing in the reader's unit.
  const area = AreaUnits.changeUnitAccordingToPreference(
    listing.is_commercial_listing ? listing.gross_area : listing.net_area,
    reading.unit,
  )
  // At most one label, in order of rank: featured first, then new.
  const labels = listing.is_featured
    ? [featuredLabel(listing)]
    : !isServiced && isJustAdded(listing.posted_at)
      ? [justAddedLabel()]
      : []
  // The project text and the age exclude each other. Taking out " days" makes "3 days ago" into
  // "3d ago", and a text without that word, such as "a month ago", passes unchanged.
  return {
    labels,
    title: titleOf(listing, building),
    place: neighbourhood?.name ?? '',
    area: area
      ? t(listing.is_commercial_listing ? 'commons.gross_area' : 'commons.net_area', {
          area,
          unit: unitText(reading.unit),
        })
      : undefined,
    bedrooms: countText(listing.bedrooms_count),
    bathrooms: countText(listing.bathrooms_count),
    price: listingPriceText(listing, city, reading),
    ...(isServiced
      ? { project: t('commons.serviced_apartment') }
      : { postedAge: postedAgeText(listing.posted_at, dataLocaleOf(reading.locale)).replace(' days', 'd') }),
  }
}

function projectAreaText({ area_size_range }: ServicedProject, kind: ServicedKind, unit: AreaSizeUnit) {
  if (!area_size_range) return undefined
  const { min_net_area_size, max_net_area_size, min_gross_area_size, max_gross_area_size } = area_size_range
  // Both office kinds may show gross sizes; the others show net sizes only.
  const isOffice = kind === 'so' || kind === 'cws'
  // Picks the size for one end of the range. A gross size of zero counts as missing and gives way
  // to the net one, so an office with net sizes 80 and 1,500 and a gross maximum of 2,000 gets "80
  // - 2,000".
  const shown = (gross: number | null | undefined, net: number | null | undefined) =>
    NumberFormat.number_to_delimited(
      AreaUnits.changeUnitAccordingToPreference((isOffice && gross) || net || null, unit),
    )
  // The ends are compared as formatted texts, so two sizes that read the same in the reader's unit
  // are written once.
  const area = listing_area_range(
    shown(min_gross_area_size, min_net_area_size),
    shown(max_gross_area_size, max_net_area_size),
  )
  if (!area) return undefined
  // An office's range may mix gross and net sizes, so its wording doesn't call them net.
  return t(isOffice ? 'commons.area_only_range' : 'commons.net_area_range', { area, unit: unitText(unit) })
}

/** From which rent on a project has rooms. */
export function projectPriceText(
  { listings }: ServicedProject,
  city: City | null | undefined,
  reading: Reading,
  text: 'commons.from' | 'commons.up' = 'commons.from',
): string {
  // Missing prices become 0 and go out together with zeros and negative markers, which would
  // otherwise win as the lowest.
  const prices = (listings ?? []).map(({ price }) => price ?? 0).filter((price) => price > 0)
  // Has to return before the minimum is taken, since Math.min of nothing is Infinity.
  if (prices.length === 0) return t('singular_detail_pages.commons.available_upon_request')
  // The lowest is found before converting, so the prices are taken to share the city's currency.
  const [lowest, currency] = convertedPrice(Math.min(...prices), city, reading)
  return t(text, {
    price_value: NumberFormat.number_to_currency_w_symbol(Math.round(lowest), currency, { precision: 0 }),
  })
}

/** The texts of a serviced project's card, shown as one of its kind. */
export function servicedCardTexts(
  project: ServicedProject,
  { neighbourhood, city }: Pick<ListingPlace, 'neighbourhood' | 'city'>,
  kind: ServicedKind,
  reading: Reading,
): CardTexts {
  const rooms = project.bedrooms_count_range
  const labels: Label[] = []
  // Unlike a featured listing, a featured project has one wording, whoever lists it.
  if (project.is_featured) labels.push({ text: t('commons.featured'), color: AppColors.NAV_BAR_COLOR })
  // Tells co-living spaces apart where they are shown among serviced apartments; under their own
  // kind the mark would say nothing new.
  if (kind === 'sa' && !project.is_serviced_apartment) {
    labels.push({ text: t('commons.coliving_space'), color: BLUE_LABEL })
  }
  // An empty bedroom range becomes undefined, as the other unknown facts are. Bathrooms and age
  // are never set for a project.
  return {
    labels,
    title: project.name || (project.building?.name ?? ''),
    place: neighbourhood?.name ?? '',
    area: projectAreaText(project, kind, reading.unit),
    bedrooms: rooms
      ? listing_bedroom_count_range(rooms.minimum_bedroom_count, rooms.maximum_bedroom_count) || undefined
      : undefined,
    price: projectPriceText(project, city, reading),
  }
}

/** What a screen reader says for the whole card. */
export const spokenText = ({
  labels,
  title,
  place,
  commercialTypes,
  area,
  bedrooms,
  bathrooms,
  price,
  postedAge,
  description,
}: CardTexts) =>
  [
    title,
    place,
    price,
    commercialTypes?.replace(' |', ''),
    area,
    bedrooms && `${t('filters.bedrooms.bedroom')} ${bedrooms}`,
    bathrooms && `${t('filters.bathrooms.bathroom')} ${bathrooms}`,
    ...labels.map(({ text }) => text),
    postedAge,
    description,
  ]
    .filter(Boolean)
    .join(', ')
