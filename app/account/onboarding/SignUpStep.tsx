/*
 * Ends the onboarding with an account: by e-mail, through one of the offered providers, or by
 * signing in to one that exists. Both kinds of sign-up pass through withConsent first and then
 * hand the promotions choice and the host to the sign-in functions. The link at the foot takes
 * another way and opens the SignIn screen with a callback of its own.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import type { SocialProvider } from '../../common/forms/signUpButtonNames'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { ConsentRows } from '../sign_in/ConsentRows'
import { emailRule } from '../sign_in/emailRule'
import { ProviderButtons } from '../sign_in/ProviderButtons'
import type { SignInHost } from '../sign_in/SignInHost'
import { signInWith } from '../sign_in/signInWith'
import { SignUpForm } from '../sign_in/SignUpForm'
import { signUpWithEmail } from '../sign_in/signUpWithEmail'
import { offeredProviders } from '../sign_in/socialSignIns'
import type { useConsent } from '../sign_in/useConsent'

/**
 * The address and the consent belong to Onboarding, since this step is unmounted when the user
 * goes back. The host serves the sign-ups, leaveOnboarding just the sign-in link.
 */
type Props = {
  email: string
  setEmail: (email: string) => void
  consent: ReturnType<typeof useConsent>
  host: SignInHost
  leaveOnboarding: () => void
}

export function SignUpStep({ email, setEmail, consent, host, leaveOnboarding }: Props) {
  const { t } = useLocalizationContext()
  const { receive_promotions, withConsent, boxes } = consent
  // Buttons and consent rows get the same list, so the two can't differ.
  const providers = offeredProviders()

  // Takes the address that the form submits. The email prop is there to refill the form and to be
  // passed on to the sign-in.
  const signUp = (newEmail: string) => withConsent(() => void signUpWithEmail(newEmail, receive_promotions, host))
  const connect = (provider: SocialProvider) => withConsent(() => void signInWith(provider, receive_promotions, host))
  // Gives leaveOnboarding as the callback, not the host's onSignedIn: that one would also save the
  // search, which belongs to a new account's sign-up here.
  const signIn = () =>
    NavigationHelpers.navigate('SignIn', { show_sign_in: true, sign_in_email: email, callback: leaveOnboarding })

  // The link stands outside the ScrollView and so keeps its place at the foot while the form
  // scrolls. The form and the consent rows are given the same button text; change it in both.
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.welcome}>
          <Text role="heading" aria-level={2} style={TextStyles.heading}>
            {t('mobile_on_boarding.sentences.searchers_love_us.residential')}
          </Text>
          <Text style={TextStyles.secondary}>{t('mobile_on_boarding.sentences.rated_stars.residential')}</Text>
        </View>
        <SignUpForm
          email={email}
          keepEmail={setEmail}
          onSubmit={signUp}
          buttonText="mobile_on_boarding.matches"
          rule={emailRule('mobile_on_boarding.errors.email_invalid', 'mobile_on_boarding.errors.email_missing')}
        />
        <ProviderButtons providers={providers} isSignUp onPress={connect} />
        <ConsentRows providers={providers} emailButton="mobile_on_boarding.matches" {...boxes} />
      </ScrollView>
      <Touchable onPress={signIn} style={styles.signIn}>
        <Text style={styles.question}>
          {t('mobile_on_boarding.have_account_already')}
          <Text style={TextStyles.link}>{t('mobile_on_boarding.sign_in')}</Text>
        </Text>
      </Touchable>
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Spacings.XL, padding: Spacings.L, paddingTop: Spacings.XL },
  welcome: { gap: Spacings.S },
  signIn: {
    minHeight: 52,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
  question: { ...TextStyles.secondary, textAlign: 'center' },
})
