import { useState } from 'react'

import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { BottomSheet } from '../blocks/sheets/BottomSheet'
import { showToast } from '../blocks/sheets/toast'
import { UnfollowConfirmation } from '../followings/UnfollowConfirmation'
import type { SetNotificationSettings } from './changeFrequency'
import type { Channel, FollowingItemSubscriptionSetting } from './FollowingItemSubscriptionSetting'
import { FollowSelectionScreen } from './FollowSelectionScreen'
import { isPlaceType, type PlaceSetting, setPlaceFollowed } from './placeFollowing'
import { SelectionScreen } from './SelectionScreen'
import { SubscriptionScreen } from './SubscriptionScreen'
import { usePlaceChoices } from './usePlaceChoices'
import type { useSubscriptionSheet } from './useSubscriptionSheet'

const STOPS = ['65%']
const CONFIRMING_STOPS = ['40%', '65%']

type Props = ReturnType<typeof useSubscriptionSheet>['props'] & {
  /** A channel without a value isn't offered then; else it is off. */
  nullValueEqDisabled: boolean
  /** For market news, whose state the caller holds. */
  setNotificationSettingsObj?: SetNotificationSettings
}

/** The sheet in which the user changes how he hears of what he follows or has saved, and stops following a place. */
export function UpdateSubscriptionOverlay({
  followingItemSubscriptionSetting: setting,
  showUpdateSubscriptionOverlay: isShown,
  setShowUpdateSubscriptionOverlay: setIsShown,
  opening,
  closeThisOpening,
  ...rest
}: Props) {
  const [isConfirming, setIsConfirming] = useState(false)
  return (
    <BottomSheet
      isOpen={isShown}
      onOpenChange={(isOpen) => {
        setIsShown(isOpen)
        if (!isOpen) setIsConfirming(false)
      }}
      stops={isConfirming ? CONFIRMING_STOPS : STOPS}
    >
      {setting ? (
        <SheetContent
          key={opening}
          setting={setting}
          isConfirming={isConfirming}
          setIsConfirming={setIsConfirming}
          close={closeThisOpening}
          {...rest}
        />
      ) : null}
    </BottomSheet>
  )
}

type ContentProps = Pick<Props, 'nullValueEqDisabled' | 'setNotificationSettingsObj'> & {
  setting: FollowingItemSubscriptionSetting
  isConfirming: boolean
  setIsConfirming: (isConfirming: boolean) => void
  close: () => void
}

function SheetContent({ setting, isConfirming, setIsConfirming, close, ...rest }: ContentProps) {
  const { t } = useLocalizationContext()
  const [page, setPage] = useState<'overview' | 'following' | Channel>(setting.follow_type ? 'following' : 'overview')
  const { choices, choose } = usePlaceChoices(setting)
  const back = () => setPage('overview')

  const stopFollowing = async () => {
    close()
    try {
      await setPlaceFollowed(setting as PlaceSetting, false)
      showToast(t('buildings.stopped_following', { target_name: setting.name ?? '' }))
    } catch {
      showToast(t('commons.errors.try_again'), { kind: 'error' })
    }
  }

  if (isConfirming)
    return (
      <UnfollowConfirmation
        name={setting.name ?? ''}
        onBack={() => setIsConfirming(false)}
        onConfirm={() => void stopFollowing()}
      />
    )
  if (page === 'mobile' || page === 'email')
    return <SelectionScreen setting={setting} channel={page} onBack={back} onDone={close} {...rest} />
  if (page === 'following' && choices)
    return (
      <FollowSelectionScreen
        name={setting.follow_type && (setting.name ?? '')}
        choices={choices}
        onChoose={choose}
        onLastTurnedOff={() => setIsConfirming(true)}
        onBack={back}
      />
    )
  return (
    <SubscriptionScreen
      setting={setting}
      choices={isPlaceType(setting.type) ? choices : undefined}
      nullValueEqDisabled={rest.nullValueEqDisabled}
      onOpen={setPage}
    />
  )
}
