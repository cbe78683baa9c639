/*
 * Checks that a refused pair leaves the stored one alone: after the call with `undefined`, the
 * access key has not become 'key'.
 */
import { expect, it } from 'vitest'

import { UserSessionAuthenticationData } from './UserSessionAuthenticationData'

it('stores credentials only as a pair of texts, even empty ones', () => {
  expect(UserSessionAuthenticationData.set('', '')).toBe(true)
  expect(UserSessionAuthenticationData.set('key', undefined)).toBe(false)
  expect(UserSessionAuthenticationData.get_access_key()).toBe('')
  expect(UserSessionAuthenticationData.has_auth_info()).toBe(true)
})
