/*
 * Picks the duplicate text for an Error whose message is the conflict code, and the general one
 * for anything else.
 */
import { t } from '../../core/i18n'
import { ErrorCodes } from '../../core/web/ErrorCodes'

/** Why a search could not be saved. */
export function saveFailureText(error: unknown): string {
  const isKnown = error instanceof Error && error.message === ErrorCodes.CONFLICT
  return t(isKnown ? 'functional_popups.search_saved.duplicate' : 'flashes.defaults.error_occurred_and_do_try_again')
}
