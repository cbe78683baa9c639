import type { SectionProps } from '../developmentPage'

/** The discounts that are ticked, and what they take off. */
export function DiscountSummary(_props: SectionProps) {
  return null
}
