import { t } from '../../core/i18n'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { tellFailure } from '../feedback/tellFailure'

/** Says why a search could not be saved. */
export function tellUnsaved(error?: unknown): void {
  const isKnown = error instanceof Error && error.message === ErrorCodes.CONFLICT
  const text = isKnown ? 'functional_popups.search_saved.duplicate' : 'flashes.defaults.error_occurred_and_do_try_again'
  tellFailure(error, t(text), {})
}
