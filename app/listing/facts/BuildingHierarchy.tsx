import type { SectionProps } from '../listingPage'

/** The places the flat lies in, each with its follow button. */
export const BuildingHierarchy = (_: SectionProps) => null
