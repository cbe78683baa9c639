/*
 * Shows the screen for signing in and signing up, by email or through a provider, and leaves it
 * once the user is in. The forms validate and hand over their values; this component adds consent
 * where it is a sign-up and starts the request through one shared send, so one busy state serves
 * them all. Success ends in onSignedIn, whichever way was taken. The typed address is kept here,
 * above the forms and the reset card.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { tellInAlert } from '../../common/blocks/sheets/tellInAlert'
import { showToast } from '../../common/blocks/sheets/toast'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { useSend } from '../../common/feedback/useSend'
import type { SocialProvider } from '../../common/forms/signUpButtonNames'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { UserContext, useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { ConsentRows } from './ConsentRows'
import { ProviderButtons } from './ProviderButtons'
import { ResetPasswordCard } from './ResetPasswordCard'
import { SignInForm } from './SignInForm'
import { signInWith } from './signInWith'
import { SignUpForm } from './SignUpForm'
import { signUpWithEmail } from './signUpWithEmail'
import { offeredProviders } from './socialSignIns'
import { useConsent } from './useConsent'

/**
 * Taken from the store at load, outside the component, since writing the profile needs no
 * subscription.
 */
const { setUserProfile } = UserContext.getState()

export function SignIn({ route, navigation }: ScreenProps<'SignIn'>) {
  const { sign_in_email, show_sign_in, callback } = route.params ?? {}
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const [isSignUp, setIsSignUp] = useState(show_sign_in !== true && !sign_in_email)
  // Switching between the forms unmounts one and mounts the other, so an address kept inside them
  // would be lost. The reset card starts from it as well.
  const [email, setEmail] = useState(sign_in_email ?? '')
  const [isResetOpen, setIsResetOpen] = useState(false)
  const { isSending, send } = useSend()
  const { receive_promotions, withConsent, boxes } = useConsent()
  const providers = offeredProviders()
  useBackHandler()

  // The focus check also matters when this is called twice, by a finished request and then by the
  // effect below: after the pop the second call finds the screen out of focus and does nothing.
  const onSignedIn = () => {
    // Whoever went back in the meantime stays where he is.
    if (!navigation.isFocused()) return
    // First, so that a screen the callback opens stays.
    NavigationHelpers.pop()
    callback?.()
  }
  // Handed to signInWith and signUpWithEmail, which show their own toast and then call onSignedIn
  // themselves.
  const host = { send, toastDuration: 2000, onSignedIn }

  // A sign-up that the user went back from may come through when he is here again.
  const loggedIn = useUserContext((user) => user.loggedIn)
  // Keeps the value of the first render; the setter is left out on purpose of use. A user who was
  // signed in already when the screen opened is therefore not sent away from it.
  const [wasLoggedIn] = useState(loggedIn)
  // Opened signed out, wasLoggedIn stays false; when the store then says true and nothing is being
  // sent, this turns true and the effect leaves. While a request of this screen runs, it waits,
  // because that request shows its toast and leaves by itself.
  const isDone = loggedIn && !wasLoggedIn && !isSending
  // Gives the effect the onSignedIn of the latest render without making it a dependency. As a
  // dependency it would run the effect again on each render, since the function is made anew each
  // time.
  const leave = useEffectEvent(onSignedIn)
  useEffect(() => {
    if (isDone) leave()
  }, [isDone])

  // Failures are caught inside the action, so send gets no second argument here, unlike in
  // signInWith and signUpWithEmail.
  const signIn = (user: { email: string; password: string }) =>
    void send(async () => {
      try {
        await AuthenticationUtils.sign_in(user.email, user.password, setUserProfile)
      } catch (error) {
        // Whoever has signed in otherwise in the meantime has no use for the news.
        if (UserContext.getState().loggedIn) return
        // The code is compared with the error's message. Only this one is told as a wrong
        // password; a timeout or a server error must not make the user doubt a correct one.
        const isPasswordWrong = (error as Error).message === ErrorCodes.CANNOT_BE_AUTHENTICATED
        if (isPasswordWrong) tellInAlert(t('login.popups.incorrect_try_again'), t('login.popups.incorrect_password'))
        else tellInAlert(t('login.popups.sign_in_fail'))
        // Without this return a failed attempt would go on to the success toast and leave the
        // screen.
        return
      }
      // First, so that a toast of what follows takes its place.
      showToast(t('login.popups.sign_in_succ'), { kind: 'success', icon: 'mail', duration: 2000 })
      onSignedIn()
    })

  // The last argument is for an address that has an account: it turns to the sign-in form, which
  // starts with the same address because that is kept in this component.
  const signUp = (newEmail: string) =>
    void signUpWithEmail(newEmail, receive_promotions, host, () => setIsSignUp(false))

  const connect = (provider: SocialProvider) => {
    // Signing up has to pass the consent check, which may open an overlay and call back later.
    // Signing in skips it and passes null, meaning that the user was not asked about promotions.
    if (isSignUp) withConsent(() => void signInWith(provider, receive_promotions, host))
    else void signInWith(provider, null, host)
  }

  // The page is hidden from screen readers while the reset card lies over it. The busy layer sits
  // in the inner page, beside the top bar and not around it, so the user can go back during a
  // request; hence the checks for focus and for another sign-in after each wait.
  return (
    <View style={styles.screen}>
      <View style={styles.page} aria-hidden={isResetOpen}>
        <TopBar title={t(isSignUp ? 'login.sign_up' : 'login.sign_in')} />
        <View style={styles.page}>
          <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
            <Image source={require('../../assets/images/app-icon.png')} style={styles.logo} aria-hidden />
            {isSignUp ? (
              <SignUpForm
                email={email}
                keepEmail={setEmail}
                onSubmit={(newEmail) => withConsent(() => signUp(newEmail))}
              />
            ) : (
              <SignInForm
                email={email}
                keepEmail={setEmail}
                onSubmit={signIn}
                onForgotPassword={() => setIsResetOpen(true)}
              />
            )}
            <ProviderButtons providers={providers} isSignUp={isSignUp} onPress={connect} />
            {isSignUp ? (
              <>
                <View style={styles.separator} />
                <ConsentRows providers={providers} {...boxes} />
              </>
            ) : null}
          </ScrollView>
          <Touchable onPress={() => setIsSignUp(!isSignUp)} style={[styles.switch, { paddingBottom: bottom }]}>
            <Text style={styles.question}>
              {t(isSignUp ? 'login.have_account_already' : 'login.do_not_have_account')}{' '}
              <Text style={styles.answer}>{t(isSignUp ? 'login.sign_in' : 'login.sign_up')}</Text>
            </Text>
          </Touchable>
          <BusyLayer isBusy={isSending} isDark />
        </View>
      </View>
      {isResetOpen ? <ResetPasswordCard email={email} close={() => setIsResetOpen(false)} /> : null}
    </View>
  )
}

/**
 * The switch has no bottom padding here, because that comes from the safe area, known only when
 * rendering.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  content: { gap: Spacings.XL, padding: Spacings.XL },
  logo: { width: 72, height: 72, alignSelf: 'center', borderRadius: Spacings.CORNER_LARGE },
  separator: { width: 48, height: 1, alignSelf: 'center', backgroundColor: AppColors.GRAY_FOR_BORDER },
  switch: {
    alignItems: 'center',
    paddingHorizontal: Spacings.L,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
  question: { ...TextStyles.secondary, textAlign: 'center', paddingVertical: Spacings.L },
  answer: { fontWeight: '600', color: AppColors.HYPERLINK_BLUE },
})
