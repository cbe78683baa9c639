import type { SectionProps } from '../listingPage'

/** The listing's key features with their pictures. */
export const KeyFeatures = (_: SectionProps) => null
