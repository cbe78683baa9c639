import { debounce, delay } from 'es-toolkit'

import { showAlert } from '../../platform/alerts'
import { device } from '../../platform/device'
import { facebook } from '../../platform/facebook'
import { googleSignIn } from '../../platform/googleSignIn'
import { keyValueStore } from '../../platform/keyValueStore'
import { AppConfig } from '../config/AppConfig'
import { getLocale, t } from '../i18n'
import { NavigationHelpers } from '../navigation/NavigationHelpers'
import type { UserProfile } from '../records'
import { AppInitializers } from '../start/AppInitializers'
import { mayPass } from '../start/loadAgainWhenConnected'
import { ajax_with_promise, type AjaxOptions, AUTH_HTTP_HEADER_NAME } from '../web/ajax_with_promise'
import { CustomError } from '../web/CustomError'
import { ErrorCodes } from '../web/ErrorCodes'
import { isReplyLost } from '../web/isReplyLost'
import { serviceAddress } from '../web/serviceAddress'
import { inSession } from './inSession'
import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

type SetUserProfile = (profile: UserProfile | null) => void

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
  /** Its place among the sign-ins and sign-outs, where it was asked for earlier than it is sent. */
  request?: number
}

/** What push messages have to learn of a session's start and end. */
interface PushRegistration {
  invokeNotificationRegistration(asksForPermission: boolean): void
  registerWithOneSignalAndUpdateTags(): void
}

const SIGN_IN_PAUSE_MS = 1000

/** The longest that the end of a sign-out waits for the service. */
const SERVICE_SIGN_OUT_LIMIT_MS = 4000

interface NewAccount {
  /** The service gives the password only once. */
  user?: { email: string; password: string }
  /** The account may have been made, but the answer with its password never came. */
  hasLostReply?: boolean
  /** Whoever asks again meanwhile takes part in the same sign-up. */
  underWay?: Promise<void>
}

/** By address, and held in memory until somebody signs in or out. */
const newAccounts = new Map<string, NewAccount>()

/** Counts sign-ins and sign-outs as they are asked for. */
let lastRequest = 0
/** The one that made the session what it is. */
let decidingRequest = 0

export const sessionHeader = () =>
  UserSessionAuthenticationData.has_auth_info()
    ? `${UserSessionAuthenticationData.get_access_key()}:${UserSessionAuthenticationData.get_secret_access_key()}`
    : null

