import { MortgageSection } from '../../common/mortgage/MortgageSection'
import { type SectionProps, useListingPrice } from '../listingPage'

export const ListingMortgage = ({ listing, city }: SectionProps) => (
  <MortgageSection price={useListingPrice(listing, city).amount} />
)
