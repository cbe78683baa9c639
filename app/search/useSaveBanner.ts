/*
 * Decides whether the save banner shows, from the current filter, the kept filter, the user's
 * saved searches and the filter for which it was last closed. Closing remembers the filter itself,
 * so nothing has to be reset when the search changes.
 */
import { useState } from 'react'

import { useKeptSearch } from '../common/criteria/keepSearch'
import { isSavedSearch } from '../common/criteria/isSavedSearch'
import { isListingSection } from '../common/criteria/searchSections'
import { useSend } from '../common/feedback/useSend'
import { AppConfig } from '../core/config/AppConfig'
import { useCityContext } from '../core/stores/CityContext'
import { useUserContext } from '../core/stores/UserContext'
import type { ListingSearchFilter } from '../core/records'
import { AnalyticsInstance } from '../platform/analytics'
import { saveSearch, SEARCH_TO_SAVE } from './saveSearch'

/** Shown while there is a search worth saving that isn't saved yet; once closed, until the search changes. */
export function useSaveBanner() {
  const section = useCityContext((state) => state.currentSearchSection)
  const filter = useCityContext((state) => state.globalFilter)
  const cityId = useCityContext((state) => state.currentCity?.id)
  const savedSearches = useUserContext((user) => user.savedListingSearches)
  const keptFilter = useKeptSearch((state) => state.filter)
  // Holds the filter object, not a yes or no: the banner returns as soon as the store holds
  // another object.
  const [closedFilter, setClosedFilter] = useState<ListingSearchFilter | null>(null)
  const { isSending } = useSend(SEARCH_TO_SAVE)
  // The first two comparisons are by identity; the saved searches are compared together with the
  // city.
  const isSettled = filter === keptFilter || filter === closedFilter || isSavedSearch(filter, cityId, savedSearches)
  return {
    isShown: isListingSection(section) && !isSettled && AppConfig.getAppliedFiltersCount(filter) > 0,
    isSaving: isSending,
    close: () => setClosedFilter(filter),
    save: () => {
      AnalyticsInstance.logEvent(`${section}_savesearch_clicked`)
      saveSearch()
    },
  }
}
