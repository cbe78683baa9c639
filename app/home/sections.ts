/*
 * Defines the sections a search can start from, the criteria each one sets, and which of them a
 * city offers. chooseSection records the section in CityContext and merges its criteria into the
 * matching filter, and resetSearches puts the searches back to their defaults. A reset has to come
 * before the choice, as it would otherwise wipe the criteria just set. commercialSections and
 * otherSections only read the city and change nothing.
 */
import { CityContext, pristineSearches } from '../core/stores/CityContext'
import type { City, ListingSearchFilter, ServicedApartmentFilter } from '../core/records'
import type { TranslationKey } from '../translations'

export type SearchSection = 'rr' | 'rs' | 'sa' | 'cr' | 'cs' | 'so' | 'cws'
export type OtherSection = 'nd' | 'sa' | 'op' | 'commercial'
export type CommercialSection = 'cr' | 'cs' | 'so' | 'cws'

/**
 * Sets is_serviced_apartment to false as well, so that a value left in the filter can't carry over
 * into a listing search.
 */
const listings = (is_rental: boolean, is_commercial_listing: boolean): Partial<ListingSearchFilter> => ({
  is_rental,
  is_commercial_listing,
  is_serviced_apartment: false,
})

const listingSections: Partial<Record<SearchSection, Partial<ListingSearchFilter>>> = {
  rr: listings(true, false),
  rs: listings(false, false),
  cr: listings(true, true),
  cs: listings(false, true),
}

/**
 * Shared by two sections whose criteria are identical, so after chooseSection only the current
 * section tells them apart. Sharing the object does no harm, as its fields are spread into a new
 * filter.
 */
const offices = { is_rental: true, include_serviced_apartment: true, is_commercial_listing: true }

const servicedSections: Partial<Record<SearchSection, Partial<ServicedApartmentFilter>>> = {
  sa: {
    is_rental: true,
    include_serviced_apartment: true,
    include_coliving_space: true,
    is_commercial_listing: false,
  },
  so: offices,
  cws: offices,
}

/** Makes a section the one searched, with the criteria that define it. */
export function chooseSection(section: SearchSection): void {
  const { setCurrentSearchSection, setGlobalFilter, setServicedApartmentFilter } = CityContext.getState()
  setCurrentSearchSection(section)
  // The section's criteria are spread last and so win over earlier values, while all other
  // criteria stay. A section has an entry in just one of the two tables, and the other filter is
  // left untouched.
  if (listingSections[section]) setGlobalFilter((filter) => ({ ...filter, ...listingSections[section] }))
  if (servicedSections[section]) setServicedApartmentFilter((filter) => ({ ...filter, ...servicedSections[section] }))
}

/** Every search that starts on the home screen starts without criteria. */
export function resetSearches(): void {
  CityContext.setState({ ...pristineSearches(), showMapViewAlternative: false })
}

/**
 * The satisfies clause has the compiler check each value as a translation key, while as const
 * keeps the exact strings as types.
 */
export const sectionTexts = {
  rr: 'launchpad.residential_rent',
  rs: 'launchpad.residential_sale',
  nd: 'launchpad.new_development',
  sa: 'launchpad.serviced_apartments',
  op: 'launchpad.overseas_properties',
  commercial: 'launchpad.commercial',
  cr: 'launchpad.commercial_rent',
  cs: 'launchpad.commercial_sale',
  so: 'launchpad.serviced_offices',
  cws: 'launchpad.coworking_spaces',
} as const satisfies Record<string, TranslationKey>

export function commercialSections(city: City | null): CommercialSection[] {
  // Typed as a full Record, so a section added to the type won't compile until it has an entry
  // here.
  const offered: Record<CommercialSection, boolean | undefined> = {
    cr: city?.supports_rental_commercial_listings,
    cs: city?.supports_sale_commercial_listings,
    so: city?.supports_serviced_offices,
    cws: city?.supports_coworking_spaces,
  }
  // The array fixes the order of the result, whatever the order of the flags. A city with rental
  // listings and serviced offices gives ['cr', 'so']; a null city gives an empty list.
  return (['cr', 'cs', 'so', 'cws'] as const).filter((section) => offered[section])
}

export function otherSections(city: City | null): OtherSection[] {
  // 'op' doesn't depend on the city, so the result is never empty. 'commercial' appears as soon as
  // the city offers at least one commercial section.
  const offered: Record<OtherSection, boolean | undefined> = {
    nd: city?.supports_new_property_developments,
    sa: city?.supports_serviced_apartments,
    op: true,
    commercial: commercialSections(city).length > 0,
  }
  return (['nd', 'sa', 'op', 'commercial'] as const).filter((section) => offered[section])
}
