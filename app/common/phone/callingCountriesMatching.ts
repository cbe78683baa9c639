import { allCountryCodes, type CountryCallingCode } from './CountryCallingCodes'

const COMMON = ['hk', 'tw', 'cn', 'mo', 'jp', 'us', 'gb']

/** The countries most users need stand first and once more in their place. */
const withCommonFirst = [
  ...COMMON.map((iso2) => allCountryCodes.find((entry) => entry.iso2 === iso2)!),
  ...allCountryCodes,
]

/** By part of the name in any language, or by the start of the calling code. */
export function callingCountriesMatching(search: string): readonly CountryCallingCode[] {
  const wanted = search.trim().toLowerCase()
  if (!wanted) return withCommonFirst
  const code = wanted.replace(/^\+/, '')
  return allCountryCodes.filter(
    ({ dialCode, localNames }) =>
      (code && dialCode.startsWith(code)) ||
      Object.values(localNames).some((name) => name.toLowerCase().includes(wanted)),
  )
}
