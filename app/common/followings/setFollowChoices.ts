/*
 * Shows a change of the follow choices at once and sends it after a short pause. The choices wait
 * as a wish, which the hook prefers to the stored record; `fulfil` withdraws it if sending fails.
 * The request shares its turn with following and unfollowing the same place, and the record is
 * changed after the service has accepted.
 */
import { delay } from 'es-toolkit'
import { useShallow } from 'zustand/react/shallow'

import { useUserContext } from '../../core/stores/UserContext'
import { inSession } from '../../core/session/inSession'
import { inTurn } from '../../core/web/inTurn'
import { unlessGone } from '../../core/web/unlessGone'
import { type Followable, keyOf, kindOf } from './Followable'
import { choiceMembers, type FollowChoices, choicesIn } from './FollowChoices'
import { followingOf, noteFollowing } from './followingRecords'
import { isFollowed } from './setFollowed'
import { takeForUnfollowed } from './tellUnfollowed'
import { fulfil, useWish, type Wishable } from './wishes'

/** A burst of changes is sent as one. */
const PAUSE = 100

const wishFor = (place: Followable): Wishable => ({ name: `choices ${keyOf(place)}`, list: kindOf(place).list })

export function useFollowChoices(place: Followable): FollowChoices {
  const wish = useWish<FollowChoices>(wishFor(place))
  const held = useUserContext(useShallow((user) => choicesIn(kindOf(place).content, followingOf(user, place) ?? {})))
  return wish ?? held
}

/** Sends what the user wants to hear of, unless he has stopped following the place. What fails is taken back. */
export const setFollowChoices = (place: Followable, choices: FollowChoices): Promise<boolean> =>
  fulfil(wishFor(place), choices, async (isStillWanted) => {
    await inSession(() => delay(PAUSE))
    // A newer call within the pause has replaced this wish, so this one ends without a request.
    if (!isStillWanted()) return
    const { rental, sale, transactions } = choices
    // One choice for transactions sets both the rental and the sale option.
    const options = { rental, sale, rental_transactions: transactions, sale_transactions: transactions }
    await inTurn('followings', keyOf(place), async () => {
      // Asked within the turn, because an unfollow queued earlier may have changed the answer.
      if (!isFollowed(place)) return
      const { setOptions, content } = kindOf(place)
      // A kind without `setOptions` has nothing to send, so its choices are just noted in the
      // list.
      if (setOptions && !(await unlessGone(setOptions(place.id, options)))) return takeForUnfollowed(place)
      noteFollowing(place, choiceMembers(content, choices))
    })
  })
