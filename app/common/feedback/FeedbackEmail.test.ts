/*
 * Checks the mailto addresses that FeedbackEmail builds, by catching them at openURL and taking
 * them apart again. No mail app is involved.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { setI18nConfig } from '../../core/i18n'
import { keyValueStore } from '../../platform/keyValueStore'
import * as links from '../../platform/links'
import { FeedbackEmail } from './FeedbackEmail'

const openURL = vi.spyOn(links, 'openURL').mockResolvedValue()

// The helper below reads the first recorded call, so earlier ones must be cleared.
beforeEach(() => {
  openURL.mockClear()
  setI18nConfig('en')
})

const opened = () => {
  const [, recipients, query] = /^mailto:([^?]*)\?(.*)$/.exec(openURL.mock.calls[0]![0])!
  // Splitting comes before decoding; the other way round, an ampersand or equals sign within a
  // text would be taken for a separator.
  return { recipients, ...Object.fromEntries(query!.split('&').map((pair) => pair.split('=').map(decodeURIComponent))) }
}

it('hands subject and body whole to the mail app', () => {
  // The question mark, ampersand, equals sign, hash and line break would each damage the address
  // if left unencoded.
  const subject = 'Flat 8 & 9? 海景'
  const messageBody = 'a=1&b=2\n第二行 #3'
  FeedbackEmail.sendEmail({ subject, messageBody })
  expect(opened()).toEqual({ recipients: '', subject, body: messageBody })
})

it('sends feedback to customer service with the rating last', () => {
  FeedbackEmail.sendFeedbackEmail({ rating: 2 })
  const { recipients, cc, subject, body } = opened()
  expect([recipients, cc]).toEqual([AppConfig.CUSTOMER_SERVICE_EMAIL, AppConfig.TECHNICAL_SUPPORT_EMAIL])
  expect(subject).toBe('Domivera栩寓 - your App could be better if.....')
  // The s flag lets the dot run across lines, so the rating has to be the very end of the body.
  expect(body).toMatch(/better if:\n{12}Please do not write below\.\n\nandroid Version: .*\nRating: 2$/s)
  openURL.mockClear()
  FeedbackEmail.sendFeedbackEmail()
  expect(opened().body).not.toContain('Rating')
})

it('tells what is known of device, user and place', () => {
  // A function, so that each call reads the state anew.
  const lines = () => FeedbackEmail.generateDebuggingInfo().split('\n')
  expect(lines()).toHaveLength(12)
  // The last five of the twelve lines; these must be checked before the values below are set.
  expect(lines().slice(7)).toEqual([
    'User Location: N/A',
    'User ISP: N/A',
    'User ID: N/A',
    'Network Type: N/A',
    'Selected City: N/A',
  ])
  Object.assign(AppConfig.vars, { deviceLocationCountryCode: 'HK', deviceLocationCity: 'Kowloon' })
  keyValueStore.set('UserProfile', { id: 42 })
  expect(lines()).toEqual(expect.arrayContaining(['App Language: en', 'User Location: Kowloon, HK', 'User ID: 42']))
})
