/*
 * Sets a sentence with a pressable mail link above the disclaimer. The link is nested in the
 * sentence's own Text, so it flows and wraps with the words around it.
 */
import { StyleSheet, Text, View } from 'react-native'

import { AppConfig } from '../../core/config/AppConfig'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { PressableText } from '../blocks/buttons/PressableText'
import { openLink } from '../links/openLink'

/** Whom to write to about the figures, and what they are worth. */
export function DataDisclaimer() {
  // The locale decides how the sentence ends: one that begins with zh, such as zh-Hant, leaves out
  // the part after the link.
  const { t, locale } = useLocalizationContext()
  // void discards what openLink returns, so the press handler gives back undefined.
  const write = () => void openLink(`mailto:${AppConfig.CUSTOMER_SERVICE_EMAIL}`)
  return (
    <View style={styles.block}>
      <Text style={TextStyles.caption}>
        {t('transactions.feedback_message.start')}
        <PressableText role="link" onPress={write} style={styles.address}>
          {t('transactions.feedback_message.email')}
        </PressableText>
        {locale.startsWith('zh') ? null : t('transactions.feedback_message.end')}
      </Text>
      <Text style={TextStyles.caption}>{t('transactions.data_disclaimer')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Spacings.M, padding: Spacings.L },
  address: { fontWeight: '700', textDecorationLine: 'underline' },
})
