import { showToast } from '../common/blocks/sheets/toast'
import { keepSearch } from '../common/criteria/keepSearch'
import { saveFailureText } from '../common/criteria/saveFailureText'
import { sendOnce } from '../common/feedback/useSend'
import { tellFailure } from '../common/feedback/tellFailure'
import { CityContext } from '../core/contexts/CityContext'
import { UserContext } from '../core/contexts/UserContext'
import { t } from '../core/i18n'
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
  if (!city) return showToast(t('flashes.defaults.error_occurred_and_do_try_again'))
  void sendOnce(SEARCH_TO_SAVE, () =>
    keepSearch({ filter, city, section }, 'savesearch_saved').catch((error: unknown) =>
      tellFailure(error, saveFailureText(error), {}),
    ),
  )
}
