/*
 * Signs users up and in through Google, Facebook and WeChat, with the providers' answers set from
 * the test. Each test starts at the form that the link to the saved searches opens. `answer`
 * decides what a provider call gives, a press sets it going, and then the requests recorded by the
 * service and the keys in local storage show what came of it. After each test the app must have
 * collected no errors.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: settledInHongKong })
  await app.page.getByRole('button', { name: 'Residential Rent' }).waitFor()
  // An event reaches only those who already listen, so the link is sent after the home screen has
  // appeared.
  await app.page.evaluate(() => dispatchEvent(new CustomEvent('phone:url', { detail: 'domivera://my_saved_searches' })))
  await app.page.getByPlaceholder('Email').waitFor()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const see = (text: string) => app.page.getByText(text).first().waitFor()

/** What a provider answers from now on; a text after "!" is what it fails with. */
const answer = (call: string, given: unknown) =>
  app.page.evaluate(
    ([name, value]) => {
      const isFailure = typeof value === 'string' && value.startsWith('!')
      // Replaces the whole map, so one call at a time has a set answer. Setting
      // `googleSignIn.fetchToken` thereby drops the earlier cancelled `googleSignIn.signIn`, and
      // the next attempt gets past that step.
      globalThis.__answers = { [name as string]: isFailure ? new Error(value.slice(1)) : value }
    },
    [call, given],
  )

const connections = async () => (await app.requestsTo<{ info: object }>('/users/omniauths')).map(({ body }) => body)

const identities = () =>
  app.page.evaluate(() => Object.keys(localStorage).filter((key) => key.includes('UserIdentityAuthenticationData')))

it.each([
  ['Google', 'google_oauth2', 'google-1', 'google-token', { email: 'gina@example.com', name: 'Gina Google' }],
  ['Facebook', 'facebook', 'facebook-1', 'facebook-token', { email: 'fay@example.com', name: 'Fay Facebook' }],
  ['WeChat', 'wechat', 'union-1', 'wechat-token', { name: '魏小信' }],
])('signs up with %s, and goes on where the user was', async (name, provider, uid, token, info) => {
  await app.press(`Sign up with ${name}`)
  await see('Sign in success!')
  await app.page.getByRole('heading', { name: 'Saved Search' }).waitFor()
  // The array must have exactly one entry, so a second request would fail here, while further
  // fields within the entry are allowed.
  expect(await connections()).toMatchObject([
    { provider, uid, credentials: { token }, info: { ...info, receive_promotions: true } },
  ])
  expect(await identities()).not.toEqual([])
})

it('tells what went wrong at a provider, and sends nothing', async () => {
  await answer('googleSignIn.signIn', { type: 'cancelled' })
  await app.press('Sign up with Google')
  await see('Google sign in canceled')
  await answer('googleSignIn.fetchToken', '!No token')
  await app.press('Sign up with Google')
  await see('Google sign in failed.')

  await answer('facebook.logIn', '!Facebook is closed today')
  await app.press('Sign up with Facebook')
  await see('Facebook is closed today')
  await answer('facebook.fetchUser', { id: '1', name: 'Nobody' })
  await app.press('Sign up with Facebook')
  await see('Facebook Sign in without an associated email')
  await app.press('OK')
  const sent = await app.page.evaluate(() => globalThis.__sent!.map(({ call }) => call))
  // For an account without an email, the permissions are revoked before the logout; the order is
  // part of the check.
  expect(sent.slice(-2)).toEqual(['revokePermissions', 'logOut'])

  // Forged by another app, which can't know what was asked.
  await answer('wechat.authorize', { code: 'stolen', state: '' })
  await app.press('Sign up with WeChat')
  await see('WeChat sign in aborted')
  // Covers all five attempts above, as the service's record runs through the whole test.
  expect(await connections()).toEqual([])
})

it('keeps no identity that the service refuses, and says nothing of promotions when signing in', async () => {
  // The refused request is still recorded, which is why its body can be read below.
  await app.control('POST', 'rules', { path: '/users/omniauths', status: 422 })
  await app.press(/Already have an account/)
  await app.press('Sign in with Facebook')
  await see('Sign in failed.')
  await app.press('OK')
  expect(await identities()).toEqual([])
  const { info } = (await connections())[0]!
  // The property has to be absent altogether; `false` would fail as well.
  expect(info).not.toHaveProperty('receive_promotions')
})
