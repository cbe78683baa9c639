/*
 * Turns what a listing says of its lister into what the phone needs: a readable number, an opening
 * message and a contact entry. The number for the entry is passed in ready, so listerPhone runs
 * first where both are used.
 */
import { CountryCallingCodeHelpers } from '../../common/phone/CountryCallingCodeHelpers'
import { readPhone } from '../../common/phone/phoneLinks'
import { settings } from '../../core/config/settings'
import type { City, Listing } from '../../core/records'
import type { NewContact } from '../../platform/contacts'

type Contact = Pick<Listing, 'contact_name' | 'contact_email' | 'property_agency_name' | 'listed_by_agent'>

/** "+852 91234567", or "+852 21234567,12" with an extension: a number that brings its calling code keeps it, any other gets that of the user's side. */
export function listerPhone(stored: string | null | undefined, city: City | null): string {
  const { line, extension } = readPhone(stored ?? '')
  // Brackets and dashes go, spaces stay: "+1 (415) 555" becomes "+1 415 555".
  const number = line.replace(/[^\d\s+]/g, '').trim()
  if (!number) return ''
  // An empty extension stays empty, so no comma is left hanging.
  const end = extension && `,${extension}`
  const [country, rest] = CountryCallingCodeHelpers.getCountryCallingCodeDataFromPhoneNumber(number)
  if (country) return `+${country.dialCode} ${rest.trim()}${end}`
  // A number with a plus but no known calling code stays as it is; a second code in front would
  // spoil it.
  return `${number.startsWith('+') ? number : `+${CountryCallingCodeHelpers.getCountryCode(city)} ${number}`}${end}`
}

export const listingMessage = ({ id }: Pick<Listing, 'id'>, opening: string): string =>
  `${opening}: https://${settings.DOMIVERA_HOST}/listings/${id} \n\n`

/** The lister as the phone's contacts take him. */
export function listerAsContact(listing: Contact, number: string): NewContact {
  const [givenName = '', ...names] = (listing.contact_name ?? '').split(' ')
  // Taken off before the middle names are joined: "Mei Ling Tai Chan" leaves "Ling Tai", and "Mei"
  // alone gives an empty family name.
  const familyName = names.pop() ?? ''
  return {
    givenName,
    ...(names.length > 0 && { middleName: names.join(' ') }),
    familyName,
    company: listing.property_agency_name ?? '',
    emails: [{ label: listing.listed_by_agent ? 'work' : 'home', address: listing.contact_email ?? '' }],
    phones: [{ label: 'Main', number }],
  }
}
