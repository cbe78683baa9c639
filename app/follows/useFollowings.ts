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

export type FollowingKind = keyof typeof stores
export const followingKinds = Object.keys(stores) as FollowingKind[]

/** What the user follows, of each kind; null where it isn't loaded. */
export type Followings = Pick<ReturnType<typeof UserContext.getState>, FollowingKind>

const pickFollowings = (user: Followings) =>
  Object.fromEntries(followingKinds.map((kind) => [kind, user[kind]])) as Followings

/** Reads these kinds anew; one that fails keeps what it holds. */
export async function refreshFollowings(chosen: FollowingKind[]): Promise<void> {
  await Promise.all(
    chosen.map(async (kind) => {
      const followings = await stores[kind].refresh_all_followings_promise()
      if (followings) UserContext.setState({ [kind]: followings })
    }),
  )
}

/** After changes that the held lists lack: one that can't be read anew counts as not loaded. */
export async function replaceFollowings(chosen: FollowingKind[]): Promise<void> {
  const before = UserContext.getState()
  await refreshFollowings(chosen)
  const outdated = chosen.filter((kind) => UserContext.getState()[kind] === before[kind])
  UserContext.setState(Object.fromEntries(outdated.map((kind) => [kind, null])))
}

/** Asks again for the kinds that failed to load. */
export const loadMissingFollowings = () =>
  refreshFollowings(followingKinds.filter((kind) => UserContext.getState()[kind] === null))

export function useFollowings() {
  const loggedIn = useUserContext((user) => user.loggedIn)
  const followings = useUserContext(useShallow(pickFollowings))
  const { isLoading, retry } = useLoader(loggedIn, async () => {
    if (!loggedIn) return
    await AppInitializers.run_initializers_promise(true).catch(() => undefined)
    await loadMissingFollowings()
  })
  const isComplete = followingKinds.every((kind) => followings[kind] !== null)
  return { followings, isComplete, isLoading: isLoading && !isComplete, retry }
}
