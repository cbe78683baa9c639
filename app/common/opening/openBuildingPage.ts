import { BuildingModel } from '../../core/models/BuildingModel'
import { findBuildingInCity } from '../../core/models/findInCity'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { City, Id } from '../../core/records'
import { openPage } from './openPage'

type Tab = RouteParams['NeighbourhoodOrBuildingPage']['initial_route_key']

/** Opens the page of a building of which only the id is at hand. Its city is looked up where it isn't known. */
export const openBuildingPage = (id: Id, initial_route_key: Tab, city?: City): void =>
  void openPage(async () => {
    const place = city ? { building: await BuildingModel.find(id), city } : await findBuildingInCity(id)
    return () => NavigationHelpers.push('NeighbourhoodOrBuildingPage', { ...place, initial_route_key })
  })
