import { object, string } from 'yup'

import { isPhoneNumberValid, phoneNumberToSend } from '../../common/phone/phoneNumberToSend'
import { t } from '../../core/i18n'

export interface ContactValues {
  contact_name: string
  /** Without the calling code beside it. */
  contact_phone_body: string
}

interface Phone {
  /** The calling country in force. */
  iso2: string
  /** The one chosen in this form. */
  picked?: string
  /** What the field started with. */
  phoneBody: string
  /** The profile's whole number. */
  stored?: string | null
}

/** A number that nobody touched stays as it is, however it was written, so that the name can be changed alone. */
const isUntouched = (typed: string, { picked, phoneBody }: Phone) => !picked && typed === phoneBody

export const contactRules = (phone: Phone) =>
  object({
    contact_name: string().defined().matches(/\S/, t('edit_contact_details.errors.fill_in_name')),
    contact_phone_body: string()
      .defined()
      .matches(/\d/, t('edit_contact_details.errors.fill_in_phone_number'))
      .test(
        'phone',
        t('listing_contact_request.errors.contact_phone.invalid'),
        (typed) => !/\d/.test(typed) || isUntouched(typed, phone) || isPhoneNumberValid(typed, phone.iso2),
      ),
  })

export const contactToSend = ({ contact_name, contact_phone_body: typed }: ContactValues, phone: Phone) => ({
  contact_name,
  contact_phone: phone.stored && isUntouched(typed, phone) ? phone.stored : phoneNumberToSend(typed, phone.iso2),
})
