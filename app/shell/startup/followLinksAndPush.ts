/*
 * Connects links and push messages with the navigation and the stores. The link that launched the
 * app and those that arrive while it runs go through openFromOutside, which drops the returns from
 * a sign-in, goes back to the home screen and passes the address to handleLinks. Push messages,
 * and whoever takes handleLinks from the city store, call it directly and so skip that way home.
 */
import { CityContext } from '../../core/stores/CityContext'
import { InboxContext } from '../../core/stores/InboxContext'
import { UserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { sessionHooks } from '../../core/session/sessionHooks'
import { onURL, takeLaunchURL } from '../../platform/links'
import { handleDeepLinkOrURL } from '../links/handleDeepLinkOrURL'
import { kindOfAddress } from '../links/kindOfAddress'
import {
  invokeNotificationRegistration,
  registerPushNotification,
  registerWithOneSignalAndUpdateTags,
} from '../push/PushNotifications'
import { handleLocalizationChange } from './handleLocalizationChange'

function handleLinks(url: string): void {
  // Read anew for each link, as the handler needs the setters and not a subscription.
  const city = CityContext.getState()
  void handleDeepLinkOrURL({
    url,
    handleLocalizationChange,
    setCurrentCity: city.setCurrentCity,
    setCurrentSearchSection: city.setCurrentSearchSection,
    setGlobalFilter: city.setGlobalFilter,
    setServicedApartmentFilter: city.setServicedApartmentFilter,
    setNewDevelopmentFilter: city.setNewDevelopmentFilter,
    setOverseasFilter: city.setOverseasFilter,
    setShowMapView: city.setShowMapView,
    setIsLoadingRedirect: UserContext.getState().setIsLoadingRedirect,
  })
}

/** The way back from a sign-in with WeChat or Facebook; the user stays where they are. */
const isSignInReturn = (url: string) => URL.canParse(url) && kindOfAddress(new URL(url)) === 'sign_in_return'

function openFromOutside(url: string | null): void {
  if (!url || isSignInReturn(url)) return
  NavigationHelpers.popToHome()
  // Set before the handling starts, because the handler receives the same setter and may end the
  // loading state itself.
  UserContext.getState().setIsLoadingRedirect(true)
  handleLinks(url)
}

export function followLinksAndPush(): () => void {
  CityContext.setState({ handleLinks })
  sessionHooks.pushRegistration = { invokeNotificationRegistration, registerWithOneSignalAndUpdateTags }
  registerPushNotification({ refreshInbox: InboxContext.getState().refreshInbox, handleLinks })
  takeLaunchURL().then(openFromOutside, () => {})
  // The returned function ends only the listening for links; the session hooks and the push
  // registration stay in place.
  return onURL(openFromOutside)
}
