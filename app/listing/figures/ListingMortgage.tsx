import { MortgageSection } from '../../common/mortgage/MortgageSection'
import { type SectionProps, useListingPrice } from '../listingPage'

export const ListingMortgage = ({ listing, city }: SectionProps) => (
  <MortgageSection price={Math.round(useListingPrice(listing, city).amount)} />
)
