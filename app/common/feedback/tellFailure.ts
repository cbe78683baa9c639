import { t } from '../../core/i18n'
import { SessionOver } from '../../core/session/SessionOver'
import { showToast, type ToastOptions } from '../blocks/sheets/toast'

/** Tells the user that something didn't work, unless it belonged to a session that is over. */
export function tellFailure(
  error?: unknown,
  text = t('commons.errors.try_again'),
  options: ToastOptions = { kind: 'error' },
): void {
  if (!(error instanceof SessionOver)) showToast(text, options)
}
