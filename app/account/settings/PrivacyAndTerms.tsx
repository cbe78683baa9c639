/*
 * Lists the ways to the privacy page and the terms, and to the account settings for a user who is
 * signed in. The first two open web site pages in the app's own viewer.
 */
import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { webSitePage } from '../../common/links/webSitePage'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { MenuScreen } from './MenuScreen'

/**
 * The type demands a leading slash, so a path such as "privacy" is refused at compile time.
 */
const openPage = (page: `/${string}`) =>
  NavigationHelpers.navigate('WebPageViewer', { external_url: webSitePage(page) })

export function PrivacyAndTerms() {
  const { t } = useLocalizationContext()
  // Subscribed, so the account row comes and goes with the session while the screen is open.
  const loggedIn = useUserContext((state) => state.loggedIn)
  useBackHandler()
  return (
    <MenuScreen title={t('more.privacy_and_terms')}>
      <MenuRow label={t('more.privacy')} onPress={() => openPage('/privacy')} />
      <MenuRow label={t('more.terms')} onPress={() => openPage('/terms')} />
      {loggedIn ? (
        <MenuRow label={t('more.account_settings')} onPress={() => NavigationHelpers.navigate('AccountSettings')} />
      ) : null}
    </MenuScreen>
  )
}
