import type { City, DevelopmentUnit, NewPropertyDevelopment } from '../core/records'

/** The development's flats, from the top floor down. */
export interface DevelopmentUnits {
  list: readonly DevelopmentUnit[]
  isLoading: boolean
  hasFailed: boolean
  retry: () => void
}

/** What every section of a development's page gets. */
export interface SectionProps {
  /** Its lists of agents hold those that the page has picked, at most three of an agency. */
  building: NewPropertyDevelopment
  /** The development's own; its prices are in this city's currency. */
  city: City
}

export type SectionWithUnits = SectionProps & { units: DevelopmentUnits }
