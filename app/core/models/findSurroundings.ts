/*
 * Fetches a building's neighbourhood, then the city, whose id only the neighbourhood record gives.
 */
import type { Building, City, Neighbourhood } from '../records'
import { CityModel } from './CityModel'
import { NeighbourhoodModel } from './NeighbourhoodModel'

type Located = Pick<Building, 'neighbourhood' | 'neighbourhood_id'>

/** The neighbourhood and the city that a building stands in. */
export async function findSurroundings(building: Located): Promise<{ neighbourhood: Neighbourhood; city: City }> {
  // An embedded neighbourhood lends just its id; the record is fetched anyway.
  const neighbourhood = await NeighbourhoodModel.find(building.neighbourhood?.id ?? building.neighbourhood_id!)
  return { neighbourhood, city: await CityModel.find(neighbourhood.city_id) }
}
