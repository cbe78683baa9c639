/*
 * Runs `sign_out` against the fixture's scripted service, with navigation mocked and a signed-in
 * user put in place before each test. What the phone forgets is checked separately from what the
 * service is told, because `signOut` does the first at once and waits for the second only up to a
 * limit. The device registration sent by `startOver` serves as the sign that a sign-out has come
 * to its end.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { keyValueStore } from '../../platform/keyValueStore'
import { NavigationHelpers } from '../navigation/NavigationHelpers'
import { AppInitializers } from '../start/AppInitializers'
import {
  answers,
  ended,
  requests,
  requestsTo,
  service,
  sessionReply,
  setLoggedIn,
  setUserProfile,
} from './session.fixture'
import { sign_in } from './sign_in'
import { sign_out } from './sign_out'
import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

vi.mock('../navigation/NavigationHelpers', () => ({ NavigationHelpers: { navigate: vi.fn(), popToHome: vi.fn() } }))

beforeEach(() => {
  UserSessionAuthenticationData.set('old', 'secret')
  UserIdentityAuthenticationData.set_facebook('f1', 'token')
  keyValueStore.set('I18n.locale', 'zh-HK')
})

it('forgets the user, asks for the language and tells the service, once for a double tap', async () => {
  answers['DELETE /users/sessions'] = { after: 300 }
  sign_out()
  sign_out()
  // Exactly the delay of the language screen, and still before the service's answer at 300 ms, so
  // everything checked here happens without that answer.
  await vi.advanceTimersByTimeAsync(50)
  expect(NavigationHelpers.popToHome).toHaveBeenCalledOnce()
  expect(NavigationHelpers.navigate).toHaveBeenCalledExactlyOnceWith('ChangeLanguage', { isInitialLoad: true })
  expect(setLoggedIn).toHaveBeenCalledExactlyOnceWith(false)
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
  expect(UserIdentityAuthenticationData.has_facebook_identity()).toBe(false)
  expect(keyValueStore.getAllKeys()).toEqual([])

  // Stands for a choice on the language screen. A store cleared only after the service's answer
  // would wipe it.
  keyValueStore.set('I18n.locale', 'zh-TW')
  await vi.advanceTimersByTimeAsync(4000)
  expect(keyValueStore.getString('I18n.locale')).toBe('zh-TW')
  // The DELETE still carries `old:secret`, as it is started before the session data is cleared.
  expect(requests.map(({ call, session }) => [call, session])).toEqual([
    ['DELETE /users/sessions', 'old:secret'],
    ['POST /mobile/devices/registrations', undefined],
  ])
})

it('ends although the service’s reply never does', async () => {
  // The response arrives but its text never does, so only the 4000 ms side of the race can end the
  // wait, within the 5000 ms let pass below.
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) =>
    init.method === 'DELETE'
      ? { ok: true, status: 200, text: () => new Promise(() => undefined) }
      : service(address, init),
  )
  sign_out()
  await vi.advanceTimersByTimeAsync(5000)
  expect(requestsTo('POST /mobile/devices/registrations')).toHaveLength(1)
  expect(AppInitializers.state).toBe('SUCCESS')
})

it('can follow at once on a new sign-in', async () => {
  sign_out()
  answers['POST /users/sessions'] = sessionReply('new')
  await ended(sign_in('a@b.hk', 'pw', setUserProfile), 1000)
  expect(UserSessionAuthenticationData.get_access_key()).toBe('new')
  sign_out()
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(false)
})
