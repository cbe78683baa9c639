/*
 * Picks the message for a failed sign-up: an address that already exists comes first, then one for
 * which `is_registered` holds, and anything else gets a passing toast.
 */
import { t } from '../../core/i18n'
import { has_lost_password, is_registered } from '../../core/session/newAccounts'
import { UserPasswordsController } from '../../core/session/UserPasswordsController'
import { showAlert } from '../../platform/alerts'
import { tellInAlert } from '../blocks/sheets/tellInAlert'
import { showToast } from '../blocks/sheets/toast'
import { refusalOf } from './refusalOf'

/** Says why a sign-up failed. `toSignIn` leads to where a user signs in, for an address that has an account. */
export function tellSignUpFailure(error: unknown, email: string, toSignIn?: () => void): void {
  if (refusalOf(error).errors[0]?.type === 'already_exists') {
    // Called before the alert is shown, so the alert comes up after the move to signing in has
    // been started.
    toSignIn?.()
    if (has_lost_password(email)) offerPassword(email)
    else tellInAlert(t('login.popups.email_already_exists'))
  } else if (is_registered(email)) tellInAlert(t('login.popups.sign_in_fail'))
  else showToast(t('login.popups.sign_up_fail'), { kind: 'error', icon: 'mail' })
}

function offerPassword(email: string): void {
  // Both outcomes are handled in the one `then`, so a failed request is told to the user and the
  // caller can drop the promise.
  const sendLink = () =>
    UserPasswordsController.create_with_promise(email).then(
      () => showToast(t('login.popups.reset_succ'), { kind: 'success', icon: 'mail', duration: 3000 }),
      () => tellInAlert(t('login.popups.reset_fail')),
    )
  showAlert(null, t('login.popups.account_without_password'), [
    { text: t('commons.not_now'), style: 'cancel' },
    { text: t('login.popups.set_password'), onPress: () => void sendLink() },
  ])
}
