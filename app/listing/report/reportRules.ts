/*
 * Holds the kinds of problem, the rules for the report form and the step that turns its values
 * into what is sent. The list of kinds feeds the type, the validation and the radio group, so the
 * three stay in step.
 */
import { object, string } from 'yup'

import { FeedbackEmail } from '../../common/feedback/FeedbackEmail'
import { contactRules, type ContactValues } from '../../common/forms/contactRules'
import { phoneNumberToSend } from '../../common/phone/phoneNumberToSend'
import { t } from '../../core/i18n'
import type { Id } from '../../core/records'

export const PROBLEM_TYPES = [
  'not_available',
  'wrong_building_name',
  'wrong_building_address',
  'spam',
  'others',
] as const

export interface ReportValues extends ContactValues {
  problem_type: (typeof PROBLEM_TYPES)[number]
  message: string
}

/**
 * Built on demand, because the contact rules depend on the calling country and the message for a
 * missing name is translated at the time of the call. The name rule follows the spread, so it
 * replaces one of the same key. A message must be defined but may be empty.
 */
export const reportRules = (callingCountry: string) =>
  object({
    ...contactRules(callingCountry),
    problem_type: string().oneOf(PROBLEM_TYPES).required(),
    name: string().required(t('report_listing.enter_name')),
    message: string().defined(),
  })

/** The user's words come first; below them stands what helps to find out what he saw. */
export const reportToSend = (listing_id: Id, values: ReportValues, callingCountry: string) => ({
  listing_id,
  problem_type: values.problem_type,
  reporter_name: values.name || undefined,
  reporter_email: values.email,
  reporter_phone: phoneNumberToSend(values.phone_body, callingCountry) || undefined,
  message: [values.message, t('commons.do_not_edit'), FeedbackEmail.generateDebuggingInfo()].join('\n\n'),
})
