/*
 * Collects the ids from both lists of followings, loads the two kinds of records in parallel and
 * hands them out through useLoader as maps keyed by id.
 */
import { useLoader } from '../common/loading/useLoader'
import { BuildingModel } from '../core/models/BuildingModel'
import { NeighbourhoodModel } from '../core/models/NeighbourhoodModel'
import type { Building, Id, Neighbourhood } from '../core/records'
import type { Followings } from './useFollowings'

/** The records of the followed places that the service knows. */
export interface FollowedPlaces {
  neighbourhood: Map<Id, Neighbourhood>
  building: Map<Id, Building>
}

/**
 * Should an id occur twice, the later record wins, as a Map holds one value per key.
 */
const byId = <Place extends { id: Id }>(places: Place[]) => new Map(places.map((place) => [place.id, place]))

export function useFollowedPlaces({ neighbourhoodFollowings, buildingFollowings }: Followings) {
  // A list that is still null counts as empty here.
  const neighbourhoodIds = (neighbourhoodFollowings ?? []).map((each) => each.neighbourhood_id)
  const buildingIds = (buildingFollowings ?? []).map((each) => each.building_id)
  return useLoader([neighbourhoodIds, buildingIds], async (): Promise<FollowedPlaces> => {
    // Rejects as soon as one request fails, so a result with just one kind never comes out.
    const [neighbourhoods, buildings] = await Promise.all([
      NeighbourhoodModel.find_all_by_ids(neighbourhoodIds),
      BuildingModel.find_all_by_ids(buildingIds),
    ])
    return { neighbourhood: byId(neighbourhoods), building: byId(buildings) }
  })
}
