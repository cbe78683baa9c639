import { showToast } from '../../common/blocks/sheets/toast'
import { refreshSavedSearches } from '../../common/criteria/refreshSavedSearches'
import { AppConfig } from '../../core/config/AppConfig'
import { CityContext } from '../../core/contexts/CityContext'
import { t } from '../../core/i18n'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import { AnalyticsInstance } from '../../platform/analytics'

/** Keeps the answers as the user's first saved search. Should that fail, they still are the present search. */
export async function saveOnboardingSearch(): Promise<void> {
  const { currentCity, currentSearchSection, globalFilter } = CityContext.getState()
  if (!currentCity || AppConfig.getAppliedFiltersCount(globalFilter) === 0) return
  const search = { city_id: currentCity.id, ...globalFilter }
  try {
    await ListingSearchModel.create_promise(search, currentCity)
    showToast(t('functional_popups.search_saved.title'), { kind: 'success' })
    AnalyticsInstance.logEvent(`${currentSearchSection}_onboarding_savesearch_saved`)
    await refreshSavedSearches()
  } catch {}
}
