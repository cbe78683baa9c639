/*
 * Lists the notification settings of one item: a row for each channel and, for a place, one for
 * what is followed about it. A row that can be changed reports its page through onOpen, and the
 * parent decides what to show next. The channel rows read the setting they are given, while the
 * following row takes its choices from useFollowChoices.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { MenuRow } from '../blocks/lists/MenuRow'
import { SheetScrollView } from '../blocks/sheets/BottomSheet'
import { type Followable, isPlace } from '../followings/Followable'
import type { Channel } from '../followings/followedKinds'
import { useFollowChoices } from '../followings/setFollowChoices'
import { choicesText } from './choicesText'
import type { FollowingItemSubscriptionSetting } from './FollowingItemSubscriptionSetting'

type Props = {
  setting: FollowingItemSubscriptionSetting
  /** That the setting is of, if it can be followed. */
  followed?: Followable
  /**
   * Decides what null means: not offered if true, off if false.
   */
  nullValueEqDisabled: boolean
  /**
   * Gets the name of the page to open, which is either the channel of the row or "following".
   */
  onOpen: (page: Channel | 'following') => void
}

export function SubscriptionScreen({ setting, followed, nullValueEqDisabled, onOpen }: Props) {
  const { t } = useLocalizationContext()
  // A plain function that returns a row, not a component, so it can use the setting and t of this
  // render.
  const channelRow = (channel: Channel) => {
    const label = t(`follows.${channel}_frequency`)
    const frequency = setting[channel]
    // The key counts first, then the value. For a setting of just { mobile: null }, email shows a
    // dash in any case, as its key is missing. Mobile shows "off" when nullValueEqDisabled is
    // false and a dash when it is true.
    const isOffered = channel in setting && !(nullValueEqDisabled && frequency == null)
    // A channel that isn't offered gets a row without onPress, so its page can't be opened from
    // here.
    return isOffered ? (
      <MenuRow label={label} value={t(`commons.${frequency || 'off'}`)} onPress={() => onOpen(channel)} />
    ) : (
      <View style={styles.notOffered}>
        <Text style={[styles.grey, styles.label]}>{label}</Text>
        <Text style={styles.grey}>-</Text>
      </View>
    )
  }
  return (
    <SheetScrollView>
      <Text role="heading" style={styles.title}>
        {t('more.notification_setting')}
      </Text>
      {channelRow('mobile')}
      {channelRow('email')}
      {followed && isPlace(followed) ? <ChoicesRow place={followed} onPress={() => onOpen('following')} /> : null}
    </SheetScrollView>
  )
}

/**
 * A component of its own because of its hook: useFollowChoices needs a place, and hooks can't be
 * called conditionally within SubscriptionScreen.
 */
function ChoicesRow({ place, onPress }: { place: Followable; onPress: () => void }) {
  const { t } = useLocalizationContext()
  const choices = useFollowChoices(place)
  return (
    <MenuRow label={t('singular_detail_pages.commons.following')} value={choicesText(choices, t)} onPress={onPress} />
  )
}

const styles = StyleSheet.create({
  title: { ...TextStyles.title, padding: Spacings.L, textAlign: 'center' },
  notOffered: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
  },
  label: { flex: 1 },
  grey: { ...TextStyles.body, color: AppColors.GRAY_FOR_INACTIVE_COMPONENT },
})
