import { use } from 'react'

import { UserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { type Followable, isPlace } from './Followable'
import { FollowSelectionContext } from './FollowSelectionContext'
import { setFollowed, useIsFollowed } from './setFollowed'
import { tellUnfollowed } from './tellUnfollowed'

/**
 * Whether the user follows something, and what a tap on its button does. Whoever isn't signed in signs up first, or
 * signs in where most have an account.
 */
export function useFollowing(thing: Followable, { show_sign_in = false } = {}) {
  const sheet = use(FollowSelectionContext)
  const isFollowed = useIsFollowed(thing)

  const follow = async () => {
    if ((await setFollowed(thing, true)) && isPlace(thing)) sheet.open(thing)
  }
  const toggle = () => {
    if (isFollowed) {
      sheet.close()
      void unfollow(thing)
    } else if (UserContext.getState().loggedIn) void follow()
    else NavigationHelpers.navigate('SignIn', { show_sign_in, callback: follow })
  }
  return { isFollowed, toggle }
}

export async function unfollow(thing: Followable): Promise<void> {
  const isDone = await setFollowed(thing, false)
  if (isDone && isPlace(thing)) tellUnfollowed(thing)
}
