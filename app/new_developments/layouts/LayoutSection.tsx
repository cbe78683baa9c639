import type { SectionWithUnits } from '../developmentPage'

/** The layouts and floor plans. */
export function LayoutSection(_props: SectionWithUnits) {
  return null
}
