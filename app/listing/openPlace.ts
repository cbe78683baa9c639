import { openOnce } from '../common/listings/openOnce'
import { BuildingModel } from '../core/models/BuildingModel'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { placeTabOf, type SectionProps } from './listingPage'

export function openBuilding({ listing, building, city }: SectionProps): void {
  const initial_route_key = placeTabOf(listing)
  if (!building.is_new_development) {
    return NavigationHelpers.push('NeighbourhoodOrBuildingPage', { building, city, initial_route_key })
  }
  void openOnce(async () => {
    const development = await BuildingModel.find_new_development(building.id)
    return () => NavigationHelpers.push('NewDevelopmentDetails', { building: development, city })
  })
}

export const openNeighbourhood = ({ listing, neighbourhood, city }: SectionProps): void =>
  NavigationHelpers.push('NeighbourhoodOrBuildingPage', {
    neighbourhood,
    city,
    initial_route_key: placeTabOf(listing),
  })
