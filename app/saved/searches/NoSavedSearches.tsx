import { EmptyState } from '../../common/blocks/states/EmptyState'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { useUserContext } from '../../core/contexts/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

const openSignIn = () => NavigationHelpers.navigate('SignIn', { show_sign_in: true })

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
    <EmptyState
      icon="heart-outline"
      title={t('login.placeholder.sign_in')}
      text={t('login.placeholder.saved_searches')}
      action={{ title: t('login.sign_in'), onPress: openSignIn }}
    />
  )
}
