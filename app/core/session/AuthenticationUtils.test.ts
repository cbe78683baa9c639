/*
 * Runs sign-in, sign-up, sign-out, rejected sessions and device registration through the real
 * AuthenticationUtils against a simulated web service. `service` replaces fetch: it logs each call
 * in `requests` and replies from `answers`. A test sets its answers, starts a call and lets
 * `ended` move the fake clock until the call settles. Session, identities and the key-value store
 * are shared by all tests, so each test is followed by draining the timers and clearing them.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'

import { showAlert } from '../../platform/alerts'
import { keyValueStore } from '../../platform/keyValueStore'
import { AppConfig } from '../config/AppConfig'
import { setI18nConfig } from '../i18n'
import { NavigationHelpers } from '../navigation/NavigationHelpers'
import { AppInitializers } from '../start/AppInitializers'
import { AUTH_HTTP_HEADER_NAME } from '../web/ajax_with_promise'
import type { CustomError } from '../web/CustomError'
import { AuthenticationUtils } from './AuthenticationUtils'
import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

// Vitest hoists these calls above the imports, so the modules under test load the mocks from the
// start.
vi.mock('../../platform/alerts', () => ({ showAlert: vi.fn() }))
vi.mock('../navigation/NavigationHelpers', () => ({ NavigationHelpers: { navigate: vi.fn(), popToHome: vi.fn() } }))

/**
 * `after` is a delay in milliseconds on the fake clock. The defaults of 200 and an empty object
 * replace only missing values, so a body of null really goes out as JSON null.
 */
type Answer = { status?: number; body?: unknown; after?: number }

/** What the service answers, by "METHOD /path"; everything else gets an empty 200. */
let answers: Record<string, Answer | (() => Answer)>
/**
 * In the order of sending, and logged before any answer, so calls that fail or are aborted count
 * too.
 */
const requests: { call: string; session?: string; body: Record<string, Record<string, unknown>> }[] = []

const service = async (url: string, init: RequestInit) => {
  // The first "/api" is cut out, so a GET of `url` below is looked up as "GET /my/data".
  const call = `${init.method} ${new URL(url).pathname.replace('/api', '')}`
  const headers = init.headers as Record<string, string>
  requests.push({ call, session: headers[AUTH_HTTP_HEADER_NAME], body: init.body && JSON.parse(init.body as string) })
  // A function is run anew for each request, after that request has been logged, so it can count
  // the calls so far including its own.
  const found = answers[call] ?? {}
  const { status = 200, body = {}, after = 0 } = typeof found === 'function' ? found() : found
  return new Promise((resolve, reject) => {
    // An abort during the delay rejects with the signal's reason, as fetch does. The timer still
    // fires later, but a settled promise ignores it.
    init.signal?.addEventListener('abort', () => reject(init.signal!.reason))
    setTimeout(resolve, after, new Response(JSON.stringify(body), { status }))
  })
}

/**
 * The picture old.jpg differs from the new.jpg that `connectWithGoogle` passes, so a test can tell
 * which of them reached the profile.
 */
const sessionReply = (key: string, user: object | undefined = { id: 7, email: 'a@b.hk', image_url: 'old.jpg' }) => ({
  body: { data: { user_session: { access_key: key, secret_access_key: 'secret' }, user } },
})

const setLoggedIn = vi.fn()
const setUserProfile = vi.fn()
const pushRegistration = { invokeNotificationRegistration: vi.fn(), registerWithOneSignalAndUpdateTags: vi.fn() }
const url = 'http://service.test/api/my/data'
const requestsTo = (call: string) => requests.filter((request) => request.call === call)

/** Lets time pass until the call has ended; gives its error or nothing. */
const ended = async (call: Promise<unknown>, time = 3000) => {
  // Both handlers are attached before the clock moves, so a rejection on the way is not reported
  // as unhandled but comes back as a value to compare.
  const outcome = call.then(
    () => undefined,
    (error: CustomError) => error,
  )
  // A call that needs longer than `time` is still pending after this, and the result then waits
  // until something else moves the clock on.
  await vi.advanceTimersByTimeAsync(time)
  return outcome
}

