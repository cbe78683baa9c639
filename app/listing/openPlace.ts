import { openOnce } from '../common/listings/openOnce'
import { BuildingModel } from '../core/models/BuildingModel'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { Building } from '../core/records'
import { placeTabOf, type SectionProps } from './listingPage'

type Place = Pick<SectionProps, 'listing' | 'city'>

const showBuilding = (building: Building, { listing, city }: Place): void =>
  NavigationHelpers.push('NeighbourhoodOrBuildingPage', { building, city, initial_route_key: placeTabOf(listing) })

async function findDevelopment({ id }: Building, { city }: Place) {
  const building = await BuildingModel.find_new_development(id)
  return () => NavigationHelpers.push('NewDevelopmentDetails', { building, city })
}

export const openBuilding = ({ building, ...place }: SectionProps): void =>
  void openOnce(async () =>
    building.is_new_development ? findDevelopment(building, place) : () => showBuilding(building, place),
  )

/** For an estate or a phase, of which only the name is at hand. */
export const openParentBuilding = (parent: Building, place: Place): void =>
  void openOnce(async () => {
    if (parent.is_new_development) return findDevelopment(parent, place)
    const building = await BuildingModel.find(parent.id)
    return () => showBuilding(building, place)
  })

export const openNeighbourhood = ({ listing, neighbourhood, city }: SectionProps): void =>
  void openOnce(
    async () => () =>
      NavigationHelpers.push('NeighbourhoodOrBuildingPage', {
        neighbourhood,
        city,
        initial_route_key: placeTabOf(listing),
      }),
  )
