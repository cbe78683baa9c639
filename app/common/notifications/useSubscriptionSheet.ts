import { useState } from 'react'

import type { Channel } from '../followings/followedKinds'
import type { FollowingItemSubscriptionSetting, FrequencyCode } from './FollowingItemSubscriptionSetting'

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
      /** For the item that was changed, if the sheet is still or again open for it. */
      showFrequency: ({ id, type }: FollowingItemSubscriptionSetting, channel: Channel, frequency: FrequencyCode) =>
        setSheet((last) =>
          last.setting?.id === id && last.setting.type === type
            ? { ...last, setting: { ...last.setting, [channel]: frequency } }
            : last,
        ),
    },
  }
}