const connectWithGoogle = () =>
  AuthenticationUtils.connect_with_google('g1', 'g-token', 'Chan', 'a@b.hk', null, 'new.jpg', setUserProfile)

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', service)
  answers = {}
  requests.length = 0
  setI18nConfig('en', true)
  AppConfig.vars.fcmToken = 'push-token'
  // Replaced on the object itself, where the code under test finds them. The spies stay the same
  // for all tests; only their records of calls are cleared.
  Object.assign(AuthenticationUtils, { setLoggedIn, pushRegistration })
})

afterEach(async () => {
  // Pending work has to finish while the timers are still fake and before the stores are cleared.
  // Otherwise a delayed reply could write into the state of the next test.
  await vi.runAllTimersAsync()
  UserSessionAuthenticationData.clear()
  UserIdentityAuthenticationData.clear_all()
  keyValueStore.clearAll()
  vi.clearAllMocks()
  vi.useRealTimers()
})

describe('signing in', () => {
  it('stores the session, hands over the profile, and loads and registers anew', async () => {
    const store = vi.fn()
    AppInitializers.add_post_initializer(store)
    // This first run accounts for one call of `store`, so the two expected below show that signing
    // in runs the initializers again.
    await ended(AppInitializers.run_initializers_promise(true), 1)
    answers['POST /users/sessions'] = sessionReply('key')
    expect(await ended(AuthenticationUtils.sign_in('a@b.hk', 'pw', setUserProfile))).toBeUndefined()
    expect(requests[0]!.body).toEqual({ user: { email: 'a@b.hk', password: 'pw' }, locale: 'en' })
    expect(UserSessionAuthenticationData.has_auth_info()).toBe(true)
    expect(setUserProfile).toHaveBeenCalledExactlyOnceWith({ id: 7, email: 'a@b.hk', image_url: 'old.jpg' })
    expect(setLoggedIn).toHaveBeenCalledExactlyOnceWith(true)
    expect(store).toHaveBeenCalledTimes(2)
    expect(pushRegistration.invokeNotificationRegistration).toHaveBeenCalledExactlyOnceWith(true)
    // The array has to match in length as well, so this also proves a single registration. It
    // carries the new session, as access key and secret joined by a colon.
    expect(requestsTo('POST /mobile/devices/registrations')).toMatchObject([
      {
        session: 'key:secret',
        body: { mobile_device_registration: { os_name: 'android', fcm_token: 'push-token', last_used_locale: 'en' } },
      },
    ])
  })

  it('signs up with the password the service made, and sends the registration once', async () => {
    answers['POST /users/registrations'] = { body: { data: { user: { email: 'a@b.hk', password: 'made' } } } }
    answers['POST /users/sessions'] = sessionReply('key')
    await ended(AuthenticationUtils.sign_up('a@b.hk', true, setUserProfile))
    expect(requests.slice(0, 2).map(({ body }) => body.user)).toEqual([
      { email: 'a@b.hk', receive_promotions: true },
      { email: 'a@b.hk', password: 'made' },
    ])

    // A failed registration is not repeated: one request goes out and the error reaches the
    // caller, with no attempt to open a session.
    answers['POST /users/registrations'] = { status: 503 }
    requests.length = 0
    expect(await ended(AuthenticationUtils.sign_up('a@b.hk', true, setUserProfile))).toBeDefined()
    expect(requests).toHaveLength(1)
  })

  it.each([
    [
      'sign_up without a password',
      'POST /users/registrations',
      { body: { data: { user: { email: 'a@b.hk' } } } },
      'sign_up',
    ],
    [
      'a session without its secret',
      'POST /users/sessions',
      { body: { data: { user_session: { access_key: 's3cret' } } } },
      'sign_in',
    ],
    ['no body', 'POST /users/sessions', { body: null }, 'sign_in'],
  ] as const)('refuses %s, and keeps secrets out of the error', async (_, call, answer, operation) => {
    answers[call] = answer
    const signIn =
      operation === 'sign_up'
        ? AuthenticationUtils.sign_up('a@b.hk', false, setUserProfile)
        : AuthenticationUtils.sign_in('a@b.hk', 's3cret', setUserProfile)
    const error = await ended(signIn)
    expect(error).toMatchObject({
      name: `AuthenticationUtils.${operation} error`,
      message: 'UNKNOWN_SERVER_SCHEMA_ERROR',
      data: expect.any(String),
    })
    // The text is the access key in one reply and the password in both sign_in cases, so neither
    // what was sent nor what was received may show up in the error.
    expect(error!.data).not.toContain('s3cret')
    expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
    expect(setLoggedIn).not.toHaveBeenCalled()
  })

  it('takes the picture of the social account, and sends only what is known', async () => {
    answers['POST /users/omniauths'] = sessionReply('key')
    await ended(connectWithGoogle())
    // toEqual allows no further keys, so the argument passed as null is left out rather than sent
    // as null. The picture's address is not sent either; it only goes into the profile.
    expect(requests[0]!.body).toEqual({
      provider: 'google_oauth2',
      uid: 'g1',
      credentials: { token: 'g-token' },
      info: { email: 'a@b.hk', name: 'Chan' },
      locale: 'en',
    })
    expect(setUserProfile).toHaveBeenCalledExactlyOnceWith({ id: 7, email: 'a@b.hk', image_url: 'new.jpg' })
    expect(UserIdentityAuthenticationData.has_google_identity()).toBe(true)
  })

  it('leaves nothing behind when the reply names no user', async () => {
    answers['POST /users/omniauths'] = { body: { data: { user_session: { access_key: 'a', secret_access_key: 'b' } } } }
    expect(await ended(connectWithGoogle())).toMatchObject({ message: 'UNKNOWN_SERVER_SCHEMA_ERROR' })
    // The session in this reply is complete, yet it must not be kept without a user. The profile
    // callback is told null, exactly once.
    expect(setUserProfile).toHaveBeenCalledExactlyOnceWith(null)
    expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
    expect(UserIdentityAuthenticationData.has_google_identity()).toBe(false)
  })

  it('keeps an identity only when the service has accepted it', async () => {
    answers['POST /users/omniauths'] = { status: 422 }
    await ended(connectWithGoogle())
    expect(UserIdentityAuthenticationData.has_google_identity()).toBe(false)
  })
})