/** Signs users up, in and out, and sends the calls that need a session. */
export const AuthenticationUtils = {
  /** Handed over by the shared state. */
  setLoggedIn: null as ((loggedIn: boolean) => void) | null,
  /** Handed over by the push messages, which need sessions themselves. */
  pushRegistration: null as PushRegistration | null,

  sign_up(email: string, receive_promotions: boolean, setUserProfile: SetUserProfile): Promise<void> {
    const account = newAccounts.get(email) ?? {}
    newAccounts.set(email, account)
    account.underWay ??= openNewAccount(account, email, receive_promotions, setUserProfile).finally(() => {
      account.underWay = undefined
    })
    return account.underWay
  },

  /** Whether this address got an account whose first sign-in failed; `sign_up` then only signs in. */
  is_registered: (email: string): boolean => newAccounts.get(email)?.user !== undefined,

  /** Whether an earlier `sign_up` may have made an account for this address whose password was lost on the way. */
  has_lost_password: (email: string): boolean => newAccounts.get(email)?.hasLostReply === true,

  sign_in: (email: string, password: string, setUserProfile: SetUserProfile): Promise<void> =>
    openSession({ operation: 'sign_in', path: 'sessions', data: { user: { email, password } }, setUserProfile }),

  connect_with_google: (...args: ConnectArguments): Promise<void> =>
    connect('connect_with_google', 'google_oauth2', UserIdentityAuthenticationData.set_google, args),

  connect_with_facebook: (...args: ConnectArguments): Promise<void> =>
    connect('connect_with_facebook', 'facebook', UserIdentityAuthenticationData.set_facebook, args),

  connect_with_apple: (user: {
    uid: string
    access_token: string
    access_token_secret: string
    name?: string | null
    email?: string | null
    receive_promotions?: boolean | null
    setUserProfile: SetUserProfile
  }): Promise<void> =>
    openSession({
      operation: 'connect_with_apple',
      path: 'omniauths',
      data: {
        provider: 'apple',
        uid: user.uid,
        credentials: { token: user.access_token, token_secret: user.access_token_secret },
        info: {
          email: user.email || undefined,
          name: user.name || undefined,
          receive_promotions: user.receive_promotions ?? undefined,
        },
      },
      setUserProfile: user.setUserProfile,
      storeIdentity: () =>
        UserIdentityAuthenticationData.set_apple(user.uid, user.access_token, user.access_token_secret),
    }),

  connect_with_wechat: (
    unionid: string,
    openid: string,
    token: string,
    name: string | null | undefined,
    receive_promotions: boolean | null | undefined,
    image_url: string | null | undefined,
    setUserProfile: SetUserProfile,
  ): Promise<void> =>
    openSession({
      operation: 'connect_with_wechat',
      path: 'omniauths',
      data: {
        provider: 'wechat',
        uid: unionid,
        credentials: { token },
        info: { name, receive_promotions: receive_promotions ?? undefined },
      },
      setUserProfile,
      storeIdentity: () => UserIdentityAuthenticationData.set_wechat(unionid, openid, token),
      image_url,
    }),

  /** Returns at once. A burst of calls signs out once. */
  sign_out: () => signOutOnce(),

  async fetch_user_profile(): Promise<UserProfile | undefined> {
    const reply = await AuthenticationUtils.ajax_with_auth_promise<{ data?: { user?: UserProfile } }>({
      url: serviceAddress(['my', 'user_profile']),
    })
    return reply?.data?.user
  },

  /** Tells the service this device's push token and language, once for a burst of calls. */
  register_device: debounce(() => {
    const { fcmToken } = AppConfig.vars
    if (!fcmToken) return
    AuthenticationUtils.ajax_with_optional_auth_promise({
      url: serviceAddress(['mobile', 'devices', 'registrations']),
      method: 'POST',
      data: {
        mobile_device_registration: {
          os_name: 'android',
          version: String(device.apiLevel),
          app_id: device.bundleId,
          app_version: device.version,
          device_token: fcmToken,
          fcm_token: fcmToken,
          last_used_locale: getLocale(),
        },
      },
    }).catch(() => undefined)
  }, 300),

  /** Rejects without a request while nobody is signed in, and once the session that it was made in is over. */
  async ajax_with_auth_promise<Body>(options: AjaxOptions): Promise<Body | null> {
    const session = sessionHeader()
    if (!session) {
      throw new CustomError('AuthenticationUtils.ajax_with_auth_promise error', ErrorCodes.CANNOT_BE_AUTHENTICATED)
    }
    return sendWithSession(session, options, true)
  },

  /** Carries the session when there is one. */
  async ajax_with_optional_auth_promise<Body>(options: AjaxOptions): Promise<Body | null> {
    const session = sessionHeader()
    return session ? sendWithSession(session, options, false) : ajax_with_promise(options)
  },
}

async function openNewAccount(
  account: NewAccount,
  email: string,
  receive_promotions: boolean,
  setUserProfile: SetUserProfile,
): Promise<void> {
  const request = ++lastRequest
  try {
    account.user ??= await register(email, receive_promotions)
  } catch (error) {
    account.hasLostReply ||= isReplyLost(error)
    throw error
  }
  const data = { user: account.user }
  const signIn = () => openSession({ operation: 'sign_in', path: 'sessions', data, setUserProfile, request })
  try {
    await signIn().catch(async (error: Error) => {
      if (!mayPass(error)) throw error
      await delay(SIGN_IN_PAUSE_MS)
      await signIn()
    })
  } catch (error) {
    // The password has been changed since.
    if ((error as Error).message === ErrorCodes.CANNOT_BE_AUTHENTICATED) account.user = undefined
    throw error
  }
}

async function register(email: string, receive_promotions: boolean): Promise<{ email: string; password: string }> {
  const reply = await ajax_with_promise<{ data?: { user?: { email?: unknown; password?: unknown } } }>({
    url: serviceAddress(['users', 'registrations']),
    method: 'POST',
    data: { user: { email, receive_promotions } },
    // After a lost reply, a further attempt would be told that the account already exists.
    retry: 0,
  })
  const account = reply?.data?.user
  if (typeof account?.email !== 'string' || typeof account.password !== 'string') throw schemaError('sign_up', reply)
  return { email: account.email, password: account.password }
}

type ConnectArguments = [
  uid: string,
  token: string,
  name: string | null | undefined,
  email: string | null | undefined,
  receive_promotions: boolean | null | undefined,
  image_url: string | null | undefined,
  setUserProfile: SetUserProfile,
]

