import type { Listing } from '../../core/records'
import { CommercialAdvertisement } from './CommercialAdvertisement'
import { ResidentialBanner } from './ResidentialBanner'

/** Between the pictures and the price. */
export const ListingAdvertisement = ({ listing }: { listing: Listing }) =>
  listing.is_commercial_listing ? <CommercialAdvertisement isRental={listing.is_rental} /> : <ResidentialBanner />
