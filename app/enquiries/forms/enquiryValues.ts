/*
 * Holds the shape of an enquiry form, the rules it is checked by and the step that turns checked
 * values into the service's fields, where an empty phone becomes the bare calling code.
 */
import { object, string } from 'yup'

import { contactRules, type ContactValues } from '../../common/forms/contactRules'
import type { Id } from '../../core/records'
import { contactPhone } from './contactPhone'

export interface EnquiryValues extends ContactValues {
  message: string
}

/**
 * The message may be empty but not undefined, so a form has to start it as ''.
 */
export const enquiryRules = (callingCountry: string, isPhoneRequired?: boolean) =>
  object({ ...contactRules(callingCountry, isPhoneRequired), message: string().defined() })

export const enquiryToSend = (
  listing_id: Id,
  { name, email, message, phone_body }: EnquiryValues,
  callingCountry: string,
) => ({ listing_id, name, email, message, phone: contactPhone(phone_body, callingCountry) })
