import type { Building, City, Neighbourhood } from '../records'
import { CityModel } from './CityModel'
import { NeighbourhoodModel } from './NeighbourhoodModel'

/** The neighbourhood and the city that a building stands in. */
export async function findSurroundings(building: Building): Promise<{ neighbourhood: Neighbourhood; city: City }> {
  const neighbourhood = await NeighbourhoodModel.find(building.neighbourhood?.id ?? building.neighbourhood_id!)
  return { neighbourhood, city: await CityModel.find(neighbourhood.city_id) }
}
