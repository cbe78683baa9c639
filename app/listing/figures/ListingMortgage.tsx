/*
 * Converts the listing's price and passes the amount on together with the currency it is in.
 */
import { MortgageSection } from '../../common/mortgage/MortgageSection'
import { type SectionProps, useListingPrice } from '../listingPage'

export function ListingMortgage({ listing, city }: SectionProps) {
  const { amount, currency } = useListingPrice(listing, city)
  return <MortgageSection price={amount} currency={currency} />
}
