/*
 * Registers the overseas countries as a reference list: the shared loader gets the address, the
 * reply member and the error name, and delivers to the given setter.
 */
import type { CountryEntry } from '../records'
import { loadReferenceListAtStart } from './loadReferenceListAtStart'

/** The countries of the overseas section with their cities. */
export const DomiveraCountryEntryModel = {
  add_initializer(setCountryEntries: (countries: CountryEntry[]) => void): void {
    const errorName = 'DomiveraCountryEntryModel.fetch_and_cache_all error'
    loadReferenceListAtStart(
      { path: ['overseas_properties', 'countries'], member: 'countries', errorName },
      setCountryEntries,
    )
  },
}
