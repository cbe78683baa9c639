import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { IconButton } from '../../common/blocks/buttons/IconButton'
import { Pressable } from '../../common/blocks/buttons/Pressable'
import { WebPageLink } from '../../common/links/WebPageLink'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

const close = () => NavigationHelpers.pop()

/** Asks for the consent that a sign-up needs, and then goes on with it. */
export function ConsentOverlay({ route, navigation }: ScreenProps<'ConsentOverlay'>) {
  const { setUserAcceptTermsAndConditions, consentSigninCallback } = route.params
  const { t } = useLocalizationContext()
  const accept = () => {
    // A second tap would sign up twice, and close the screen below.
    if (!navigation.isFocused()) return
    setUserAcceptTermsAndConditions(true)
    close()
    consentSigninCallback()
  }
  return (
    <View style={styles.layer}>
      <Pressable style={StyleSheet.absoluteFill} onPress={close} accessible={false} tabIndex={-1} />
      <View style={styles.card} role="dialog" aria-label={t('commons.attention')}>
        <View style={styles.bar}>
          <Text role="heading" style={styles.title}>
            {t('commons.attention')}
          </Text>
          <IconButton icon="close" label={t('commons.back')} onPress={close} style={styles.close} />
        </View>
        <Text style={styles.text}>
          {t('login.signup_and_agree.please_accept')}
          <WebPageLink page="/terms">{t('login.terms_and_conditions')}</WebPageLink>
          {t('login.signup_and_agree.and_two')}
          <WebPageLink page="/privacy">{t('login.privacy_policy')}</WebPageLink>
          {t('login.signup_and_agree.complete_account')}
        </Text>
        <View style={styles.buttons}>
          <Button kind="outlined" title={t('commons.cancel')} onPress={close} style={styles.button} />
          <Button title={t('commons.accept_signup')} onPress={accept} style={[styles.button, styles.accept]} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacings.XL,
    backgroundColor: AppColors.BLACK_OPACITY_50,
  },
  card: {
    width: '100%',
    maxWidth: 360,
    overflow: 'hidden',
    borderRadius: Spacings.CORNER_LARGE,
    backgroundColor: AppColors.WHITE,
  },
  bar: {
    minHeight: 52,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  title: { ...TextStyles.title, textAlign: 'center' },
  close: { position: 'absolute', right: Spacings.XS },
  text: { ...TextStyles.body, padding: Spacings.XL, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: Spacings.S, padding: Spacings.L, paddingTop: 0 },
  button: { flex: 1, paddingHorizontal: Spacings.S },
  accept: { flex: 1.6 },
})
