import type { SectionProps } from '../listingPage'

/** The lister's own words. */
export const Description = (_: SectionProps) => null
