/*
 * Puts the pages for changing one item's notifications into a sheet and switches between them. The
 * overlay takes its state from useSubscriptionSheet and renders content once there is a setting.
 * SheetContent holds the current page: the overview opens a channel or the following page, and
 * back returns to the overview. Confirming a channel closes this opening of the sheet, or goes to
 * showFrequency if the user has left the page by then.
 */
import { useState } from 'react'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { SheetBar } from '../blocks/sheets/SheetBar'
import type { Followable } from '../followings/Followable'
import type { Channel } from '../followings/followedKinds'
import { type Asking, FollowSheet } from '../followings/FollowSheet'
import { FollowTypeSelection } from '../followings/FollowTypeSelection'
import type { SetNotificationSettings } from './changeFrequency'
import type { FollowingItemSubscriptionSetting } from './FollowingItemSubscriptionSetting'
import { SelectionScreen } from './SelectionScreen'
import { SubscriptionScreen } from './SubscriptionScreen'
import type { useSubscriptionSheet } from './useSubscriptionSheet'

/**
 * Kept outside the component so that each render passes the same array.
 */
const STOPS = ['65%']

/**
 * Takes the hook's props by their inferred type, so a change to what the hook returns shows up
 * here when types are checked.
 */
type Props = ReturnType<typeof useSubscriptionSheet>['props'] & {
  /** A channel without a value isn't offered then; else it is off. */
  nullValueEqDisabled: boolean
  /** For market news, whose state the caller holds. */
  setNotificationSettingsObj?: SetNotificationSettings
}

/** The sheet in which the user changes how he hears of what he follows or has saved, and stops following a place. */
export const UpdateSubscriptionOverlay = ({
  followingItemSubscriptionSetting: setting,
  showUpdateSubscriptionOverlay: isShown,
  setShowUpdateSubscriptionOverlay: setIsShown,
  opening,
  closeThisOpening,
  ...rest
}: Props) => (
  <FollowSheet isOpen={isShown} onOpenChange={setIsShown} stops={STOPS}>
    {(asking) =>
      setting ? (
        <SheetContent key={opening} setting={setting} asking={asking} close={closeThisOpening} {...rest} />
      ) : null
    }
  </FollowSheet>
)

type ContentProps = Pick<Props, 'nullValueEqDisabled' | 'setNotificationSettingsObj' | 'showFrequency'> & {
  setting: FollowingItemSubscriptionSetting
  asking: Asking
  close: () => void
}

/**
 * Keyed by the opening, so each new one mounts it afresh. Without the key, the page left open last
 * time could still show for the next item.
 */
function SheetContent({
  setting,
  asking,
  close,
  nullValueEqDisabled,
  setNotificationSettingsObj,
  showFrequency,
}: ContentProps) {
  const { t } = useLocalizationContext()
  // Channel names double as page names, which lets onOpen be setPage itself and lets the page be
  // passed on as the channel.
  const [page, setPage] = useState<'overview' | 'following' | Channel>('overview')
  const { id, type, name } = setting
  // Saved searches and market news can't be followed. Ruling them out also narrows the type to one
  // that Followable accepts.
  const followed: Followable | undefined = type === 'ls' || type === 'mn' ? undefined : { id, type, name }
  // Leaving a channel's page unmounts it but doesn't stop a change that is being sent. Its result
  // then arrives through onLateChange.
  const back = () => setPage('overview')

  if (page === 'mobile' || page === 'email')
    return (
      <SelectionScreen
        setting={setting}
        channel={page}
        setNotificationSettingsObj={setNotificationSettingsObj}
        onBack={back}
        onDone={close}
        onLateChange={(frequency) => showFrequency(setting, page, frequency)}
      />
    )
  // The check of followed satisfies the types, since the row that leads here is shown for places
  // alone.
  if (page === 'following' && followed)
    return (
      <FollowTypeSelection
        place={followed}
        head={<SheetBar title={t('more.following_setting')} left={{ title: t('commons.back'), onPress: back }} />}
        close={close}
        {...asking}
      />
    )
  return (
    <SubscriptionScreen
      setting={setting}
      followed={followed}
      nullValueEqDisabled={nullValueEqDisabled}
      onOpen={setPage}
    />
  )
}
