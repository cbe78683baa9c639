/*
 * Writes a listing's areas in the reader's unit, and for homes adds the price for one such unit.
 */
import { AreaUnits } from '../../common/format/AreaUnits'
import { NumberFormat } from '../../common/format/NumberFormat'
import type { Reading } from '../../common/format/Reading'
import { t } from '../../core/i18n'
import type { Listing } from '../../core/records'
import type { ListingPrice } from '../listingPage'

export interface AreaFact {
  text: string
  pricePerArea?: string
}

type Price = Pick<ListingPrice, 'amount' | 'currency' | 'isNegotiable'>

export function areaFacts(listing: Listing, price: Price, { unit }: Pick<Reading, 'unit'>): AreaFact[] {
  const { is_commercial_listing, net_area, gross_area } = listing
  const convert = (area: number) => AreaUnits.changeUnitAccordingToPreference(area, unit)
  const words = (area: number) => ({
    area: NumberFormat.number_to_delimited(convert(area)),
    unit: t(`commons.${unit}`),
  })
  // Commercial listings get one approximate area without a price per area. The net area wins; `||`
  // lets a net area of 0 give way to the gross one.
  if (is_commercial_listing) {
    const known = net_area || gross_area
    if (!known) return []
    const { area, unit: unitText } = words(known)
    return [{ text: [t('commons.approx'), area, unitText].join(' ') }]
  }

  /** None for the smallest rooms in the largest unit, which come to 0. */
  const pricePerArea = (area: number) =>
    listing.price && !price.isNegotiable && convert(area) > 0
      ? `@ ${NumberFormat.number_to_currency_w_symbol(Math.round(price.amount / convert(area)), price.currency)}`
      : undefined
  // Net comes before gross, and an area of null or 0 gives no entry. The price is divided by the
  // converted area, so it fits the unit shown: 5,000,000 over 500 gives 10,000.
  return [
    ...(net_area ? [{ text: t('commons.net_area', words(net_area)), pricePerArea: pricePerArea(net_area) }] : []),
    ...(gross_area
      ? [{ text: t('commons.gross_area', words(gross_area)), pricePerArea: pricePerArea(gross_area) }]
      : []),
  ]
}
