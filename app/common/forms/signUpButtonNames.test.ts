/*
 * Checks the joining of one to three names: the last follows the word for "or", those between
 * follow the locale's comma.
 */
import { afterEach, expect, it } from 'vitest'

import { setI18nConfig } from '../../core/i18n'
import { signUpButtonNames } from './signUpButtonNames'

afterEach(() => void setI18nConfig('en', true))

it.each([
  ['en', [], '"Register"'],
  ['en', ['google', 'facebook'], '"Register", "Sign up with Google" or "Sign up with Facebook"'],
  ['zh-HK', ['facebook'], '「註冊」 或 「以Facebook註冊」'],
  ['zh-HK', ['google', 'wechat'], '「註冊」、「以Google註冊」 或 「以微信註冊」'],
] as const)('names the buttons in %s', (locale, providers, names) => {
  // `t` reads this shared setting; the argument below only picks the comma.
  setI18nConfig(locale, true)
  expect(signUpButtonNames(providers, locale)).toBe(names)
})
