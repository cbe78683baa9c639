import { convertedPrice } from '../common/format/convertedPrice'
import { useReading } from '../common/format/useReading'
import { listingPriceText } from '../common/listings/card/cardTexts'
import { AppConfig } from '../core/config/AppConfig'
import type { ListingInPlace } from '../core/navigation/RouteParams'
import type { City, Listing } from '../core/records'

/** What every section of the page is given; whatever else it needs comes from the functions below. */
export type SectionProps = ListingInPlace

export interface ListingPrice {
  /** In `currency`; the user's, or the city's own where the user's has no rate. */
  amount: number
  currency: string
  /** Without "a month". */
  text: string
  isNegotiable: boolean
}

export const isNegotiable = ({ price }: Pick<Listing, 'price'>) => price === AppConfig.listings.NEGOTIABLE_PRICE_VALUE

export function useListingPrice(listing: Listing, city: City): ListingPrice {
  const reading = useReading()
  const [amount, currency] = convertedPrice(listing.price ?? 0, city, reading)
  return { amount, currency, text: listingPriceText(listing, city, reading), isNegotiable: isNegotiable(listing) }
}

/** Which content of its places a listing's follow buttons follow. */
export const followTypeOf = ({ is_commercial_listing }: Listing) =>
  is_commercial_listing ? 'commercial' : 'residential'

export const hasMortgage = (listing: Listing) =>
  Boolean(listing.price) && !isNegotiable(listing) && !listing.is_rental && !listing.is_commercial_listing

/** The tab on which the page of one of the listing's places opens. */
export const placeTabOf = ({ is_rental }: Listing) => (is_rental ? 'rental' : 'sale')
