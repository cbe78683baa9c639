import type { Building, City, Id, Neighbourhood } from '../records'
import { BuildingModel } from './BuildingModel'
import { CityModel } from './CityModel'
import { findSurroundings } from './findSurroundings'
import { NeighbourhoodModel } from './NeighbourhoodModel'

/** A building with its own city, whichever the user is in. */
export async function findBuildingInCity(id: Id | string): Promise<{ building: Building; city: City }> {
  const building = await BuildingModel.find(id)
  return { building, city: (await findSurroundings(building)).city }
}

/** A neighbourhood with its own city, whichever the user is in. */
export async function findNeighbourhoodInCity(id: Id | string): Promise<{ neighbourhood: Neighbourhood; city: City }> {
  const neighbourhood = await NeighbourhoodModel.find(id)
  return { neighbourhood, city: await CityModel.find(neighbourhood.city_id) }
}
