import { sortBy } from 'es-toolkit'

import type { CityRegion, Neighbourhood, SchoolCatchmentArea } from '../records'

/** Territories without an order number come first; ties keep the service's order. */
export function sortTerritories(territories: CityRegion[]): CityRegion[] {
  return sortBy(territories, [(territory) => parseInt(String(territory.display_order_indicator), 10) || -Infinity])
}

/** Chinese lists follow the service's own order, where it gives one; all others go by name. */
export function sortNeighbourhoods(neighbourhoods: Neighbourhood[], locale: string): Neighbourhood[] {
  const { compare } = new Intl.Collator(locale)
  const position = ({ display_order_indicator_zh: indicator }: Neighbourhood) =>
    locale === 'en' || indicator == null || indicator === '' ? NaN : Number(indicator)
  return [...neighbourhoods].sort((a, b) => position(a) - position(b) || compare(a.name, b.name))
}

/** Secondary districts have no net number and follow the primary nets. */
export function sortSchoolCatchmentAreas(areas: SchoolCatchmentArea[]): SchoolCatchmentArea[] {
  return sortBy(areas, [(area) => Number(area.school_net_identifier ?? NaN) || Infinity])
}
