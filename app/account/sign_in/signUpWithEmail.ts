import { showToast } from '../../common/blocks/sheets/toast'
import { refusalOf } from '../../common/forms/refusalOf'
import { UserContext } from '../../core/contexts/UserContext'
import { t } from '../../core/i18n'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { showAlert } from '../../platform/alerts'
import type { SignInHost } from './SignInHost'

const { setUserProfile } = UserContext.getState()

let isRunning = false

export async function signUpWithEmail(
  email: string,
  receive_promotions: boolean,
  { setIsBusy, toastDuration, onSignedIn }: SignInHost,
  /** The address has an account already. */
  onKnownAddress?: () => void,
): Promise<void> {
  // The busy layer may come too late for a second tap.
  if (isRunning) return
  isRunning = true
  setIsBusy(true)
  try {
    await AuthenticationUtils.sign_up(email, receive_promotions, setUserProfile)
  } catch (error) {
    setIsBusy(false)
    // Whoever has signed in otherwise in the meantime has no use for the news.
    if (!UserContext.getState().loggedIn) tellWhy(error, email, onKnownAddress)
    return
  } finally {
    isRunning = false
  }
  showToast(t('login.popups.sign_up_succ'), { icon: 'mail', duration: toastDuration })
  onSignedIn()
}

function tellWhy(error: unknown, email: string, onKnownAddress?: () => void): void {
  const tell = (text: string) => showAlert(null, text, [{ text: t('commons.ok') }])
  if (refusalOf(error).errors[0]?.type === 'already_exists') {
    onKnownAddress?.()
    tell(t('login.popups.email_already_exists'))
  } else if (AuthenticationUtils.is_registered(email)) tell(t('login.popups.sign_in_fail'))
  else showToast(t('login.popups.sign_up_fail'), { kind: 'error', icon: 'mail' })
}
