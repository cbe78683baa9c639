import { debounce, delay } from 'es-toolkit'

import { facebook } from '../../platform/facebook'
import { googleSignIn } from '../../platform/googleSignIn'
import { keyValueStore } from '../../platform/keyValueStore'
import { AppConfig } from '../config/AppConfig'
import { NavigationHelpers } from '../navigation/NavigationHelpers'
import { AppInitializers } from '../start/AppInitializers'
import { serviceAddress } from '../web/serviceAddress'
import { newAccounts } from './newAccounts'
import { ajax_with_auth_promise } from './sessionCalls'
import { sessionHooks } from './sessionHooks'
import { sessionRequest } from './sessionRequest'
import { startOver } from './startOver'
import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

/** The longest that the end of a sign-out waits for the service. */
const SERVICE_SIGN_OUT_LIMIT_MS = 4000

/** Returns at once. A burst of calls signs out once. */
export const sign_out = debounce(() => void signOut(), 5000, { edges: ['leading'] })

async function signOut() {
  sessionRequest().decide()
  newAccounts.clear()
  NavigationHelpers.popToHome()
  setTimeout(() => NavigationHelpers.navigate('ChangeLanguage', { isInitialLoad: true }), 50)

  const serviceSignOut = ajax_with_auth_promise({
    url: serviceAddress(['users', 'sessions']),
    method: 'DELETE',
    timeout: 500,
  }).catch(() => undefined)
  facebook.logOut()
  if (AppConfig.hasGooglePlayServices) googleSignIn.signOut().catch(() => undefined)

  // The phone forgets the user before the language screen opens, not when the service has answered:
  // what is chosen there has to stay.
  sessionHooks.setLoggedIn?.(false)
  keyValueStore.clearAll()
  void deletePhotos()
  UserSessionAuthenticationData.clear()
  UserIdentityAuthenticationData.clear_all()
  AppInitializers.reset_state()

  await Promise.race([serviceSignOut, delay(SERVICE_SIGN_OUT_LIMIT_MS)])
  startOver()
}

async function deletePhotos(): Promise<void> {
  try {
    const { deleteAllPhotos } = await import('../../platform/photoFiles')
    deleteAllPhotos()
  } catch {}
}
