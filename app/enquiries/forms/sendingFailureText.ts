import { refusalOf } from '../../common/forms/refusalOf'
import { t } from '../../core/i18n'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'

/** These texts take a while to read. */
export const FAILURE_SHOWN_MS = 4000

export const isAlreadySent = (error: unknown): boolean =>
  refusalOf(error).errors[0]?.path === 'listing_contact_request.conflicting_resource_already_exists'

/** Why an enquiry or a request for a brochure didn't go out. */
export function sendingFailureText(error: unknown): string {
  if (isAlreadySent(error)) return t('listing_contact_request.alerts.conflicting_resource_already_exists')
  const isForbidden = error instanceof CustomError && error.message === ErrorCodes.FORBIDDEN
  if (isForbidden) return t('listing_contact_request.alerts.unusual_activity')
  return `${t('listing_contact_request.alerts.cannot_send_email')}\n${t('commons.errors.try_again')}`
}
