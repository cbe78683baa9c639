/*
 * Makes the card texts of an overseas project, in the same shape as those of listings, so the same
 * views can show them. Area and rooms come from the project's ranges. The price comes from its
 * units if any has one, and otherwise from the sum in Hong Kong dollars.
 */
import { uniq } from 'es-toolkit'

import { t } from '../../../core/i18n'
import type { OverseasProject } from '../../../core/records'
import { AreaUnits } from '../../format/AreaUnits'
import { convertedPrice } from '../../format/convertedPrice'
import { NumberFormat } from '../../format/NumberFormat'
import type { Reading } from '../../format/Reading'
import { listing_area_range, listing_bedroom_count_range } from '../listingTexts'
import type { CardTexts } from './cardTexts'

/** The texts of an overseas project's card. */
export function overseasCardTexts(project: OverseasProject, reading: Reading): CardTexts {
  const { country, city, area_size_range: areas, bedrooms_count_range: rooms } = project
  // A missing or zero size stays out of the range instead of being converted, so a single known
  // bound stands alone.
  const shownArea = (size: number | null | undefined) =>
    size ? NumberFormat.number_to_delimited(AreaUnits.changeUnitAccordingToPreference(size, reading.unit)) : undefined
  const area = listing_area_range(shownArea(areas?.min_net_area_size), shownArea(areas?.max_net_area_size))
  return {
    labels: [],
    title: project.name,
    place: uniq([country?.name, city?.name].filter(Boolean)).join(' | '),
    area: area ? t('commons.net_area_range', { area, unit: t(`commons.${reading.unit}`) }) : undefined,
    bedrooms: listing_bedroom_count_range(rooms?.minimum_bedroom_count ?? 0, rooms?.maximum_bedroom_count ?? 0),
    price: priceText(project, reading),
  }
}

/** Of the cheapest unit, worked out as on the project's page: the service's own sum follows other rates. */
function priceText({ listings, country, min_price_in_hkd }: OverseasProject, reading: Reading): string {
  // Drops missing, zero and negative prices, which would otherwise be taken for the cheapest.
  const prices = (listings ?? []).map(({ price }) => price ?? 0).filter((price) => price > 0)
  if (!prices.length && !min_price_in_hkd) return ''
  // Unit prices are in the country's currency, so the country goes along to the conversion. The
  // other sum is in Hong Kong dollars already, and giving it the country would have it read as
  // local money.
  const [amount, currency] = prices.length
    ? convertedPrice(Math.min(...prices), country, reading)
    : convertedPrice(min_price_in_hkd!, null, reading)
  return NumberFormat.number_with_locale_and_symbol(amount, currency, reading.locale, false, { precision: 1 })
}
