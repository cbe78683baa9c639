/*
 * Writes the last search of a section to the key-value store, with one function for each kind of
 * filter. Each turns away sections that aren't its own, then has AppConfig count the applied
 * filters, and writes only when there are some. A newer search replaces the one under the same
 * key.
 */
import { AppConfig } from '../../core/config/AppConfig'
import type {
  Id,
  ListingSearchFilter,
  OverseasFilter,
  SearchSectionCode,
  ServicedApartmentFilter,
} from '../../core/records'
import { keyValueStore } from '../../platform/keyValueStore'
import { isListingSection, isServicedSection } from './searchSections'

// The search screens offer the last search of their section again. One without filters leaves the stored one alone.

/** Set by the office sections themselves, so no choice of the user's. */
const OFFICE_FLAGS = [
  'is_rental',
  'is_commercial_listing',
  'include_serviced_apartment',
  'include_coliving_space',
] as const

/**
 * Section 'rr' in city 1 gives a key that ends in _rr_1. An undefined city would be written out as
 * a word, so the functions below return before they get here without one.
 */
export const lastSearchKey = (section: SearchSectionCode, cityId: Id | undefined) =>
  `${AppConfig.LAST_SAVED_SEARCH_STORAGE_KEY_PREFIX}_${section}_${cityId}`

export function storeListingSearch(
  section: SearchSectionCode,
  cityId: Id | undefined,
  filter: ListingSearchFilter,
): void {
  if (!cityId || !isListingSection(section)) return
  if (AppConfig.getAppliedFiltersCount(filter) > 0) keyValueStore.set(lastSearchKey(section, cityId), filter)
}

export function storeServicedSearch(
  section: SearchSectionCode,
  cityId: Id | undefined,
  filter: ServicedApartmentFilter,
): void {
  if (!cityId || !isServicedSection(section)) return
  const isOffice = section === 'so' || section === 'cws'
  // Outside the offices nothing is exempt, and the same flags count as filters.
  const count = AppConfig.getAppliedServicedApartmentFiltersCount(filter, isOffice ? OFFICE_FLAGS : null)
  if (count > 0) keyValueStore.set(lastSearchKey(section, cityId), filter)
}

export function storeOverseasSearch(section: SearchSectionCode, filter: OverseasFilter): void {
  // The key holds no city, so there is a single overseas search.
  if (section !== 'op' || AppConfig.getAppliedOverseasFiltersCount(filter) === 0) return
  keyValueStore.set(AppConfig.OVERSEAS_LAST_SAVED_SEARCH_STORAGE_KEY, filter)
}
