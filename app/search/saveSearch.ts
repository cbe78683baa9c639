import { keepSearch } from '../common/criteria/keepSearch'
import { tellUnsaved } from '../common/criteria/tellUnsaved'
import { sendOnce } from '../common/feedback/useSend'
import { CityContext } from '../core/stores/CityContext'
import { UserContext } from '../core/stores/UserContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'

/** By this name the banner knows that a search is being saved. */
export const SEARCH_TO_SAVE = 'search to save'

/**
 * Saves the search as it stands, after a sign-in where one is needed. Everything is read when it runs, as the sign-in
 * changes it.
 */
export function saveSearch(): void {
  const { loggedIn, userProfile } = UserContext.getState()
  if (!loggedIn && !userProfile?.email) return NavigationHelpers.navigate('SignIn', { callback: saveSearch })
  const { currentCity: city, currentSearchSection: section, globalFilter: filter } = CityContext.getState()
  if (!city) return tellUnsaved()
  void sendOnce(SEARCH_TO_SAVE, () => keepSearch({ filter, city, section }, 'savesearch_saved'), tellUnsaved)
}
