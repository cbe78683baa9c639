import { useEffect, useState } from 'react'

import { useCityContext } from '../../core/stores/CityContext'
import { useStored } from '../../platform/keyValueStore'
import { CALLING_COUNTRY_KEY, CountryCallingCodeHelpers } from './CountryCallingCodeHelpers'

/**
 * The calling country of a form's phone field, and the number that the field starts with. A number from the profile
 * keeps its own country until another is picked in this very form; any other number takes the user's last choice.
 * `pickedBefore` is what the user picked when he filled in the same form earlier.
 */
export function useCallingCountry(profilePhone: string | null | undefined, pickedBefore?: string) {
  // Taken once, as the field's number is: a profile that arrives later must not give it another country.
  const [[profileCountry, phoneBody]] = useState(() =>
    CountryCallingCodeHelpers.getCountryCallingCodeDataFromPhoneNumber(profilePhone),
  )
  const [picked, setPicked] = useState(pickedBefore)
  const city = useCityContext((state) => state.currentCity)
  const stored = useStored<string>(CALLING_COUNTRY_KEY, 'string')
  const own = profileCountry?.iso2

  useEffect(() => {
    if (own) CountryCallingCodeHelpers.setCountryCodeIdentifierIfNotAlreadySet(own)
  }, [own])

  const iso2 = picked ?? own ?? stored ?? CountryCallingCodeHelpers.getCountryCodeIdentifier(city)
  return {
    iso2,
    dialCode: CountryCallingCodeHelpers.dialCodeOf(iso2),
    picked,
    pick: setPicked,
    phoneBody: phoneBody.trim(),
  }
}
