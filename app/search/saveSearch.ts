import { showToast } from '../common/blocks/sheets/toast'
import { refreshSavedSearches } from '../common/criteria/refreshSavedSearches'
import { saveFailureText } from '../common/criteria/saveFailureText'
import { CityContext } from '../core/contexts/CityContext'
import { UserContext } from '../core/contexts/UserContext'
import { t } from '../core/i18n'
import { ListingSearchModel } from '../core/models/ListingSearchModel'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import type { ListingSearchFilter } from '../core/records'
import { AnalyticsInstance } from '../platform/analytics'

let isSaving = false

/**
 * Saves the search as it stands, after a sign-in where one is needed. Everything is read when it runs, as the sign-in
 * changes it.
 */
export async function saveSearch(onSaved: (filter: ListingSearchFilter) => void): Promise<void> {
  const { loggedIn, userProfile } = UserContext.getState()
  if (!loggedIn && !userProfile?.email) {
    NavigationHelpers.navigate('SignIn', { callback: () => void saveSearch(onSaved) })
    return
  }
  const { currentCity, currentSearchSection: section, globalFilter } = CityContext.getState()
  if (!currentCity) {
    showToast(t('flashes.defaults.error_occurred_and_do_try_again'))
    return
  }
  // A second tap would meet the search that the first one saves.
  if (isSaving) return
  isSaving = true
  try {
    const search = { city_id: currentCity.id, ...globalFilter }
    await ListingSearchModel.create_promise(search, currentCity)
  } catch (error) {
    showToast(saveFailureText(error))
    return
  } finally {
    isSaving = false
  }
  showToast(t('functional_popups.search_saved.title'), { kind: 'success' })
  onSaved(globalFilter)
  AnalyticsInstance.logEvent(`${section}_savesearch_saved`)
  await refreshSavedSearches().catch(() => {})
}
