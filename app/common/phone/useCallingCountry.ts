import { useEffect, useState } from 'react'

import { useCityContext } from '../../core/contexts/CityContext'
import { useStored } from '../../platform/keyValueStore'
import { CALLING_COUNTRY_KEY, CountryCallingCodeHelpers } from './CountryCallingCodeHelpers'

/**
 * The calling country of a form's phone field. A number from the profile keeps its own country
 * until another is picked in this very form; any other number takes the user's last choice.
 */
export function useCallingCountry(profilePhone: string | null | undefined) {
  const [picked, setPicked] = useState<string>()
  const city = useCityContext((state) => state.currentCity)
  const stored = useStored<string>(CALLING_COUNTRY_KEY, 'string')
  const own = CountryCallingCodeHelpers.getCountryCallingCodeDataFromPhoneNumber(profilePhone)[0]?.iso2

  useEffect(() => {
    if (own) CountryCallingCodeHelpers.setCountryCodeIdentifierIfNotAlreadySet(own)
  }, [own])

  const iso2 = picked ?? own ?? stored ?? CountryCallingCodeHelpers.getCountryCodeIdentifier(city)
  return { iso2, dialCode: CountryCallingCodeHelpers.dialCodeOf(iso2), pick: setPicked }
}
