import { string } from 'yup'

import { t } from '../../core/i18n'
import { isPhoneNumberValid } from '../phone/phoneNumberToSend'

export interface ContactValues {
  name: string
  email: string
  /** Without the calling code beside it. */
  phone_body: string
}

/** What a profile may lack is empty. */
export const contactOf = (profile: { full_name?: string | null; email?: string | null } | null | undefined) => ({
  name: profile?.full_name ?? '',
  email: profile?.email ?? '',
})

/** The rules of a form's three contact fields, for the country whose calling code stands beside the phone. */
export const contactRules = (callingCountry: string, isPhoneRequired = false) => ({
  name: string().required(t('listing_contact_request.errors.contact_name.missing')),
  email: string()
    .trim()
    .required(t('listing_contact_request.errors.contact_email.missing'))
    .email(t('listing_contact_request.errors.contact_email.invalid')),
  phone_body: string()
    .defined()
    .test('given', t('listing_contact_request.errors.contact_phone.missing'), (typed) => !isPhoneRequired || !!typed)
    .test(
      'valid',
      t('listing_contact_request.errors.contact_phone.invalid'),
      (typed) => !typed || isPhoneNumberValid(typed, callingCountry),
    ),
})
