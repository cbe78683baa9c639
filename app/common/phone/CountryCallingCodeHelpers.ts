/*
 * Keeps the user's calling country in the key-value store and translates between countries,
 * calling codes and phone numbers. Two maps built once from the country list serve the lookups in
 * both directions. Where nothing is stored, the city's country is used, and after that the
 * default.
 */
import type { City } from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'
import { allCountryCodes, type CountryCallingCode } from './CountryCallingCodes'

export const CALLING_COUNTRY_KEY = 'USER_COUNTRY_CODE_ISO2'

const default_country_code = 'hk'

/** Of the countries that share a code, the one that the code stands for. */
const MAIN_COUNTRIES: Readonly<Record<string, string>> = {
  '1': 'us',
  '7': 'ru',
  '39': 'it',
  '44': 'gb',
  '47': 'no',
  '61': 'au',
  '212': 'ma',
  '262': 're',
  '290': 'sh',
  '358': 'fi',
  '590': 'gp',
  '599': 'cw',
}
const LONGEST_DIAL_CODE = 3

const byIso2 = new Map(allCountryCodes.map((entry) => [entry.iso2, entry]))
/**
 * Each entry of a shared code maps to the main country, so the order of the list doesn't matter:
 * '1' gives 'us' whichever of its countries comes last. A main country must itself be in the list.
 */
const byDialCode = new Map(
  allCountryCodes.map((entry) => [entry.dialCode, byIso2.get(MAIN_COUNTRIES[entry.dialCode] ?? entry.iso2)!]),
)

type CityCountry = Pick<City, 'country_code'> | null | undefined

const getCountryCodeIdentifier = (city?: CityCountry) =>
  keyValueStore.getString(CALLING_COUNTRY_KEY) || city?.country_code?.toLowerCase() || default_country_code

/**
 * An unknown country gets the default country's code instead of an error.
 */
const dialCodeOf = (iso2: string) => (byIso2.get(iso2) ?? byIso2.get(default_country_code)!).dialCode

const getCountryCode = (city?: CityCountry) => dialCodeOf(getCountryCodeIdentifier(city))

const setCountryCodeIdentifier = (iso2 = default_country_code) => keyValueStore.set(CALLING_COUNTRY_KEY, iso2)

function setCountryCodeIdentifierIfNotAlreadySet(iso2 = default_country_code) {
  if (!keyValueStore.getString(CALLING_COUNTRY_KEY)) setCountryCodeIdentifier(iso2)
}

/** The country of a text that starts with a calling code, its longest match winning. */
function countryAtStart(digits: string): CountryCallingCode | undefined {
  // Tries three digits first: '85291234567' matches at '852', while '16045550123' finds nothing
  // for '160' and '16' and matches at '1'.
  for (let length = LONGEST_DIAL_CODE; length > 0; length -= 1) {
    const entry = byDialCode.get(digits.slice(0, length))
    if (entry) return entry
  }
  return undefined
}

function setCountryCodeIdentifierFromPhoneNumber(phone: string) {
  // Goes through each plus sign followed by digits and stops at the first known code. If none
  // fits, the stored country stays as it was.
  for (const [, digits = ''] of phone.matchAll(/\+(\d+)/g)) {
    const entry = countryAtStart(digits)
    if (entry) return setCountryCodeIdentifier(entry.iso2)
  }
}

/** The country of a stored number and what follows its calling code. */
function getCountryCallingCodeDataFromPhoneNumber(phone: unknown): [CountryCallingCode | null, string] {
  if (typeof phone !== 'string') return [null, '']
  if (!phone.startsWith('+')) return [null, phone]
  const entry = countryAtStart(phone.slice(1))
  // After a known code the rest keeps its spaces; with an unknown one all digits are kept, so
  // '+999 12-34' gives '9991234'.
  return entry ? [entry, phone.slice(1 + entry.dialCode.length)] : [null, phone.replace(/\D/g, '')]
}

export const CountryCallingCodeHelpers = {
  allCountryCodes,
  default_country_code,
  /** No flag is drawn beside a calling code. */
  SHOULD_RENDER_FLAGS: false,
  dialCodeOf,
  getCountryCodeIdentifier,
  getCountryCode,
  setCountryCodeIdentifier,
  setCountryCodeIdentifierIfNotAlreadySet,
  setCountryCodeIdentifierFromPhoneNumber,
  getCountryCallingCodeDataFromPhoneNumber,
}
