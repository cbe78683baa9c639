import { StyleSheet, Text, View } from 'react-native'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { PressableText } from '../../common/blocks/buttons/PressableText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { emailSubscriptionsPage } from './emailSubscriptionsPage'

type Props = { close: () => void; onDeactivate: () => void }

/** Before an account goes: perhaps fewer e-mails are all that is wanted. */
export function DeactivationCard({ close, onDeactivate }: Props) {
  const { t } = useLocalizationContext()
  useBackHandler(close)
  const openSubscriptions = () => {
    NavigationHelpers.navigate('WebPageViewer', { external_url: emailSubscriptionsPage() })
    close()
  }
  return (
    <View style={styles.layer}>
      <Pressable style={StyleSheet.absoluteFill} onPress={close} accessible={false} tabIndex={-1} />
      <View style={styles.card} role="dialog" aria-label={t('more.deactivate_account.deactivate_account')}>
        <Text style={styles.text}>
          {t('more.deactivate_account.you_can')}
          <PressableText role="link" style={TextStyles.link} onPress={openSubscriptions}>
            {t('more.deactivate_account.click_here_notification_subscription')}
          </PressableText>
          {t('more.deactivate_account.to_unsubscribe_email')}
          {t('more.deactivate_account.if_still_deactivate')}
          <PressableText role="link" style={TextStyles.link} onPress={onDeactivate}>
            {t('more.deactivate_account.click_here_deactivate')}
          </PressableText>
          {t('more.deactivate_account.end')}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    padding: Spacings.XL,
    backgroundColor: AppColors.BLACK_OPACITY_60,
  },
  card: { padding: Spacings.XL, borderRadius: Spacings.CORNER_LARGE, backgroundColor: AppColors.WHITE },
  // Lines far enough apart to hit one link and not the other.
  text: { ...TextStyles.body, lineHeight: 28 },
})
