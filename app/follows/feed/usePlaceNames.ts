/*
 * Loads the names of all followed neighbourhoods and buildings and offers them as two maps by id,
 * ready for lookup when lines are labelled.
 */
import { useLoader } from '../../common/loading/useLoader'
import { BuildingModel } from '../../core/models/BuildingModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import type { Id } from '../../core/records'
import type { Followings } from '../useFollowings'
import type { PlaceNames } from './filterSections'

const namesById = (places: { id: Id; name: string }[]) => new Map(places.map(({ id, name }) => [id, name]))

export function usePlaceNames({ neighbourhoodFollowings, buildingFollowings }: Followings) {
  // A null list counts as empty. Both id lists are the loader's key as well as its input.
  const neighbourhoodIds = (neighbourhoodFollowings ?? []).map((each) => each.neighbourhood_id)
  const buildingIds = (buildingFollowings ?? []).map((each) => each.building_id)
  return useLoader([neighbourhoodIds, buildingIds], async (): Promise<PlaceNames> => {
    // Both requests run at once, and if either fails there are no names at all.
    const [neighbourhoods, buildings] = await Promise.all([
      NeighbourhoodModel.find_all_by_ids(neighbourhoodIds),
      BuildingModel.find_all_by_ids(buildingIds),
    ])
    return { neighbourhood: namesById(neighbourhoods), building: namesById(buildings) }
  })
}
