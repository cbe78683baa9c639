/*
 * Shows a banner that opens the phone's settings when tapped. It doesn't check any permission
 * itself; the screen that places it decides when it is needed.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { openSettings } from '../../platform/links'

/**
 * A failure to open the settings is swallowed: the tap then has no effect, and no unhandled
 * rejection is left behind.
 */
const openPhoneSettings = () => void openSettings().catch(() => undefined)

/** Leads to where the phone lets the app show notifications. */
export function NotificationReminder() {
  const { t } = useLocalizationContext()
  return (
    <Touchable onPress={openPhoneSettings} style={styles.banner}>
      <Icon name="notifications-outline" size={24} color={AppColors.NAV_BAR_COLOR} />
      <View style={styles.words}>
        <Text style={TextStyles.strong}>{t('more.notification_reminder.title')}</Text>
        <Text style={TextStyles.caption}>{t('more.notification_reminder.main_text')}</Text>
      </View>
      <Icon name="chevron-forward" size={16} color={AppColors.LABEL_GRAY} />
    </Touchable>
  )
}

/**
 * The words take the width between the two icons, so a long translation wraps instead of pushing
 * the arrow out of the banner.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    padding: Spacings.L,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#FFF3DC',
  },
  words: { flex: 1, gap: Spacings.XXS },
})
