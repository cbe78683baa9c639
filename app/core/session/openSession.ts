import type { UserProfile } from '../records'
import { AppInitializers } from '../start/AppInitializers'
import { ajax_with_promise } from '../web/ajax_with_promise'
import { ErrorCodes } from '../web/ErrorCodes'
import { serviceAddress } from '../web/serviceAddress'
import { authenticationError } from './authenticationError'
import { newAccounts } from './newAccounts'
import { sessionHooks } from './sessionHooks'
import { type SessionRequest, sessionRequest } from './sessionRequest'
import { sign_out } from './sign_out'
import { startOver } from './startOver'
import { tellSessionExpired } from './tellSessionExpired'
import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

export type SetUserProfile = (profile: UserProfile | null) => void

interface SignInReply {
  data?: { user_session?: { access_key?: unknown; secret_access_key?: unknown }; user?: UserProfile }
}

interface SignIn {
  operation: string
  path: 'sessions' | 'omniauths'
  data: object
  setUserProfile: SetUserProfile
  /** Social sign-ins only. */
  storeIdentity?: () => void
  image_url?: string | null
  /** Where it was asked for earlier than it is sent. */
  request?: SessionRequest
}

/** What all sign-ins have in common: asks the service for a session and makes it the app's. */
export async function openSession(signIn: SignIn): Promise<void> {
  const { operation, path, data, setUserProfile, storeIdentity, image_url, request = sessionRequest() } = signIn
  const reply = await ajax_with_promise<SignInReply>({ url: serviceAddress(['users', path]), method: 'POST', data })
  if (request.isOvertaken()) throw authenticationError(operation, ErrorCodes.CONFLICT)
  const schemaError = () => authenticationError(operation, ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR, { data: reply })
  const { user_session, user } = reply?.data ?? {}
  if (!UserSessionAuthenticationData.set(user_session?.access_key, user_session?.secret_access_key)) {
    throw schemaError()
  }
  try {
    setUserProfile(user ? { ...user, ...(image_url && { image_url }) } : null)
    if (!user) throw schemaError()
  } catch (error) {
    // The phone may have no room left for the profile.
    UserSessionAuthenticationData.clear()
    throw error
  }
  request.decide()
  newAccounts.clear()
  // Earlier versions of the app kept the identity of a failed attempt too.
  UserIdentityAuthenticationData.clear_all()
  storeIdentity?.()
  onSignInCallback()
}

function onSignInCallback() {
  // The new session can end at once, however lately the last one did.
  sign_out.cancel()
  tellSessionExpired.cancel()
  sessionHooks.setLoggedIn?.(true)
  AppInitializers.reset_state()
  startOver()
}
