import { isPlainObject } from 'es-toolkit'
import { useState } from 'react'

import { lastSearchKey } from '../common/criteria/lastSearches'
import { isServicedSection } from '../common/criteria/searchSections'
import { AppConfig } from '../core/config/AppConfig'
import { CityContext, useCityContext } from '../core/stores/CityContext'
import type { ListingSearchFilter, ServicedApartmentFilter } from '../core/records'
import { keyValueStore, useStored } from '../platform/keyValueStore'

// Set by the sections themselves, so no search has begun with them.
const LISTING_FLAGS = ['is_rental', 'is_serviced_apartment', 'is_commercial_listing'] as const
const SERVICED_FLAGS = [
  'is_rental',
  'is_commercial_listing',
  'include_serviced_apartment',
  'include_coliving_space',
] as const

/**
 * The section's last search, offered to whoever comes from the home screen and hasn't begun another. Once answered or
 * overtaken it isn't offered again while the screen lives.
 */
export function useLastSearchOffer(isFromHome: boolean) {
  const section = useCityContext((state) => state.currentSearchSection)
  const cityId = useCityContext((state) => state.currentCity?.id)
  const isUntouched = useCityContext(
    ({ globalFilter, servicedApartmentFilter }) =>
      AppConfig.getAppliedFiltersCount(globalFilter, LISTING_FLAGS) === 0 &&
      AppConfig.getAppliedServicedApartmentFiltersCount(servicedApartmentFilter, SERVICED_FLAGS) === 0,
  )
  const [isDone, setIsDone] = useState(false)
  if (!isDone && !(isFromHome && cityId && isUntouched)) setIsDone(true)

  const key = lastSearchKey(section, cityId)
  const stored = useStored<object>(key, 'object')
  const [offer, setOffer] = useState({ key, stored })
  if (offer.key !== key) setOffer({ key, stored })
  // A search that was stored since is the user's own of just now.
  else if (!isDone && offer.stored !== stored) setIsDone(true)
  if (isDone || !isPlainObject(stored)) return null
  return {
    dismiss: () => {
      setIsDone(true)
      keyValueStore.remove(key)
    },
    restore: () => {
      setIsDone(true)
      restore(stored)
    },
  }
}

function restore(stored: Partial<ListingSearchFilter & ServicedApartmentFilter>) {
  const { currentSearchSection, setGlobalFilter, setServicedApartmentFilter } = CityContext.getState()
  if (isServicedSection(currentSearchSection)) setServicedApartmentFilter((filter) => restored(filter, stored))
  else setGlobalFilter((filter) => restored(filter, stored))
}

/** What makes the section rental or commercial stays as the section set it. */
const restored = <Filter extends Pick<ListingSearchFilter, 'is_rental' | 'is_commercial_listing'>>(
  filter: Filter,
  stored: Partial<Filter>,
): Filter => ({
  ...filter,
  ...stored,
  is_rental: filter.is_rental,
  is_commercial_listing: filter.is_commercial_listing,
})
