import type { SectionProps } from '../listingPage'

/** More of the same kind in the building. */
export const BuildingListings = (_: SectionProps) => null
