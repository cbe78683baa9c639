import { CountryCallingCodeHelpers } from '../../common/phone/CountryCallingCodeHelpers'
import { phoneNumberToSend } from '../../common/phone/phoneNumberToSend'

/** The service expects a calling code alone where no phone is given. */
export const contactPhone = (phone_body: string, callingCountry: string): string =>
  phoneNumberToSend(phone_body, callingCountry) || `+${CountryCallingCodeHelpers.dialCodeOf(callingCountry)}`
