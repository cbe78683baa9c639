import { BuildingModel } from '../../core/models/BuildingModel'
import { CityModel } from '../../core/models/CityModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { Building, City, Id } from '../../core/records'
import { openOnce } from '../listings/openOnce'

async function cityOf(building: Building): Promise<City> {
  const neighbourhood = await NeighbourhoodModel.find(building.neighbourhood_id!)
  return CityModel.find(neighbourhood.city_id)
}

type Tab = RouteParams['NeighbourhoodOrBuildingPage']['initial_route_key']

/** Opens the page of a building of which only the id is at hand. Its city is looked up where it isn't known. */
export const openBuildingPage = (id: Id, initial_route_key: Tab, knownCity?: City | null): void =>
  void openOnce(async () => {
    const building = await BuildingModel.find(id)
    const city = knownCity ?? (await cityOf(building))
    return () => NavigationHelpers.push('NeighbourhoodOrBuildingPage', { building, city, initial_route_key })
  })
