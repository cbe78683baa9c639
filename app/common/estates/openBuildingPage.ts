import { t } from '../../core/i18n'
import { BuildingModel } from '../../core/models/BuildingModel'
import { CityModel } from '../../core/models/CityModel'
import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { Building, City, Id } from '../../core/records'
import { showToast } from '../blocks/sheets/toast'
import { openOnce } from '../loading/openOnce'

async function cityOf(building: Building): Promise<City> {
  const neighbourhood = await NeighbourhoodModel.find(building.neighbourhood_id!)
  return CityModel.find(neighbourhood.city_id)
}

type Tab = RouteParams['NeighbourhoodOrBuildingPage']['initial_route_key']

async function findPlace(id: Id, knownCity: City | null | undefined) {
  const building = await BuildingModel.find(id)
  return { building, city: knownCity ?? (await cityOf(building)) }
}

/** Opens the page of a building of which only the id is at hand. Its city is looked up where it isn't known. */
export const openBuildingPage = (id: Id, initial_route_key: Tab, knownCity?: City | null): void =>
  void openOnce(async () => {
    try {
      const place = await findPlace(id, knownCity)
      return () => NavigationHelpers.push('NeighbourhoodOrBuildingPage', { ...place, initial_route_key })
    } catch {
      showToast(t('commons.errors.try_again'))
      return undefined
    }
  })
