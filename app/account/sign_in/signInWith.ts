import { withTimeout } from 'es-toolkit'

import { tellInAlert } from '../../common/blocks/sheets/tellInAlert'
import { showToast } from '../../common/blocks/sheets/toast'
import type { SocialProvider } from '../../common/forms/signUpButtonNames'
import { createLatestRequest } from '../../common/loading/useLatestRequest'
import { UserContext } from '../../core/stores/UserContext'
import { t } from '../../core/i18n'
import { sessionRequest } from '../../core/session/sessionRequest'
import type { SignInHost } from './SignInHost'
import { socialSignIns } from './socialSignIns'

/** For what is still asked of the provider while the screen is covered. */
const LONGEST_WAIT_MS = 60_000

/** A provider left without an answer fails, or is taken for answering, once it is asked again. */
const latest = createLatestRequest()

/** Signs in or up through a provider. `receive_promotions` is null where the user was not asked, as when signing in. */
export async function signInWith(
  provider: SocialProvider,
  receive_promotions: boolean | null,
  { send, toastDuration, toastIcons, onSignedIn }: SignInHost,
): Promise<void> {
  const { ask, texts, explainsFailures, icon } = socialSignIns[provider]
  const request = sessionRequest()
  const tellFailure = (error?: unknown) => {
    if (request.isOvertaken()) return
    const reason = explainsFailures && error ? (error instanceof Error ? error.message : String(error)) : ''
    showToast(reason || t(texts.failed), { kind: 'error' })
  }

  let answer
  try {
    answer = await latest(ask())
  } catch (error) {
    return tellFailure(error)
  }
  if (answer === 'cancelled') return showToast(t(texts.cancelled ?? texts.failed), { kind: 'warning' })
  if (answer === 'without_email') return tellInAlert(t(texts.without_email ?? texts.failed))

  const fetchIdentity = answer
  await send(async () => {
    const connect = await withTimeout(fetchIdentity, LONGEST_WAIT_MS)
    // Whoever has signed in or out in the meantime meant that.
    if (request.isOvertaken()) return
    try {
      await connect(receive_promotions)
    } catch {
      // Whoever has signed in otherwise in the meantime has no use for the news.
      if (UserContext.getState().loggedIn) return
      return texts.refused ? tellInAlert(t(texts.refused)) : tellFailure()
    }
    showToast(t('login.popups.sign_in_succ'), { icon: toastIcons?.[provider] ?? icon, duration: toastDuration })
    onSignedIn()
  }, tellFailure)
}
