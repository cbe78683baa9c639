/*
 * Leads through three steps in one sheet: choose email or mobile, confirm, and read that it is
 * done. The caller owns whether the sheet is open, while the content keeps the step. The step
 * isn't stored as such but follows from two channels, the one chosen and the one finished. The
 * request itself is made by unsubscribeFromAll.
 */
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'

import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { Icon } from '../../common/blocks/pictures/Icon'
import { BottomSheet, SheetScrollView } from '../../common/blocks/sheets/BottomSheet'
import { SheetConfirmation } from '../../common/blocks/sheets/SheetConfirmation'
import { useSend } from '../../common/feedback/useSend'
import type { Channel } from '../../common/followings/followedKinds'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { unsubscribeFromAll } from './unsubscribeFromAll'

const STOPS = [379]

type Props = { showOverlay: boolean; setShowOverlay: (isShown: boolean) => void }

/** Turns off all that one channel brings. */
export const ManageAllNotificationsOverlay = ({ showOverlay, setShowOverlay }: Props) => (
  <BottomSheet isOpen={showOverlay} onOpenChange={setShowOverlay} stops={STOPS}>
    <SheetContent />
  </BottomSheet>
)

/**
 * Without a channel the choice is shown; with 'email' chosen and nothing finished, the
 * confirmation; once doneFor is 'email' too, the closing remark. The checks rely on this order,
 * since both channels are undefined at first and would count as equal.
 */
function SheetContent() {
  const { t } = useLocalizationContext()
  const [channel, setChannel] = useState<Channel>()
  // Holds the channel rather than a boolean, so that a finished 'email' can't pass for a finished
  // 'mobile'.
  const [doneFor, setDoneFor] = useState<Channel>()
  const { isSending, send } = useSend('unsubscribe from all')

  if (!channel)
    return (
      <SheetScrollView>
        <Text role="heading" style={styles.title}>
          {t('more.notification_setting')}
        </Text>
        {(['email', 'mobile'] as const).map((each) => (
          <MenuRow
            key={each}
            icon="notifications-off-outline"
            label={t(`my_notifications.unsubscribe.${each}`)}
            onPress={() => setChannel(each)}
          />
        ))}
      </SheetScrollView>
    )
  if (doneFor === channel)
    return (
      <SheetScrollView contentContainerStyle={styles.done}>
        <Icon name="checkmark-circle" size={56} color={AppColors.GREEN} />
        <Text style={styles.remark}>{t(`my_notifications.remarks_unsubscribe.${channel}`)}</Text>
      </SheetScrollView>
    )
  // Going back clears the channel, which brings the choice up again. doneFor is set only after
  // unsubscribeFromAll has resolved, so a rejected request never leads to the remark and the
  // confirmation stays.
  return (
    <SheetConfirmation
      title={t('my_notifications.unsubscribe.title')}
      question={t(`my_notifications.confirm_unsubscribe.${channel}`)}
      back={t('commons.cancel')}
      isBusy={isSending}
      onBack={() => setChannel(undefined)}
      onConfirm={() => void send(() => unsubscribeFromAll(channel).then(() => setDoneFor(channel)))}
    />
  )
}

const styles = StyleSheet.create({
  title: { ...TextStyles.title, padding: Spacings.L, textAlign: 'center' },
  done: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.L, padding: Spacings.XL },
  remark: { ...TextStyles.body, textAlign: 'center' },
})
