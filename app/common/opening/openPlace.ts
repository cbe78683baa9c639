/*
 * Opens the page of a neighbourhood at hand, or of a building known by its id, after looking up
 * the city it lies in.
 */
import { CityModel } from '../../core/models/CityModel'
import { findBuildingInCity } from '../../core/models/findInCity'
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
    const { building, city } = await findBuildingInCity(id)
    // Hands its function on to openPage. A new development costs one more request here, before
    // anything opens.
    return findBuildingPage(building, city, 'about')
  })
