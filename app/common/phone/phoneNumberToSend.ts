import { parsePhoneNumberFromString } from 'libphonenumber-js'

import { CountryCallingCodeHelpers } from './CountryCallingCodeHelpers'

/** "+", calling code and digits; a "+code" typed into the field wins over the country beside it. */
function dialled(typed: string, iso2: string) {
  const digits = typed.replace(/\D/g, '')
  if (!digits) return ''
  return typed.trim().startsWith('+') ? `+${digits}` : `+${CountryCallingCodeHelpers.dialCodeOf(iso2)}${digits}`
}

/** Without the 0 that some countries dial only at home; empty when nothing is typed. */
export function phoneNumberToSend(typed: string, iso2: string) {
  const number = dialled(typed, iso2)
  const parsed = parsePhoneNumberFromString(number)
  return parsed?.isValid() ? parsed.number : number
}

export const isPhoneNumberValid = (typed: string, iso2: string) =>
  parsePhoneNumberFromString(dialled(typed, iso2))?.isValid() ?? false
