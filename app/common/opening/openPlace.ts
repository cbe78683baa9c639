import { BuildingModel } from '../../core/models/BuildingModel'
import { CityModel } from '../../core/models/CityModel'
import { findSurroundings } from '../../core/models/findSurroundings'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Id, Neighbourhood } from '../../core/records'
import { findBuildingPage } from './findBuildingPage'
import { openPage } from './openPage'

/** It may lie in another city than the one the user searches in. */
export const openNeighbourhood = (neighbourhood: Neighbourhood): void =>
  void openPage(async () => {
    const city = await CityModel.find(neighbourhood.city_id)
    return () =>
      NavigationHelpers.push('NeighbourhoodOrBuildingPage', { neighbourhood, city, initial_route_key: 'about' })
  })

export const openBuilding = (id: Id): void =>
  void openPage(async () => {
    const building = await BuildingModel.find(id)
    const { city } = await findSurroundings(building)
    return findBuildingPage(building, city, 'about')
  })
