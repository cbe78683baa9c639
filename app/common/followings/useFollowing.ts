import { use } from 'react'

import { UserContext } from '../../core/contexts/UserContext'
import { t } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { showToast } from '../blocks/sheets/toast'
import { type Place, setFollowed, useIsFollowed } from './followedPlaces'
import { FollowSelectionContext } from './FollowSelectionContext'

/** Whether the user follows the place, and what a tap on its button does. Whoever isn't signed in signs in first. */
export function useFollowing(place: Place) {
  const sheet = use(FollowSelectionContext)
  const isFollowed = useIsFollowed(place)

  const follow = async () => {
    if (await setFollowed(place, true)) sheet.open(place)
  }
  const unfollow = async () => {
    sheet.close()
    await unfollowAndTell(place)
  }
  const toggle = () => {
    const isSignedIn = UserContext.getState().loggedIn
    if (isFollowed) {
      if (isSignedIn) void unfollow()
    } else if (isSignedIn) void follow()
    else NavigationHelpers.navigate('SignIn', { callback: follow })
  }
  return { isFollowed, toggle }
}

export async function unfollowAndTell(place: Place): Promise<void> {
  if (await setFollowed(place, false)) showToast(t('buildings.stopped_following', { target_name: place.name }))
}
