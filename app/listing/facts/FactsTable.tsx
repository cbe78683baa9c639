import type { SectionProps } from '../listingPage'

/** What is known of the flat, line by line, with the link that reports the listing. */
export const FactsTable = (_: SectionProps) => null
