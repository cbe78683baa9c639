import { string } from 'yup'

import { t, type TranslationKey } from '../../core/i18n'
import { isPhoneNumberValid } from '../phone/phoneNumberToSend'
import { typedContact } from './typedContact'

export interface ContactValues {
  name: string
  email: string
  /** Without the calling code beside it. */
  phone_body: string
  /** The country picked for that code, if the user picked one in this form. */
  calling_country?: string
}

type Profile = { full_name?: string | null; email?: string | null } | null | undefined

/** What the profile lacks is as it was last typed. */
export function contactOf(profile: Profile, profilePhoneBody: string): ContactValues {
  const { name = '', email = '', phone_body = '' } = typedContact.get()
  return {
    name: profile?.full_name || name,
    email: profile?.email || email,
    phone_body: profilePhoneBody || phone_body,
  }
}

const enquiryMessages = {
  noName: 'listing_contact_request.errors.contact_name.missing',
  noEmail: 'listing_contact_request.errors.contact_email.missing',
  wrongEmail: 'listing_contact_request.errors.contact_email.invalid',
  noPhone: 'listing_contact_request.errors.contact_phone.missing',
  wrongPhone: 'listing_contact_request.errors.contact_phone.invalid',
} as const

export type ContactMessages = Record<keyof typeof enquiryMessages, TranslationKey>

/** The rules of a form's three contact fields, for the country whose calling code stands beside the phone. */
export const contactRules = (
  callingCountry: string,
  isPhoneRequired = false,
  messages: ContactMessages = enquiryMessages,
) => ({
  name: string().required(t(messages.noName)),
  email: string().trim().required(t(messages.noEmail)).email(t(messages.wrongEmail)),
  phone_body: string()
    .defined()
    .test('given', t(messages.noPhone), (typed) => !isPhoneRequired || !!typed)
    .test('valid', t(messages.wrongPhone), (typed) => !typed || isPhoneNumberValid(typed, callingCountry)),
})
