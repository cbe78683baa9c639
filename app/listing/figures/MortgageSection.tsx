import type { SectionProps } from '../listingPage'

/** What a loan would cost a month; only where there is a price to lend for. */
export const MortgageSection = (_: SectionProps) => null
