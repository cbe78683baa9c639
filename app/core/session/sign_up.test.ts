/*
 * Takes `sign_up` through success, refusal, lost replies and competing sign-ins, with the
 * service's answers scripted per path. Two kinds of memory are told apart: `newAccounts` holds a
 * received password while the app runs, and the mark in `unfinishedSignUps` outlives it. The
 * requests counted show whether a further call registered again or used the kept password, and the
 * entry in `answers` is swapped between calls to steer the next attempt.
 */
import { expect, it } from 'vitest'

import { has_lost_password, is_registered, newAccounts } from './newAccounts'
import { answers, ended, requests, requestsTo, sessionReply, setLoggedIn, setUserProfile } from './session.fixture'
import { sign_in } from './sign_in'
import { sign_out } from './sign_out'
import { sign_up } from './sign_up'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

it('signs up with the password the service made, and sends the registration once', async () => {
  answers['POST /users/registrations'] = { body: { data: { user: { email: 'a@b.hk', password: 'made' } } } }
  answers['POST /users/sessions'] = sessionReply('key')
  await ended(sign_up('a@b.hk', true, setUserProfile))
  // The second body has the password from the first reply; the caller never supplies one.
  expect(requests.slice(0, 2).map(({ body }) => body.user)).toEqual([
    { email: 'a@b.hk', receive_promotions: true },
    { email: 'a@b.hk', password: 'made' },
  ])

  // The same address registers again, so the first success left no password to reuse. One request
  // in all means that the 503 is not tried again.
  answers['POST /users/registrations'] = { status: 503 }
  requests.length = 0
  expect(await ended(sign_up('a@b.hk', true, setUserProfile))).toBeDefined()
  expect(requests).toHaveLength(1)
})

// `register` throws on the missing password, before any sign-in is asked for.
it('refuses an account without a password', async () => {
  answers['POST /users/registrations'] = { body: { data: { user: { email: 'a@b.hk' } } } }
  expect(await ended(sign_up('a@b.hk', false, setUserProfile))).toMatchObject({
    name: 'AuthenticationUtils.sign_up error',
    message: 'UNKNOWN_SERVER_SCHEMA_ERROR',
    data: expect.any(String),
  })
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
  expect(setLoggedIn).not.toHaveBeenCalled()
})

it('signs nobody in who has signed in otherwise since it began', async () => {
  answers['POST /users/registrations'] = {
    body: { data: { user: { email: 'a@b.hk', password: 'made' } } },
    after: 500,
  }
  answers['POST /users/sessions'] = () => sessionReply(requestsTo('POST /users/sessions').length > 1 ? 'late' : 'newer')
  const outcome = ended(sign_up('a@b.hk', true, setUserProfile))
  await ended(sign_in('b@b.hk', 'pw', setUserProfile), 100)
  expect(await outcome).toMatchObject({ message: 'CONFLICT' })
  expect(UserSessionAuthenticationData.get_access_key()).toBe('newer')
})

it('opens a new account with the password already received, however often that fails', async () => {
  answers['POST /users/registrations'] = { body: { data: { user: { email: 'c@b.hk', password: 'made' } } } }
  answers['POST /users/sessions'] = { status: 500 }
  const signUp = () => ended(sign_up('c@b.hk', true, setUserProfile))
  expect(await signUp()).toMatchObject({ message: 'UNKNOWN_SERVER_ERROR' })
  expect(is_registered('c@b.hk')).toBe(true)

  // The first call used two sign-ins, the attempt and its repeat after a pause. The second call's
  // attempt is the third and fails too; its repeat is the fourth and succeeds.
  answers['POST /users/sessions'] = () =>
    requestsTo('POST /users/sessions').length < 4 ? { status: 500 } : sessionReply('key')
  expect(await signUp()).toBeUndefined()
  expect(requestsTo('POST /users/registrations')).toHaveLength(1)
  expect(requestsTo('POST /users/sessions').map(({ body }) => body.user!.password)).toEqual(Array(4).fill('made'))
  expect(is_registered('c@b.hk')).toBe(false)
})

it('shares a sign-up with whoever asks again while it is under way', async () => {
  answers['POST /users/registrations'] = {
    body: { data: { user: { email: 'd@b.hk', password: 'made' } } },
    after: 2000,
  }
  answers['POST /users/sessions'] = sessionReply('key')
  const first = ended(sign_up('d@b.hk', true, setUserProfile), 100)
  // The registration takes 2000 ms, so this call finds the first under way and gets the same
  // promise.
  const again = ended(sign_up('d@b.hk', true, setUserProfile))
  expect([await first, await again]).toEqual([undefined, undefined])
  expect(requestsTo('POST /users/registrations')).toHaveLength(1)
  expect(requestsTo('POST /users/sessions')).toHaveLength(1)
})

it('knows which account’s password was lost on the way, whatever was signed up since', async () => {
  answers['POST /users/registrations'] = { status: 504 }
  await ended(sign_up('e@b.hk', true, setUserProfile))
  answers['POST /users/registrations'] = { status: 422 }
  await ended(sign_up('f@b.hk', true, setUserProfile))
  await ended(sign_up('e@b.hk', true, setUserProfile))
  expect(['e@b.hk', 'f@b.hk'].map(has_lost_password)).toEqual([true, false])
  expect(is_registered('e@b.hk')).toBe(false)
  sign_out()
  expect(has_lost_password('e@b.hk')).toBe(false)
})

it('knows of a lost password also when the phone ends the app during the sign-up', async () => {
  answers['POST /users/registrations'] = { body: { data: { user: { email: 'h@b.hk', password: 'made' } } } }
  answers['POST /users/sessions'] = { status: 500 }
  await ended(sign_up('h@b.hk', true, setUserProfile))
  // The mark is there, but the password is still in memory and so not lost.
  expect(has_lost_password('h@b.hk')).toBe(false)
  // Stands for the end of the app: the password in memory goes, the mark stays.
  newAccounts.clear()
  expect(has_lost_password('h@b.hk')).toBe(true)

  answers['POST /users/sessions'] = sessionReply('key')
  await ended(sign_up('h@b.hk', true, setUserProfile))
  expect(has_lost_password('h@b.hk')).toBe(false)
})

it('keeps the new password when the phone had no room for the profile', async () => {
  answers['POST /users/registrations'] = { body: { data: { user: { email: 'g@b.hk', password: 'made' } } } }
  answers['POST /users/sessions'] = sessionReply('key')
  const failToStore = () => {
    throw new Error('Failed to set value')
  }
  // Two failures, one for the sign-in and one for its repeat, so the first call fails as a whole.
  // The second call then signs in with the kept password, without another registration.
  setUserProfile.mockImplementationOnce(failToStore).mockImplementationOnce(failToStore)
  expect(await ended(sign_up('g@b.hk', true, setUserProfile))).toBeDefined()
  expect(await ended(sign_up('g@b.hk', true, setUserProfile))).toBeUndefined()
  expect(requestsTo('POST /users/registrations')).toHaveLength(1)
})
