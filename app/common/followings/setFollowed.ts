import { UserContext, useUserContext } from '../../core/stores/UserContext'
import { inTurn } from '../../core/web/inTurn'
import { unlessGone } from '../../core/web/unlessGone'
import { type Followable, isPlace, keyOf, kindOf } from './Followable'
import { ALL_NEWS, choiceMembers } from './FollowChoices'
import { refreshFollowings } from './followingLists'
import { isHeldAsFollowed, noteFollowing, noteUnfollowed } from './followingRecords'
import { fulfil, getWish, useWish, type Wishable } from './wishes'

const wishFor = (thing: Followable): Wishable => ({ name: `follow ${keyOf(thing)}`, list: kindOf(thing).list })

export function useIsFollowed(thing: Followable): boolean {
  const wish = useWish<boolean>(wishFor(thing))
  const isHeld = useUserContext((user) => isHeldAsFollowed(user, thing))
  return wish ?? isHeld
}

export const isFollowed = (thing: Followable): boolean =>
  getWish<boolean>(wishFor(thing)) ?? isHeldAsFollowed(UserContext.getState(), thing)

/**
 * Follows something or stops it. Every button of it turns at once, and back if it fails, of which the user is told.
 * Resolves with whether it was done and still is what the user wants.
 */
export async function setFollowed(thing: Followable, isWanted: boolean): Promise<boolean> {
  const { list, follow, unfollow } = kindOf(thing)
  const isDone = await fulfil(wishFor(thing), isWanted, async () => {
    await inTurn('followings', keyOf(thing), () => (isWanted ? follow(thing.id) : unlessGone(unfollow(thing.id))))
    if (isWanted) noteFollowing(thing, newFollowing(thing))
    else noteUnfollowed(thing)
  })
  void refreshFollowings([list])
  return isDone
}

function newFollowing(thing: Followable) {
  const { content, mobile, email } = kindOf(thing)
  return {
    [mobile[1]]: 'daily',
    ...(email && { [email[1]]: 'daily' }),
    ...(isPlace(thing) && choiceMembers(content, ALL_NEWS)),
  }
}
