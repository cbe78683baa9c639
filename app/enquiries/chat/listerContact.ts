import { CountryCallingCodeHelpers } from '../../common/phone/CountryCallingCodeHelpers'
import { settings } from '../../core/config/settings'
import type { City, Listing } from '../../core/records'
import type { NewContact } from '../../platform/contacts'

type Contact = Pick<Listing, 'contact_name' | 'contact_email' | 'property_agency_name' | 'listed_by_agent'>

/** "+852 91234567": a number that brings its calling code keeps it, any other gets that of the user's side. */
export function listerPhone(stored: string | null | undefined, city: City | null): string {
  // An extension after the number is no part of it.
  const [dialled = ''] = /^[\d\s()+./-]+/.exec(stored ?? '') ?? []
  const number = dialled.replace(/[^\d\s+]/g, '').trim()
  if (!number) return ''
  const [country, rest] = CountryCallingCodeHelpers.getCountryCallingCodeDataFromPhoneNumber(number)
  if (country) return `+${country.dialCode} ${rest.trim()}`
  return number.startsWith('+') ? number : `+${CountryCallingCodeHelpers.getCountryCode(city)} ${number}`
}

/** Nothing but digits and blanks. */
const digitsOf = (phone: string) => phone.replace(/[^\d\s]/g, '')

export const callLink = (phone: string): string => `tel:+${digitsOf(phone)}`

export function whatsAppLink(phone: string, listing: Pick<Listing, 'id'>, opening: string): string {
  const message = `${opening}: https://${settings.DOMIVERA_HOST}/listings/${listing.id} \n\n`
  return `https://wa.me/${digitsOf(phone)}?text=${encodeURIComponent(message)}`
}

/** The lister as the phone's contacts take him. */
export function listerAsContact(listing: Contact, number: string): NewContact {
  const [givenName = '', ...names] = (listing.contact_name ?? '').split(' ')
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
