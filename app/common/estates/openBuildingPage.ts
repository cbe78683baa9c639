import { t } from '../../core/i18n'
import { BuildingModel } from '../../core/models/BuildingModel'
import { findBuildingInCity } from '../../core/models/findInCity'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { City, Id } from '../../core/records'
import { showToast } from '../blocks/sheets/toast'
import { openOnce } from '../loading/openOnce'

type Tab = RouteParams['NeighbourhoodOrBuildingPage']['initial_route_key']

const findPlace = async (id: Id, city: City | undefined) =>
  city ? { building: await BuildingModel.find(id), city } : findBuildingInCity(id)

/** Opens the page of a building of which only the id is at hand. Its city is looked up where it isn't known. */
export const openBuildingPage = (id: Id, initial_route_key: Tab, knownCity?: City): void =>
  void openOnce(async () => {
    try {
      const place = await findPlace(id, knownCity)
      return () => NavigationHelpers.push('NeighbourhoodOrBuildingPage', { ...place, initial_route_key })
    } catch {
      showToast(t('commons.errors.try_again'))
      return undefined
    }
  })
