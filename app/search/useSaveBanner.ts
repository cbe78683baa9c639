import { useState } from 'react'

import { isListingSection } from '../common/criteria/searchSections'
import { AppConfig } from '../core/config/AppConfig'
import { useCityContext } from '../core/contexts/CityContext'
import type { ListingSearchFilter } from '../core/records'
import { AnalyticsInstance } from '../platform/analytics'
import { saveSearch } from './saveSearch'

/** Shown while there is a search worth saving; once closed or saved, until the search changes. */
export function useSaveBanner() {
  const section = useCityContext((state) => state.currentSearchSection)
  const filter = useCityContext((state) => state.globalFilter)
  const [settledFilter, setSettledFilter] = useState<ListingSearchFilter | null>(null)
  return {
    isShown: isListingSection(section) && filter !== settledFilter && AppConfig.getAppliedFiltersCount(filter) > 0,
    close: () => setSettledFilter(filter),
    save: () => {
      AnalyticsInstance.logEvent(`${section}_savesearch_clicked`)
      void saveSearch(setSettledFilter)
    },
  }
}
