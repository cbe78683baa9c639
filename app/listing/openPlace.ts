/*
 * Opens the pages of the places a listing belongs to. For buildings, openPage receives a function
 * that looks the page up; the neighbourhood is already at hand and is pushed directly. Each way in
 * passes on the tab that placeTabOf derives from the listing.
 */
import { findBuildingPage } from '../common/opening/findBuildingPage'
import { openPage } from '../common/opening/openPage'
import { BuildingModel } from '../core/models/BuildingModel'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { Building } from '../core/records'
import { placeTabOf, type SectionProps } from './listingPage'

type Place = Pick<SectionProps, 'listing' | 'city'>

export const openBuilding = ({ building, city, listing }: SectionProps): void =>
  void openPage(() => findBuildingPage(building, city, placeTabOf(listing)))

/** For an estate or a phase, of which only the name is at hand. */
export const openParentBuilding = (parent: Building, { city, listing }: Place): void =>
  void openPage(async () => {
    // A new development is used as it is, while any other parent is fetched by its id first. The
    // fetch runs inside the function given to openPage, so a failure rejects that function's
    // promise.
    const building = parent.is_new_development ? parent : await BuildingModel.find(parent.id)
    return findBuildingPage(building, city, placeTabOf(listing))
  })

export const openNeighbourhood = ({ listing, neighbourhood, city }: SectionProps): void =>
  NavigationHelpers.push('NeighbourhoodOrBuildingPage', {
    neighbourhood,
    city,
    initial_route_key: placeTabOf(listing),
  })
