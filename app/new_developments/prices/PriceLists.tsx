import type { SectionProps } from '../developmentPage'

/** The developer's price lists. */
export function PriceLists(_props: SectionProps) {
  return null
}
