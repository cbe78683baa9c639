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

/** The development's page on the web site. Its building's id finds it, also where the neighbourhood is unknown. */
export const developmentPath = ({ building: { id, neighbourhood }, city }: SectionProps) =>
  `/${city.url_slug_en}/n/${neighbourhood?.id ?? 0}/b/${id}` as const

export type SectionWithUnits = SectionProps & { units: DevelopmentUnits }
