import { t } from '../../core/i18n'
import { CustomError } from '../../core/web/CustomError'
import { tellFailure } from '../feedback/tellFailure'

/**
 * The service has nothing against a search but that it has it already; it has no word of its own for that. All other
 * refusals are about the session, the user's rights, the address or the moment.
 */
const REFUSALS_OF_WHAT_WAS_SENT = [400, 409, 422]

const isSavedAlready = (error: unknown): boolean =>
  error instanceof CustomError && REFUSALS_OF_WHAT_WAS_SENT.includes(error.response_status ?? 0)

/** Says why a search could not be saved. */
export function tellUnsaved(error?: unknown): void {
  const text = isSavedAlready(error)
    ? 'functional_popups.search_saved.duplicate'
    : 'flashes.defaults.error_occurred_and_do_try_again'
  tellFailure(error, t(text), {})
}