describe('a late reply to a sign-in', () => {
  // Starts a sign-in whose answer takes 2000 ms. The request is under way when this returns, so a
  // test can change the session before the reply comes.
  const late = () => {
    answers['POST /users/omniauths'] = { ...sessionReply('late'), after: 2000 }
    return ended(connectWithGoogle())
  }

  it('leaves the session alone that has begun since', async () => {
    const outcome = late()
    answers['POST /users/sessions'] = sessionReply('newer')
    await ended(AuthenticationUtils.sign_in('b@b.hk', 'pw', setUserProfile), 100)
    expect(await outcome).toMatchObject({ message: 'CONFLICT' })
    expect(UserSessionAuthenticationData.get_access_key()).toBe('newer')
    // The one call belongs to the newer sign-in. The late one must not hand over its profile, nor
    // null, which would wipe the profile of the user now signed in.
    expect(setUserProfile).toHaveBeenCalledOnce()
    expect(UserIdentityAuthenticationData.has_google_identity()).toBe(false)
  })

  it('signs nobody in who has signed out since', async () => {
    const outcome = late()
    // There is no session to end yet, but signing out still has to invalidate the sign-in under
    // way.
    AuthenticationUtils.sign_out()
    expect(await outcome).toMatchObject({ message: 'CONFLICT' })
    expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
  })

  it('counts from the beginning of a registration', async () => {
    answers['POST /users/registrations'] = {
      body: { data: { user: { email: 'a@b.hk', password: 'made' } } },
      after: 500,
    }
    // The direct sign-in asks first and gets "newer". The sign-up could ask only after its
    // registration of 500 ms, as the second, and would get "late". By then the newer session has
    // long begun, so the conflict shows that the start of the registration is what counts.
    answers['POST /users/sessions'] = () =>
      sessionReply(requestsTo('POST /users/sessions').length > 1 ? 'late' : 'newer')
    const outcome = ended(AuthenticationUtils.sign_up('a@b.hk', true, setUserProfile))
    await ended(AuthenticationUtils.sign_in('b@b.hk', 'pw', setUserProfile), 100)
    expect(await outcome).toMatchObject({ message: 'CONFLICT' })
    expect(UserSessionAuthenticationData.get_access_key()).toBe('newer')
  })
})

