/*
 * Hands each call, by name and with its arguments, to `recordSent`, whether or not `start` came
 * before. `onOpened` never calls its listener, and ending it does nothing.
 */
import type { MarketingPayload, marketingPush as Phone } from './marketingPush'
import { recordSent } from './sent'

export type { MarketingPayload }

const record =
  (call: string) =>
  (...args: unknown[]): void =>
    recordSent('marketingPush', call, ...args)

export const marketingPush: typeof Phone = {
  start: record('start'),
  login: record('login'),
  logout: record('logout'),
  addEmail: record('addEmail'),
  addTags: record('addTags'),
  removeTags: record('removeTags'),
  setLanguage: record('setLanguage'),
  onOpened: () => () => {},
}
