import type { SectionWithUnits } from '../developmentPage'

/** Every flat by floor, and whether it is sold. */
export function UnitSalesStatus(_props: SectionWithUnits) {
  return null
}