it('opens a new account with the password already received, however often that fails', async () => {
  answers['POST /users/registrations'] = { body: { data: { user: { email: 'c@b.hk', password: 'made' } } } }
  answers['POST /users/sessions'] = { status: 500 }
  const signUp = () => ended(AuthenticationUtils.sign_up('c@b.hk', true, setUserProfile))
  expect(await signUp()).toMatchObject({ message: 'UNKNOWN_SERVER_ERROR' })
  // The account exists but has no session, so its password is remembered. The next sign-up goes
  // straight to the session request, which is why a single registration is expected below.
  expect(AuthenticationUtils.is_registered('c@b.hk')).toBe(true)

  // Counted over both sign-ups: requests up to the third get a 500, and the fourth gets a session.
  answers['POST /users/sessions'] = () =>
    requestsTo('POST /users/sessions').length < 4 ? { status: 500 } : sessionReply('key')
  expect(await signUp()).toBeUndefined()
  expect(requestsTo('POST /users/registrations')).toHaveLength(1)
  expect(requestsTo('POST /users/sessions').map(({ body }) => body.user!.password)).toEqual(Array(4).fill('made'))
  // Once the session is open, the remembered password is dropped.
  expect(AuthenticationUtils.is_registered('c@b.hk')).toBe(false)
})

it('shares a sign-up with whoever asks again while it is under way', async () => {
  answers['POST /users/registrations'] = {
    body: { data: { user: { email: 'd@b.hk', password: 'made' } } },
    after: 2000,
  }
  answers['POST /users/sessions'] = sessionReply('key')
  // The second call follows at once, while the registration is 2000 ms from its answer. 100 ms
  // would not settle the first call; the longer advance of the second carries both to the end.
  const first = ended(AuthenticationUtils.sign_up('d@b.hk', true, setUserProfile), 100)
  const again = ended(AuthenticationUtils.sign_up('d@b.hk', true, setUserProfile))
  expect([await first, await again]).toEqual([undefined, undefined])
  expect(requestsTo('POST /users/registrations')).toHaveLength(1)
  expect(requestsTo('POST /users/sessions')).toHaveLength(1)
})

it('knows which account’s password was lost on the way, whatever was signed up since', async () => {
  // Taken off the object, so these functions have to work without `this`.
  const { sign_up, has_lost_password, is_registered } = AuthenticationUtils
  answers['POST /users/registrations'] = { status: 504 }
  await ended(sign_up('e@b.hk', true, setUserProfile))
  answers['POST /users/registrations'] = { status: 422 }
  await ended(sign_up('f@b.hk', true, setUserProfile))
  await ended(sign_up('e@b.hk', true, setUserProfile))
  expect(['e@b.hk', 'f@b.hk'].map(has_lost_password)).toEqual([true, false])
  expect(is_registered('e@b.hk')).toBe(false)
  AuthenticationUtils.sign_out()
  expect(has_lost_password('e@b.hk')).toBe(false)
})

