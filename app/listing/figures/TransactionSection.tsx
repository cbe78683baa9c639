import type { SectionProps } from '../listingPage'

/** What was paid in the building lately. */
export const TransactionSection = (_: SectionProps) => null
