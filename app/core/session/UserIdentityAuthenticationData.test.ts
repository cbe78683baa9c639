/*
 * Stores an identity for three of the providers, expects the has-check to find it, and expects it
 * gone after `clear_all`.
 */
import { expect, it } from 'vitest'

import { UserIdentityAuthenticationData } from './UserIdentityAuthenticationData'

// The three setters differ in how many texts they take, hence the cast to one common signature
// before a row is spread into it.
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
