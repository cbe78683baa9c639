/*
 * Follows calls that the service answers with a 401. That answer takes 200 ms, which leaves a test
 * time to sign out or to put another session in place. What matters is the session present when
 * the answer arrives: if it is the one the call was sent with, it is ended and the user told,
 * while a different one stays untouched.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'

import { showAlert } from '../../platform/alerts'
import { keyValueStore } from '../../platform/keyValueStore'
import { answers, ended, requests, requestsTo } from './session.fixture'
import { ajax_with_auth_promise, ajax_with_optional_auth_promise } from './sessionCalls'
import { sign_out } from './sign_out'
import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

vi.mock('../../platform/alerts', () => ({ showAlert: vi.fn() }))

const url = 'http://service.test/api/my/data'

describe('a rejected session', () => {
  const rejection = { status: 401, after: 200 }

  beforeEach(() => {
    UserSessionAuthenticationData.set('old', 'secret')
    answers['GET /my/data'] = rejection
  })

  it('signs out and tells so once, however many calls were rejected', async () => {
    // Signing out is itself answered with a 401, which must not set off another round.
    answers['DELETE /users/sessions'] = { status: 401 }
    const calls = [
      ajax_with_auth_promise({ url }),
      ajax_with_optional_auth_promise({ url }),
      ajax_with_auth_promise({ url }),
    ]
    const errors = await Promise.all(calls.map((call) => ended(call, 1000)))
    // Whether the 401 itself or `SessionOver` comes through, the message is the same.
    expect(errors.map((error) => error!.message)).toEqual(Array(3).fill('CANNOT_BE_AUTHENTICATED'))
    expect(requestsTo('DELETE /users/sessions')).toHaveLength(1)
    expect(showAlert).toHaveBeenCalledExactlyOnceWith(null, 'Session Expired. Please Sign in again', [{ text: 'OK' }])
  })

  it('is no matter of the session that has begun since', async () => {
    const late = ended(ajax_with_auth_promise({ url }), 1000)
    // The call has read the old session already, since an async function runs at once up to its
    // first await.
    UserSessionAuthenticationData.set('new', 'secret')
    expect(await late).toMatchObject({ message: 'CANNOT_BE_AUTHENTICATED' })
    expect(UserSessionAuthenticationData.get_access_key()).toBe('new')
    expect(showAlert).not.toHaveBeenCalled()
  })

  it('is told, but signs out no second time, after the user has signed out', async () => {
    const late = ended(ajax_with_auth_promise({ url }), 1000)
    sign_out()
    // Set after the sign-out as a marker: if it is still there at the end, nothing has wiped the
    // store since.
    keyValueStore.set('I18n.locale', 'zh-TW')
    await late
    // Told although no session is left, because `ajax_with_auth_promise` needs one; after an
    // optional call `onSessionRejected` would return silently.
    expect(showAlert).toHaveBeenCalledOnce()
    expect(keyValueStore.getString('I18n.locale')).toBe('zh-TW')
  })

  it('does not arise without a session', async () => {
    UserSessionAuthenticationData.clear()
    expect(await ended(ajax_with_auth_promise({ url }))).toMatchObject({ message: 'CANNOT_BE_AUTHENTICATED' })
    expect(requests).toEqual([])
    // Without a session this goes out as a plain request, so its 401 never reaches
    // `onSessionRejected`.
    await ended(ajax_with_optional_auth_promise({ url }))
    expect(requests).toMatchObject([{ call: 'GET /my/data', session: undefined }])
    expect(showAlert).not.toHaveBeenCalled()
  })
})
