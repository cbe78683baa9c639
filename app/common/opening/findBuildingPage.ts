import { BuildingModel } from '../../core/models/BuildingModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { Building, City } from '../../core/records'

type Tab = RouteParams['NeighbourhoodOrBuildingPage']['initial_route_key']

/** Gives what opens the building's page, which is another one while it is being sold for the first time. */
export async function findBuildingPage(building: Building, city: City, initial_route_key: Tab) {
  if (!building.is_new_development)
    return () => NavigationHelpers.push('NeighbourhoodOrBuildingPage', { building, city, initial_route_key })
  const development = await BuildingModel.find_new_development(building.id)
  return () => NavigationHelpers.push('NewDevelopmentDetails', { building: development, city })
}
