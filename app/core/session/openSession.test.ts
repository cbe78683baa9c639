/*
 * Runs password and Google sign-ins against the fixture's fake service and checks what they leave
 * behind: session, identity, profile and logged-in state. A test puts its reply into `answers`
 * first, then `ended` moves the fake clock until the call has settled. Besides success, the cases
 * are malformed replies, a profile that cannot be stored, a refusal, and replies that come too
 * late.
 */
import { describe, expect, it, vi } from 'vitest'

import { AppInitializers } from '../start/AppInitializers'
import {
  answers,
  ended,
  pushRegistration,
  requests,
  requestsTo,
  sessionReply,
  setLoggedIn,
  setUserProfile,
} from './session.fixture'
import { sign_in } from './sign_in'
import { sign_out } from './sign_out'
import { connect_with_google } from './socialConnects'
import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

/**
 * The picture differs from the 'old.jpg' in `sessionReply`, so a test can tell which of the two
 * won.
 */
const connectWithGoogle = () => connect_with_google('g1', 'g-token', 'Chan', 'a@b.hk', null, 'new.jpg', setUserProfile)

it('stores the session, hands over the profile, and loads and registers anew', async () => {
  const store = vi.fn()
  AppInitializers.add_post_initializer(store)
  // This run makes the first call of `store`; the sign-in resets the initializers and starts over,
  // which makes the second.
  await ended(AppInitializers.run_initializers_promise(true), 1)
  answers['POST /users/sessions'] = sessionReply('key')
  expect(await ended(sign_in('a@b.hk', 'pw', setUserProfile))).toBeUndefined()
  expect(requests[0]!.body).toEqual({ user: { email: 'a@b.hk', password: 'pw' }, locale: 'en' })
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(true)
  expect(setUserProfile).toHaveBeenCalledExactlyOnceWith({ id: 7, email: 'a@b.hk', image_url: 'old.jpg' })
  expect(setLoggedIn).toHaveBeenCalledExactlyOnceWith(true)
  expect(store).toHaveBeenCalledTimes(2)
  expect(pushRegistration.invokeNotificationRegistration).toHaveBeenCalledExactlyOnceWith(true)
  // `register_device` waits 300 ms and `ended` let 3000 pass, so the registration is out by now,
  // carrying the new session.
  expect(requestsTo('POST /mobile/devices/registrations')).toMatchObject([
    {
      session: 'key:secret',
      body: { mobile_device_registration: { os_name: 'android', fcm_token: 'push-token', last_used_locale: 'en' } },
    },
  ])
})

// In the first row the secret is undefined, in the second both credentials are, so `set` stores
// nothing and gives false.
it.each([
  ['a session without its secret', { body: { data: { user_session: { access_key: 's3cret' } } } }],
  ['no body', { body: null }],
])('refuses %s, and keeps secrets out of the error', async (_, answer) => {
  answers['POST /users/sessions'] = answer
  // One text serves as password and as access key, so a single search of the error covers both
  // what was sent and what came back.
  const error = await ended(sign_in('a@b.hk', 's3cret', setUserProfile))
  expect(error).toMatchObject({
    name: 'AuthenticationUtils.sign_in error',
    message: 'UNKNOWN_SERVER_SCHEMA_ERROR',
    data: expect.any(String),
  })
  expect(error!.data).not.toContain('s3cret')
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
  expect(setLoggedIn).not.toHaveBeenCalled()
})

it('takes the picture of the social account, and sends only what is known', async () => {
  answers['POST /users/omniauths'] = sessionReply('key')
  await ended(connectWithGoogle())
  // The body has been through JSON, so a field sent as null would still be there and fail this
  // comparison.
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
  // `openSession` stores the session before it looks at the user, so the null profile is handed
  // over first and the session cleared afterwards.
  expect(setUserProfile).toHaveBeenCalledExactlyOnceWith(null)
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
  expect(UserIdentityAuthenticationData.has_google_identity()).toBe(false)
})

it('leaves nobody half signed in when the phone has no room for the profile', async () => {
  answers['POST /users/omniauths'] = sessionReply('key')
  const noRoom = new Error('Failed to set value')
  setUserProfile.mockImplementationOnce(() => {
    throw noRoom
  })
  // The very same error object has to come through, not one wrapped around it.
  expect(await ended(connectWithGoogle())).toBe(noRoom)
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
  expect(UserIdentityAuthenticationData.has_google_identity()).toBe(false)
  expect(setLoggedIn).not.toHaveBeenCalled()
})

it('keeps an identity only when the service has accepted it', async () => {
  // With a 422, `openSession` ends before it gets to `storeIdentity`.
  answers['POST /users/omniauths'] = { status: 422 }
  await ended(connectWithGoogle())
  expect(UserIdentityAuthenticationData.has_google_identity()).toBe(false)
})

describe('a late reply to a sign-in', () => {
  // Starts the sign-in and gives the promise of its outcome. Its answer takes 2000 ms and others
  // take none by default, so what a test does next comes first.
  const late = () => {
    answers['POST /users/omniauths'] = { ...sessionReply('late'), after: 2000 }
    return ended(connectWithGoogle())
  }

  it('leaves the session alone that has begun since', async () => {
    const outcome = late()
    answers['POST /users/sessions'] = sessionReply('newer')
    await ended(sign_in('b@b.hk', 'pw', setUserProfile), 100)
    expect(await outcome).toMatchObject({ message: 'CONFLICT' })
    expect(UserSessionAuthenticationData.get_access_key()).toBe('newer')
    // That one call is the newer sign-in's; the overtaken one is turned away before it hands over
    // a profile.
    expect(setUserProfile).toHaveBeenCalledOnce()
    expect(UserIdentityAuthenticationData.has_google_identity()).toBe(false)
  })

  it('signs nobody in who has signed out since', async () => {
    const outcome = late()
    sign_out()
    // Signing out overtakes a pending sign-in too, even with no other sign-in made.
    expect(await outcome).toMatchObject({ message: 'CONFLICT' })
    expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
  })
})
