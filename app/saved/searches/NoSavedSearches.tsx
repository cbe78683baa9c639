/*
 * Fills the place of the list when there are no saved searches to show. A signed-in user gets a
 * hint and a button that leads back to the home screen; anyone else is offered to sign in,
 * whatever the store holds.
 */
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { SignInState } from '../../common/blocks/states/SignInState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

export function NoSavedSearches() {
  const { t } = useLocalizationContext()
  const isSignedIn = useUserContext((user) => user.loggedIn)
  return isSignedIn ? (
    <EmptyState
      icon="heart-outline"
      title={t('my_saved_search.no_saved_search')}
      text={t('shortlist.start_searching_description')}
      action={{ title: t('commons.search_listings'), kind: 'outlined', onPress: NavigationHelpers.popToHome }}
    />
  ) : (
    <SignInState icon="heart-outline" text={t('login.placeholder.saved_searches')} />
  )
}
