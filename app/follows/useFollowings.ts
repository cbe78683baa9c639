/*
 * Reads the user's lists from the store and, after login, asks again for those that are null. The
 * loader itself returns no data: the lists reach the screen through the store.
 */
import { useShallow } from 'zustand/react/shallow'

import { type FollowingList, followingLists, refreshFollowings } from '../common/followings/followingLists'
import { useLoader } from '../common/loading/useLoader'
import { UserContext, useUserContext } from '../core/stores/UserContext'
import { loadedAtStart } from '../core/start/loadedAtStart'

/** What the user follows, of each kind; null where it isn't loaded. */
export type Followings = Pick<ReturnType<typeof UserContext.getState>, FollowingList>

const pickFollowings = (user: Followings) =>
  Object.fromEntries(followingLists.map((list) => [list, user[list]])) as Followings

/** Asks again for the lists that failed to load. */
export const loadMissingFollowings = () =>
  refreshFollowings(followingLists.filter((list) => UserContext.getState()[list] === null))

export function useFollowings() {
  const loggedIn = useUserContext((user) => user.loggedIn)
  // The selector builds a new object at each call. The shallow comparison looks at the lists
  // inside it, so an unrelated change to the user causes no render.
  const followings = useUserContext(useShallow(pickFollowings))
  const { isLoading, retry } = useLoader(loggedIn, async () => {
    if (!loggedIn) return
    // Comes first, so that the null check sees what the start has already loaded.
    await loadedAtStart('followings')
    await loadMissingFollowings()
  })
  const isComplete = followingLists.every((list) => followings[list] !== null)
  return { followings, isComplete, isLoading: isLoading && !isComplete, retry }
}
