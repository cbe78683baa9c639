import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

/** What calls of the web service carry as `AUTH_HTTP_HEADER_NAME`; null while nobody is signed in. */
export const sessionHeader = () =>
  UserSessionAuthenticationData.has_auth_info()
    ? `${UserSessionAuthenticationData.get_access_key()}:${UserSessionAuthenticationData.get_secret_access_key()}`
    : null
