/*
 * Builds the shared yup rule for addresses, trimming before the check and translating its messages
 * when called.
 */
import { string } from 'yup'

import { t } from '../../core/i18n'
import type { TranslationKey } from '../../translations'

export const emailRule = (
  invalid: TranslationKey = 'login.popups.email_not_valid',
  missing: TranslationKey = 'listing_contact_request.errors.contact_email.missing',
) => string().trim().email(t(invalid)).required(t(missing))
