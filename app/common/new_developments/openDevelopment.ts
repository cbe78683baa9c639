import { BuildingModel } from '../../core/models/BuildingModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City, Id } from '../../core/records'
import type { OpenPlace } from '../loading/useOpenPlace'

/** Its page needs more than lists and searches tell of a development. */
export const openDevelopment = (openPlace: OpenPlace, id: Id, city: City): Promise<void> =>
  openPlace(BuildingModel.find_new_development(id), (building) =>
    NavigationHelpers.navigate('NewDevelopmentDetails', { building, city }),
  )
