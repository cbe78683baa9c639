/*
 * Lets the app run in a browser without push messages: permission is refused, fetching a token
 * rejects, and listeners are fed by window events that a journey dispatches. Requests for
 * permission and badge counts are noted by `recordSent`.
 */
import type { PushData, PushMessage, pushMessages as Phone } from './pushMessages'
import { onPhoneEvent, recordSent } from './sent'

export type { PushData, PushMessage }

/** Journeys send `phone:push_token`, `phone:push_message` and `phone:push_opened`. */
export const pushMessages: typeof Phone = {
  hasPermission: async () => false,
  requestPermission: async () => {
    recordSent('pushMessages', 'requestPermission')
    return false
  },
  isRegistered: () => false,
  fetchToken: async () => {
    throw new Error('No push messages here')
  },
  onTokenChange: (listener) => onPhoneEvent('push_token', listener),
  onMessage: (listener) => onPhoneEvent('push_message', listener),
  onOpened: (listener) => onPhoneEvent('push_opened', listener),
  /** One can be given as the address's `notification` parameter. */
  takeLaunchMessage: async () => {
    // Where there is no `window`, or no such parameter, the result is null; text that isn't JSON
    // makes the promise reject.
    const data = typeof window !== 'undefined' && new URLSearchParams(window.location.search).get('notification')
    return data ? { data: JSON.parse(data) } : null
  },
  setBadgeCount: (count) => recordSent('pushMessages', 'setBadgeCount', count),
}
