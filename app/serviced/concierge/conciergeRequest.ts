import dayjs from 'dayjs'
import { mixed, object, string } from 'yup'

import { contactRules, type ContactValues } from '../../common/forms/contactRules'
import { phoneNumberToSend } from '../../common/phone/phoneNumberToSend'
import type { Id } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { serviceAddress } from '../../core/web/serviceAddress'
import type { Choice, ConciergeKind, Question } from './conciergeChoices'

export interface ConciergeValues extends ContactValues {
  message: string
  /** The id of the answer picked to each question; the first one holds where none was, or it is no longer offered. */
  chosen: { [Name in Question]?: string }
  /** "2026-01-31" */
  check_in_date?: string
}

/** A day that was picked weeks ago, in a form left unsent, may have gone by. */
export const unlessPast = (day: string | undefined): string | undefined =>
  day && day >= dayjs().format('YYYY-MM-DD') ? day : undefined

export const conciergeRules = (callingCountry: string) =>
  object({
    ...contactRules(callingCountry, true, {
      noName: 'concierge.form.messages.missing.contact_name',
      noEmail: 'concierge.form.messages.missing.email',
      wrongEmail: 'concierge.form.messages.invalid.email',
      noPhone: 'concierge.form.messages.missing.phone',
      wrongPhone: 'concierge.form.messages.invalid.phone',
    }),
    message: string().defined(),
    chosen: mixed<ConciergeValues['chosen']>().required(),
    check_in_date: string(),
  })

export const conciergeRequest = (
  { name, email, phone_body, message, check_in_date }: ConciergeValues,
  callingCountry: string,
  choices: readonly Choice[],
) => ({
  contact_name: name,
  contact_email: email,
  contact_phone: phoneNumberToSend(phone_body, callingCountry),
  ...Object.assign({}, ...choices.map(({ sent }) => sent)),
  check_in_date,
  additional_message: message || undefined,
})

const endpoints = {
  sa: { path: ['serviced_apartment_concierge', 'requests'], member: 'city_serviced_apartments_request_record' },
  cls: { path: ['coliving_spaces', 'concierge', 'requests'], member: 'coliving_space_request' },
} as const

export function sendConciergeRequest(kind: ConciergeKind, city_id: Id | undefined, request: object): Promise<unknown> {
  const { path, member } = endpoints[kind]
  return AuthenticationUtils.ajax_with_optional_auth_promise({
    url: serviceAddress(path),
    method: 'POST',
    data: { city_id, [member]: request },
    // After a lost reply, a further attempt could send a second request.
    retry: 0,
  })
}
