import { useState } from 'react'

import type { FollowingItemSubscriptionSetting } from './FollowingItemSubscriptionSetting'

/** Opens the `UpdateSubscriptionOverlay` of a list for one of its items. */
export function useSubscriptionSheet() {
  const [setting, setSetting] = useState<FollowingItemSubscriptionSetting>()
  const [isShown, setIsShown] = useState(false)
  return {
    open(item: FollowingItemSubscriptionSetting) {
      setSetting(item)
      setIsShown(true)
    },
    props: {
      followingItemSubscriptionSetting: setting,
      showUpdateSubscriptionOverlay: isShown,
      setShowUpdateSubscriptionOverlay: setIsShown,
    },
  }
}
