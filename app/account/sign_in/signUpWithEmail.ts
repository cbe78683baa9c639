import { showToast } from '../../common/blocks/sheets/toast'
import { tellSignUpFailure } from '../../common/forms/tellSignUpFailure'
import { createLatestRequest } from '../../common/loading/useLatestRequest'
import { UserContext } from '../../core/stores/UserContext'
import { t } from '../../core/i18n'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import type { SignInHost } from './SignInHost'

const { setUserProfile } = UserContext.getState()

/** Whoever went back and asks again is told of the outcome once, on the screen he is on. */
const latest = createLatestRequest()

export async function signUpWithEmail(
  email: string,
  receive_promotions: boolean,
  { send, toastDuration, onSignedIn }: SignInHost,
  /** The address has an account already. */
  onKnownAddress?: () => void,
): Promise<void> {
  // An earlier sign-up may have come through since the screen was opened.
  if (UserContext.getState().loggedIn) return onSignedIn()
  await send(
    async () => {
      await latest(AuthenticationUtils.sign_up(email, receive_promotions, setUserProfile))
      showToast(t('login.popups.sign_up_succ'), { icon: 'mail', duration: toastDuration })
      onSignedIn()
    },
    (error) => {
      // Whoever has signed in otherwise in the meantime has no use for the news.
      if (!UserContext.getState().loggedIn) tellSignUpFailure(error, email, onKnownAddress)
    },
  )
}
