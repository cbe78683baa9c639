import { BuildingModel } from '../../core/models/BuildingModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City, Id } from '../../core/records'
import { openPage } from './openPage'

/** Its page needs more than lists and searches tell of a development. */
export const openDevelopment = (id: Id, city: City): void =>
  void openPage(async () => {
    const building = await BuildingModel.find_new_development(id)
    return () => NavigationHelpers.navigate('NewDevelopmentDetails', { building, city })
  })