describe('signing out', () => {
  beforeEach(() => {
    UserSessionAuthenticationData.set('old', 'secret')
    UserIdentityAuthenticationData.set_facebook('f1', 'token')
    keyValueStore.set('I18n.locale', 'zh-HK')
  })

  it('forgets the user, asks for the language and tells the service, once for a double tap', async () => {
    // With the reply 300 ms away, the expectations at 50 ms show what signing out does without
    // waiting for the service.
    answers['DELETE /users/sessions'] = { after: 300 }
    AuthenticationUtils.sign_out()
    AuthenticationUtils.sign_out()
    await vi.advanceTimersByTimeAsync(50)
    expect(NavigationHelpers.popToHome).toHaveBeenCalledOnce()
    expect(NavigationHelpers.navigate).toHaveBeenCalledExactlyOnceWith('ChangeLanguage', { isInitialLoad: true })
    expect(setLoggedIn).toHaveBeenCalledExactlyOnceWith(false)
    expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
    expect(UserIdentityAuthenticationData.has_facebook_identity()).toBe(false)
    expect(keyValueStore.getAllKeys()).toEqual([])

    // A language chosen while the reply is pending. It survives only if the store is cleared at
    // the start of signing out and not again when the reply arrives.
    keyValueStore.set('I18n.locale', 'zh-TW')
    await vi.advanceTimersByTimeAsync(4000)
    expect(keyValueStore.getString('I18n.locale')).toBe('zh-TW')
    // The request still carries the old credentials although they are already gone from the store,
    // while the device is registered anew without a session.
    expect(requests.map(({ call, session }) => [call, session])).toEqual([
      ['DELETE /users/sessions', 'old:secret'],
      ['POST /mobile/devices/registrations', undefined],
    ])
  })

  it('ends although the service’s reply never does', async () => {
    // The status arrives but reading the body does not end, which a delay in `service` cannot
    // imitate. Signing out has to give up on it within the 5000 ms below and still register the
    // device.
    vi.stubGlobal('fetch', async (address: string, init: RequestInit) =>
      init.method === 'DELETE'
        ? { ok: true, status: 200, text: () => new Promise(() => undefined) }
        : service(address, init),
    )
    AuthenticationUtils.sign_out()
    await vi.advanceTimersByTimeAsync(5000)
    expect(requestsTo('POST /mobile/devices/registrations')).toHaveLength(1)
    expect(AppInitializers.state).toBe('SUCCESS')
  })

  it('can follow at once on a new sign-in', async () => {
    AuthenticationUtils.sign_out()
    answers['POST /users/sessions'] = sessionReply('new')
    await ended(AuthenticationUtils.sign_in('a@b.hk', 'pw', setUserProfile), 1000)
    expect(UserSessionAuthenticationData.get_access_key()).toBe('new')
    // What absorbs a double tap must not swallow this call, because a new session has begun since
    // the first.
    AuthenticationUtils.sign_out()
    expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
  })
})

