import { refreshSavedSearches } from '../../common/criteria/refreshSavedSearches'
import type { Channel } from '../../common/followings/followedKinds'
import { followingLists, refreshFollowings } from '../../common/followings/followingLists'
import { UserContext } from '../../core/stores/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { inTurn } from '../../core/web/inTurn'
import { serviceAddress } from '../../core/web/serviceAddress'

/** Turns off every notification of the channel. The lists then show it, as they do what a lost reply would have told. */
export async function unsubscribeFromAll(channel: Channel): Promise<void> {
  const action = channel === 'mobile' ? 'disable_all_app_notifications' : 'disable_all_email_notifications'
  let reload = () => refreshFollowings(followingLists)
  try {
    const url = serviceAddress(['my', 'notifications', action])
    const send = () => AuthenticationUtils.ajax_with_auth_promise({ url, method: 'PATCH' })
    await inTurn('savedSearches', action, () => inTurn('followings', action, send))
    reload = replaceFollowings
  } finally {
    refreshSavedSearches().catch(() => {})
    void reload()
  }
}

/** A list that can't be read anew is outdated, and counts as not loaded. */
async function replaceFollowings(): Promise<void> {
  const before = UserContext.getState()
  await refreshFollowings(followingLists)
  const outdated = followingLists.filter((list) => UserContext.getState()[list] === before[list])
  UserContext.setState(Object.fromEntries(outdated.map((list) => [list, null])))
}
