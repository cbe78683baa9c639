import { refreshSavedSearches } from '../../common/criteria/refreshSavedSearches'
import type { Channel } from '../../common/notifications/FollowingItemSubscriptionSetting'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { serviceAddress } from '../../core/web/serviceAddress'
import { followingKinds, refreshFollowings, replaceFollowings } from '../useFollowings'

/** Turns off every notification of the channel. The lists then show it, as they do what a lost reply would have told. */
export async function unsubscribeFromAll(channel: Channel): Promise<void> {
  const action = channel === 'mobile' ? 'disable_all_app_notifications' : 'disable_all_email_notifications'
  let reload = refreshFollowings
  try {
    await AuthenticationUtils.ajax_with_auth_promise({
      url: serviceAddress(['my', 'notifications', action]),
      method: 'PATCH',
    })
    reload = replaceFollowings
  } finally {
    refreshSavedSearches().catch(() => {})
    void reload(followingKinds)
  }
}
