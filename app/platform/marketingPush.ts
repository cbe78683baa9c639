/*
 * Passes marketing calls on to OneSignal once `start` has been given an application id. Until then
 * they do nothing: `isStarted` guards them, and a call made too early is dropped, not kept for
 * later. So `start` has to come first.
 */
import { OneSignal } from 'react-native-onesignal'

/** What a tapped message carries: the additional data `a` and the address `u`. */
export type MarketingPayload = { a?: Record<string, unknown>; u?: string }

let isStarted = false

/**
 * Looks at the flag on each call, not when the wrapper is made: the wrappers are made on import,
 * while `isStarted` is still false.
 */
const whenStarted =
  <Args extends unknown[]>(call: (...args: Args) => void) =>
  (...args: Args): void => {
    if (isStarted) call(...args)
  }

export const marketingPush = {
  /** Without an application id the service stays silent. */
  start: (applicationId: string | undefined): void => {
    if (!applicationId) return
    OneSignal.initialize(applicationId)
    isStarted = true
  },
  login: whenStarted((userId: string) => OneSignal.login(userId)),
  logout: whenStarted(() => OneSignal.logout()),
  addEmail: whenStarted((email: string) => OneSignal.User.addEmail(email)),
  addTags: whenStarted((tags: Record<string, string>) => OneSignal.User.addTags(tags)),
  removeTags: whenStarted((names: string[]) => OneSignal.User.removeTags(names)),
  setLanguage: whenStarted((code: string) => OneSignal.User.setLanguage(code)),
  onOpened: (listener: (payload: MarketingPayload) => void): (() => void) => {
    // A listener that comes before `start` isn't kept, so it hears nothing even once the service
    // runs; it has to be added again.
    if (!isStarted) return () => {}
    const handle = ({ notification }: { notification: { additionalData?: object; launchURL?: string } }) =>
      listener({ a: notification.additionalData as Record<string, unknown>, u: notification.launchURL })
    OneSignal.Notifications.addEventListener('click', handle)
    // Removal needs the very function that was added, hence the shared `handle`.
    return () => OneSignal.Notifications.removeEventListener('click', handle)
  },
}
