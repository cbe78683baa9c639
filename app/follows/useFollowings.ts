import { useShallow } from 'zustand/react/shallow'

import { useLoader } from '../common/loading/useLoader'
import { UserContext, useUserContext } from '../core/contexts/UserContext'
import { AppInitializers } from '../core/start/AppInitializers'
import {
  BuildingFollowingsController,
  CountryFollowingsController,
  FollowedLandmarksAuthenticationData,
  FollowedPublicTransportStopsAuthenticationData,
  FollowedSchoolsAuthenticationData,
  FollowedSpecialCategoriesAuthenticationData,
  FollowedStreetsAuthenticationData,
  NeighbourhoodFollowingsController,
} from '../core/stores/followings'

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

type Kind = keyof typeof stores
const kinds = Object.keys(stores) as Kind[]

/** What the user follows, of each kind; null where it isn't loaded. */
export type Followings = Pick<ReturnType<typeof UserContext.getState>, Kind>

const pickFollowings = (user: Followings) => Object.fromEntries(kinds.map((kind) => [kind, user[kind]])) as Followings

/** Reads these kinds anew; one that fails keeps what it holds. */
export async function refreshFollowings(chosen: Kind[]): Promise<void> {
  await Promise.all(
    chosen.map(async (kind) => {
      const followings = await stores[kind].refresh_all_followings_promise()
      if (followings) UserContext.setState({ [kind]: followings })
    }),
  )
}

/** Asks again for the kinds that failed to load. */
export const loadMissingFollowings = () =>
  refreshFollowings(kinds.filter((kind) => UserContext.getState()[kind] === null))

export function useFollowings() {
  const loggedIn = useUserContext((user) => user.loggedIn)
  const followings = useUserContext(useShallow(pickFollowings))
  const { isLoading, retry } = useLoader(loggedIn, async () => {
    if (!loggedIn) return
    await AppInitializers.run_initializers_promise(true).catch(() => undefined)
    await loadMissingFollowings()
  })
  const isComplete = kinds.every((kind) => followings[kind] !== null)
  return { followings, isComplete, isLoading: isLoading && !isComplete, retry }
}
