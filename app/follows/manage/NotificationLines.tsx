/*
 * Draws one caption per channel with its frequency, and beside them a button that hands the whole
 * setting to the caller. It keeps no state, so a change shows only once the caller passes a new
 * setting.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import type { FollowingItemSubscriptionSetting } from '../../common/notifications/FollowingItemSubscriptionSetting'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

/**
 * The name is passed on its own and isn't drawn here. It only completes the button's label, so
 * that a screen reader can tell the buttons of several items apart.
 */
type Props = {
  name: string
  setting: FollowingItemSubscriptionSetting
  onChange: (setting: FollowingItemSubscriptionSetting) => void
  /** More lines. */
  children?: ReactNode
}

/** How the user hears of an item, and the button that changes it. */
export function NotificationLines({ name, setting, onChange, children }: Props) {
  const { t } = useLocalizationContext()
  // Null means that the item has no such channel and gives "-". 'off' is a non-empty string and so
  // gets its own translated text.
  const { mobile, email } = setting
  return (
    <View style={styles.block}>
      <View style={styles.lines}>
        <Text style={TextStyles.caption}>
          {t('follows.mobile_with_frequency', { frequency: mobile ? t(`follows.${mobile}`) : '-' })}
        </Text>
        <Text style={TextStyles.caption}>
          {t('follows.email_with_frequency', { frequency: email ? t(`follows.${email}`) : '-' })}
        </Text>
        {children}
      </View>
      <IconButton
        icon="ellipsis-horizontal"
        label={`${t('more.notification_setting')} ${name}`}
        onPress={() => onChange(setting)}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  lines: { flex: 1, gap: Spacings.XXS, paddingBottom: Spacings.M },
  // Its dots stand in line with the edge of what is above.
  button: { marginRight: -11 },
})
