/*
 * Holds a list for display that starts afresh when the screen gains focus and is merged by
 * keepUnfollowed at other changes.
 */
import { useIsFocused } from '@react-navigation/core'
import { useState } from 'react'

import type { Followings } from '../useFollowings'
import { keepUnfollowed } from './keepUnfollowed'

/** Together with what the user has unfollowed since he came to the screen. */
export function useFollowingsOfVisit(followings: Followings): Followings {
  const isFocused = useIsFocused()
  const [visit, setVisit] = useState({ isFocused, followings, shown: followings })
  // Setting state during rendering ends here after one more pass, as the stored values then equal
  // the current ones.
  if (visit.followings !== followings || visit.isFocused !== isFocused) {
    const hasCome = isFocused && !visit.isFocused
    setVisit({ isFocused, followings, shown: hasCome ? followings : keepUnfollowed(visit.shown, followings) })
  }
  return visit.shown
}
