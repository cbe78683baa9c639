/*
 * Binds each list of followings in the user's state to the loader that fills it. The keys of one
 * table double as members of `UserContext` and as the list names passed around in this folder, so
 * both must stay the same words. Lists arrive by two ways, an initializer registered at start and
 * a later refresh of chosen lists, and either way the whole list is replaced.
 */
import { UserContext } from '../../core/stores/UserContext'
import {
  BuildingFollowingsController,
  CountryFollowingsController,
  FollowedLandmarksAuthenticationData,
  FollowedPublicTransportStopsAuthenticationData,
  FollowedSchoolsAuthenticationData,
  FollowedSpecialCategoriesAuthenticationData,
  FollowedStreetsAuthenticationData,
  NeighbourhoodFollowingsController,
} from '../../core/loaders/followings'

/** In the order in which they load at a start. */
const stores = {
  buildingFollowings: BuildingFollowingsController,
  neighbourhoodFollowings: NeighbourhoodFollowingsController,
  countryFollowings: CountryFollowingsController,
  schoolFollowings: FollowedSchoolsAuthenticationData,
  landmarkFollowings: FollowedLandmarksAuthenticationData,
  publicTransportStopFollowings: FollowedPublicTransportStopsAuthenticationData,
  streetFollowings: FollowedStreetsAuthenticationData,
  specialCategoriesFollowings: FollowedSpecialCategoriesAuthenticationData,
}

export type FollowingList = keyof typeof stores
/**
 * `Object.keys` is typed as `string[]`, hence the cast; it keeps the order of the entries above.
 */
export const followingLists = Object.keys(stores) as FollowingList[]

/** Reads these lists anew; one that fails keeps what it holds. */
export async function refreshFollowings(chosen: FollowingList[]): Promise<void> {
  await Promise.all(
    chosen.map(async (list) => {
      const followings = await stores[list].refresh_all_followings_promise()
      // An empty array is truthy and does replace the list; a falsy reply writes nothing.
      if (followings) UserContext.setState({ [list]: followings })
    }),
  )
}

/** Has the start-up registry load all of them. */
export function loadFollowingsAtStart(): void {
  for (const list of followingLists) {
    stores[list].add_initializer((followings: object[]) => UserContext.setState({ [list]: followings }))
  }
}