const connect = (
  operation: string,
  provider: string,
  setIdentity: (uid: string, token: string) => void,
  [uid, token, name, email, receive_promotions, image_url, setUserProfile]: ConnectArguments,
) =>
  openSession({
    operation,
    path: 'omniauths',
    data: {
      provider,
      uid,
      credentials: { token },
      info: { email, name, receive_promotions: receive_promotions ?? undefined },
    },
    setUserProfile,
    storeIdentity: () => setIdentity(uid, token),
    image_url,
  })

const schemaError = (operation: string, reply: unknown) =>
  new CustomError(`AuthenticationUtils.${operation} error`, ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR, { data: reply })

async function openSession(signIn: SignIn): Promise<void> {
  const { operation, path, data, setUserProfile, storeIdentity, image_url, request = ++lastRequest } = signIn
  const reply = await ajax_with_promise<SignInReply>({ url: serviceAddress(['users', path]), method: 'POST', data })
  // Whoever signed in or out in the meantime meant that.
  if (request < decidingRequest) {
    throw new CustomError(`AuthenticationUtils.${operation} error`, ErrorCodes.CONFLICT)
  }
  const { user_session, user } = reply?.data ?? {}
  if (!UserSessionAuthenticationData.set(user_session?.access_key, user_session?.secret_access_key)) {
    throw schemaError(operation, reply)
  }
  if (!user) {
    UserSessionAuthenticationData.clear()
    setUserProfile(null)
    throw schemaError(operation, reply)
  }
  decidingRequest = request
  newAccounts.clear()
  // Earlier versions of the app kept the identity of a failed attempt too.
  UserIdentityAuthenticationData.clear_all()
  storeIdentity?.()
  setUserProfile(image_url ? { ...user, image_url } : { ...user })
  onSignInCallback()
}

function onSignInCallback() {
  // The new session can end at once, however lately the last one did.
  signOutOnce.cancel()
  tellSessionExpired.cancel()
  AuthenticationUtils.setLoggedIn?.(true)
  AppInitializers.reset_state()
  runInitializers()
  registerForPush()
}

// The registry tries again by itself.
const runInitializers = () => void AppInitializers.run_initializers_promise().catch(() => undefined)

function registerForPush() {
  AuthenticationUtils.pushRegistration?.invokeNotificationRegistration(true)
  AuthenticationUtils.register_device()
  AuthenticationUtils.pushRegistration?.registerWithOneSignalAndUpdateTags()
}

const signOutOnce = debounce(() => void signOut(), 5000, { edges: ['leading'] })

async function signOut() {
  decidingRequest = ++lastRequest
  newAccounts.clear()
  NavigationHelpers.popToHome()
  setTimeout(() => NavigationHelpers.navigate('ChangeLanguage', { isInitialLoad: true }), 50)

  const serviceSignOut = AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['users', 'sessions']),
    method: 'DELETE',
    timeout: 500,
  }).catch(() => undefined)
  facebook.logOut()
  if (AppConfig.hasGooglePlayServices) googleSignIn.signOut().catch(() => undefined)

  // The phone forgets the user before the language screen opens, not when the service has answered:
  // what is chosen there has to stay.
  AuthenticationUtils.setLoggedIn?.(false)
  keyValueStore.clearAll()
  UserSessionAuthenticationData.clear()
  UserIdentityAuthenticationData.clear_all()
  AppInitializers.reset_state()

  await Promise.race([serviceSignOut, delay(SERVICE_SIGN_OUT_LIMIT_MS)])
  registerForPush()
  runInitializers()
}

const sendWithSession = <Body>(session: string, options: AjaxOptions, needsSession: boolean) =>
  inSession(async () => {
    try {
      return await ajax_with_promise<Body>({ ...options, requestHeaders: { [AUTH_HTTP_HEADER_NAME]: session } })
    } catch (error) {
      if (error instanceof CustomError && error.message === ErrorCodes.CANNOT_BE_AUTHENTICATED) {
        onSessionRejected(session, needsSession)
      }
      throw error
    }
  })

/** A call may come back when its session is over: only the present session is ended by it. */
function onSessionRejected(session: string, needsSession: boolean) {
  const present = sessionHeader()
  if (present === session) AuthenticationUtils.sign_out()
  else if (present || !needsSession) return
  tellSessionExpired()
}

const tellSessionExpired = debounce(
  () => showAlert(null, t('commons.session_expired'), [{ text: t('commons.ok') }]),
  10000,
  { edges: ['leading'] },
)
