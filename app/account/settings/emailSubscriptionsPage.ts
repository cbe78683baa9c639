import { webSitePage } from '../../common/links/webSitePage'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'

/** The web site's page of the user's e-mail subscriptions, which knows him by his session. */
export function emailSubscriptionsPage(): string {
  const page = webSitePage('/my/notification-subscriptions')
  const accessKey = UserSessionAuthenticationData.get_access_key()
  return accessKey ? `${page}&session_access_key=${encodeURIComponent(accessKey)}` : page
}
