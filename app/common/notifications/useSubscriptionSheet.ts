import { useState } from 'react'

import type { FollowingItemSubscriptionSetting } from './FollowingItemSubscriptionSetting'

/** Opens the `UpdateSubscriptionOverlay` of a list for one of its items. */
export function useSubscriptionSheet() {
  const [sheet, setSheet] = useState<{ setting?: FollowingItemSubscriptionSetting; opening: number; isShown: boolean }>(
    {
      opening: 0,
      isShown: false,
    },
  )
  const { setting, opening, isShown } = sheet
  return {
    open: (item: FollowingItemSubscriptionSetting) =>
      setSheet((last) => ({ setting: item, opening: last.opening + 1, isShown: true })),
    props: {
      followingItemSubscriptionSetting: setting,
      opening,
      showUpdateSubscriptionOverlay: isShown,
      setShowUpdateSubscriptionOverlay: (isShownNow: boolean) => setSheet((last) => ({ ...last, isShown: isShownNow })),
      /** Leaves a sheet alone that was opened since. */
      closeThisOpening: () => setSheet((last) => (last.opening === opening ? { ...last, isShown: false } : last)),
    },
  }
}
