import type { SectionProps } from '../listingPage'

/** More of the same kind and size in the neighbourhood. */
export const NeighbourhoodListings = (_: SectionProps) => null
