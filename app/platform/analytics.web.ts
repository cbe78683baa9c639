/*
 * Records analytics calls in the browser through `recordSent`, with the same shape as the phone's
 * object.
 */
import type { AnalyticsInstance as Phone } from './analytics'
import { recordSent } from './sent'

export const AnalyticsInstance: typeof Phone = {
  logEvent: (name, parameters) => recordSent('analytics', 'logEvent', name, parameters),
  setUserProperty: (name, value) => recordSent('analytics', 'setUserProperty', name, value),
}
