import { t } from '../../core/i18n'
import { CustomError } from '../../core/web/CustomError'
import { tellFailure } from '../feedback/tellFailure'

/** These are about the session, the address or the moment, not about what was sent. */
const NOT_ABOUT_THE_SEARCH = [401, 404, 408, 429]

/** The service has nothing against a search but that it has it already; it has no word of its own for that. */
function isSavedAlready(error: unknown): boolean {
  const status = (error instanceof CustomError && error.response_status) || 0
  return status >= 400 && status < 500 && !NOT_ABOUT_THE_SEARCH.includes(status)
}

/** Says why a search could not be saved. */
export function tellUnsaved(error?: unknown): void {
  const text = isSavedAlready(error)
    ? 'functional_popups.search_saved.duplicate'
    : 'flashes.defaults.error_occurred_and_do_try_again'
  tellFailure(error, t(text), {})
}
