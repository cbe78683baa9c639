/*
 * Answers questions about a flat list of regions, in which a territory is a region without a
 * parent and other regions point to theirs by id.
 */
import type { CityRegion, Neighbourhood } from '../../core/records'

export const territoriesAmong = (regions: readonly CityRegion[]): CityRegion[] =>
  regions.filter((region) => region.parent_city_region_id == null)

export const regionsOf = (territory: CityRegion, regions: readonly CityRegion[]): CityRegion[] =>
  regions.filter((region) => region.parent_city_region_id === territory.id)

export function neighbourhoodsIn(region: CityRegion, neighbourhoods: readonly Neighbourhood[]): Neighbourhood[] {
  // Ids are compared as strings, so 7 matches '7'. A region without a neighbourhood list gives an
  // empty set and matches none.
  const ids = new Set(region.neighbourhoods?.map(({ id }) => String(id)))
  return neighbourhoods.filter(({ id }) => ids.has(String(id)))
}

/** Those that hold at least one of the neighbourhoods. */
export const regionsHolding = (
  neighbourhoods: readonly Neighbourhood[],
  regions: readonly CityRegion[],
): CityRegion[] => regions.filter((region) => neighbourhoodsIn(region, neighbourhoods).length > 0)
