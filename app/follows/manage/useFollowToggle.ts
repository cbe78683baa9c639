/*
 * Gives back a callback that saves the change first and only then reacts: an error toast if saving
 * failed, nothing more for an item that isn't a place, otherwise a toast or the settings sheet.
 */
import { useNavigation } from '@react-navigation/core'

import { showToast } from '../../common/blocks/sheets/toast'
import type { FollowingItemSubscriptionSetting } from '../../common/notifications/FollowingItemSubscriptionSetting'
import { followTypeOf, isPlaceType } from '../../common/notifications/placeFollowing'
import { t } from '../../core/i18n'
import { setItemFollowed } from './setItemFollowed'

type Setting = FollowingItemSubscriptionSetting

/** Unfollows an item or follows it again. Of a place the user is then told, or asked what he wants to hear. */
export function useFollowToggle(openSheet: (setting: Setting) => void) {
  const navigation = useNavigation()
  return async (setting: Setting, isFollowed: boolean) => {
    const { id, type, name = '' } = setting
    try {
      // Awaited before any feedback, so a failure ends in the catch and neither of the later
      // messages can contradict it.
      await setItemFollowed(setting, isFollowed)
    } catch {
      showToast(t('commons.errors.try_again'), { kind: 'error' })
      return
    }
    if (!isPlaceType(type)) return
    // Saving takes time and the user may have left meanwhile, so the sheet opens only if the
    // screen still has focus. The toast appears either way.
    if (!isFollowed) showToast(t('buildings.stopped_following', { target_name: name }))
    else if (navigation.isFocused())
      openSheet({
        id,
        type,
        name,
        follow_type: followTypeOf(type),
        following: { rental: true, sale: true, transactions: true },
      })
  }
}
