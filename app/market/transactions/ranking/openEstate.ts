/*
 * Opens an estate's page from nothing but its id. The records that the page needs are loaded
 * first, inside `openOnce`, and the navigation is handed back as a function to run afterwards.
 */
import { showToast } from '../../../common/blocks/sheets/toast'
import { openOnce } from '../../../common/listings/openOnce'
import { t } from '../../../core/i18n'
import { BuildingModel } from '../../../core/models/BuildingModel'
import { CityModel } from '../../../core/models/CityModel'
import { NeighbourhoodModel } from '../../../core/models/NeighbourhoodModel'
import { NavigationHelpers } from '../../../core/navigation/NavigationHelpers'
import type { Id } from '../../../core/records'

/**
 * The three lookups can't run side by side: the building gives the neighbourhood's id, and the
 * neighbourhood gives the city's.
 */
async function findWithCity(id: Id) {
  const building = await BuildingModel.find(id)
  const neighbourhood = await NeighbourhoodModel.find(building.neighbourhood_id!)
  return { building, city: await CityModel.find(neighbourhood.city_id) }
}

/** Opens an estate's page on its transactions. */
export const openEstate = (id: Id) =>
  void openOnce(async () => {
    // Covers the lookups only. The returned function runs after this block has ended, so an error
    // in navigating does not show the toast.
    try {
      const place = await findWithCity(id)
      return () =>
        NavigationHelpers.navigate('NeighbourhoodOrBuildingPage', { ...place, initial_route_key: 'transaction' })
    } catch {
      showToast(t('commons.errors.try_again'))
      return undefined
    }
  })
