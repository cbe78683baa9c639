import { string } from 'yup'

import { t } from '../../core/i18n'

export const emailRule = () =>
  string()
    .trim()
    .email(t('login.popups.email_not_valid'))
    .required(t('listing_contact_request.errors.contact_email.missing'))
