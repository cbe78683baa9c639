/*
 * Shows a dialog that asks for agreement to the terms and the privacy policy before a sign-up
 * continues. The screen that opens it passes two functions as route parameters: one records the
 * consent, the other resumes the sign-up. Accepting runs both with the dialog's closing in
 * between, while each other way out only closes it.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Button } from '../../common/blocks/buttons/Button'
import { IconButton } from '../../common/blocks/buttons/IconButton'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { DialogCard } from '../../common/blocks/sheets/DialogCard'
import { WebPageLink } from '../../common/links/WebPageLink'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'

/**
 * Pops whatever screen is on top, so it must run while the dialog still is.
 */
const close = () => NavigationHelpers.pop()

/** Asks for the consent that a sign-up needs, and then goes on with it. */
export function ConsentOverlay({ route, navigation }: ScreenProps<'ConsentOverlay'>) {
  // These are functions and not plain data, so the route's parameters can't be serialized, for
  // example to save and restore the navigation state.
  const { setUserAcceptTermsAndConditions, consentSigninCallback } = route.params
  const { t } = useLocalizationContext()
  // When stacked, the buttons go without their flex values: those share out the width of a row,
  // whereas in a column they would act on the height.
  const isStacked = useIsTextStacked()
  const accept = () => {
    // A second tap would sign up twice, and close the screen below.
    if (!navigation.isFocused()) return
    // The consent is recorded first, so that it has been set by the time the sign-up resumes.
    setUserAcceptTermsAndConditions(true)
    // Closing comes before the callback. If the callback opened a screen first, the pop would
    // remove that one and leave the dialog standing.
    close()
    consentSigninCallback()
  }
  return (
    <DialogCard
      label={t('commons.attention')}
      dim={AppColors.BLACK_OPACITY_50}
      onDismiss={close}
      contentStyle={styles.content}
      head={
        <TopBar
          isTopLevel={false}
          title={t('commons.attention')}
          onBack={null}
          right={<IconButton icon="close" label={t('commons.back')} onPress={close} />}
        />
      }
    >
      <Text style={styles.text}>
        {t('login.signup_and_agree.please_accept')}
        <WebPageLink page="/terms">{t('login.terms_and_conditions')}</WebPageLink>
        {t('login.signup_and_agree.and_two')}
        <WebPageLink page="/privacy">{t('login.privacy_policy')}</WebPageLink>
        {t('login.signup_and_agree.complete_account')}
      </Text>
      <View style={isStacked ? styles.stacked : styles.buttons}>
        <Button
          kind="outlined"
          title={t('commons.cancel')}
          onPress={close}
          style={[styles.button, !isStacked && styles.cancel]}
        />
        <Button
          title={t('commons.accept_signup')}
          onPress={accept}
          style={[styles.button, !isStacked && styles.accept]}
        />
      </View>
    </DialogCard>
  )
}

/**
 * In a row, accept grows 1.6 times as fast as cancel, which leaves more room for its label.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.XL, padding: Spacings.L, paddingTop: Spacings.XL },
  text: { ...TextStyles.body, paddingHorizontal: Spacings.S, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: Spacings.S },
  stacked: { gap: Spacings.S },
  button: { paddingHorizontal: Spacings.S },
  cancel: { flex: 1 },
  accept: { flex: 1.6 },
})