describe('a rejected session', () => {
  const { ajax_with_auth_promise, ajax_with_optional_auth_promise } = AuthenticationUtils
  // The delay leaves a test time to change the session while the call is under way.
  const rejection = { status: 401, after: 200 }

  beforeEach(() => {
    UserSessionAuthenticationData.set('old', 'secret')
    answers['GET /my/data'] = rejection
  })

  it('signs out and tells so once, however many calls were rejected', async () => {
    // Even the request that ends the session is rejected, and that must not set off another
    // sign-out or a second alert.
    answers['DELETE /users/sessions'] = { status: 401 }
    const calls = [
      ajax_with_auth_promise({ url }),
      ajax_with_optional_auth_promise({ url }),
      ajax_with_auth_promise({ url }),
    ]
    const errors = await Promise.all(calls.map((call) => ended(call, 1000)))
    expect(errors.map((error) => error!.message)).toEqual(Array(3).fill('CANNOT_BE_AUTHENTICATED'))
    expect(requestsTo('DELETE /users/sessions')).toHaveLength(1)
    expect(showAlert).toHaveBeenCalledExactlyOnceWith(null, 'Session Expired. Please Sign in again', [{ text: 'OK' }])
  })

  it('is no matter of the session that has begun since', async () => {
    const late = ended(ajax_with_auth_promise({ url }), 1000)
    // The rejection at 200 ms concerns the session the call was sent with, "old". The one stored
    // meanwhile has to stay, and the user is told nothing.
    UserSessionAuthenticationData.set('new', 'secret')
    expect(await late).toMatchObject({ message: 'CANNOT_BE_AUTHENTICATED' })
    expect(UserSessionAuthenticationData.get_access_key()).toBe('new')
    expect(showAlert).not.toHaveBeenCalled()
  })

  it('is told, but signs out no second time, after the user has signed out', async () => {
    const late = ended(ajax_with_auth_promise({ url }), 1000)
    AuthenticationUtils.sign_out()
    // A second sign-out would clear the store and this language with it, so its survival proves
    // there was none.
    keyValueStore.set('I18n.locale', 'zh-TW')
    await late
    expect(showAlert).toHaveBeenCalledOnce()
    expect(keyValueStore.getString('I18n.locale')).toBe('zh-TW')
  })

  it('does not arise without a session', async () => {
    UserSessionAuthenticationData.clear()
    // Where a session is required, the call fails before anything is sent. The optional variant
    // below does send, without the header, and its 401 then raises no alert since no session could
    // have expired.
    expect(await ended(ajax_with_auth_promise({ url }))).toMatchObject({ message: 'CANNOT_BE_AUTHENTICATED' })
    expect(requests).toEqual([])
    await ended(ajax_with_optional_auth_promise({ url }))
    expect(requests).toMatchObject([{ call: 'GET /my/data', session: undefined }])
    expect(showAlert).not.toHaveBeenCalled()
  })
})

it('registers the device once for a burst of calls, and only with a push token', async () => {
  for (let call = 0; call < 5; call++) {
    AuthenticationUtils.register_device()
    await vi.advanceTimersByTimeAsync(40)
  }
  // The last call came at 160 ms and the loop ended at 200. This leads to 459, which is 299 ms
  // after that call, and one more millisecond completes the wait of 300. Counted from the first
  // call, the request would have gone out at 300 already.
  await vi.advanceTimersByTimeAsync(259)
  expect(requests).toHaveLength(0)
  await vi.advanceTimersByTimeAsync(1)
  expect(requests).toHaveLength(1)
  // Without a token the call sends nothing, so the count stays at one even after a full second.
  AppConfig.vars.fcmToken = null
  AuthenticationUtils.register_device()
  await vi.advanceTimersByTimeAsync(1000)
  expect(requests).toHaveLength(1)
})

// Each row gives a setter, its arguments and the check that belongs to it, which has to turn false
// again after `clear_all`.
it.each([
  ['set_google', ['id', 'token'], 'has_google_identity'],
  ['set_wechat', ['union', '', 'token'], 'has_wechat_identity'],
  ['set_apple', ['id', 'token', ''], 'has_apple_identity'],
] as const)('%s(%j) makes an identity', (set, values, has) => {
  ;(UserIdentityAuthenticationData[set] as (...texts: readonly string[]) => void)(...values)
  expect(UserIdentityAuthenticationData[has]()).toBe(true)
  UserIdentityAuthenticationData.clear_all()
  expect(UserIdentityAuthenticationData[has]()).toBe(false)
})

it('stores credentials only as a pair of texts, even empty ones', () => {
  expect(UserSessionAuthenticationData.set('', '')).toBe(true)
  // Half a pair is refused as a whole: the result is false and the pair stored before stays
  // untouched.
  expect(UserSessionAuthenticationData.set('key', undefined)).toBe(false)
  expect(UserSessionAuthenticationData.get_access_key()).toBe('')
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(true)
})
