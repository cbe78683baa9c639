/*
 * Derives the app's state from the page's visibility; 'inactive' never occurs here.
 */
import type { PhoneAppState } from './appState'

export type { PhoneAppState }

export const getAppState = (): PhoneAppState =>
  typeof document !== 'undefined' && document.visibilityState === 'hidden' ? 'background' : 'active'

export function onAppStateChange(listener: (state: PhoneAppState) => void): () => void {
  // Without a document there is nothing to hear, but callers still get a function to call.
  if (typeof document === 'undefined') return () => {}
  const handle = () => listener(getAppState())
  document.addEventListener('visibilitychange', handle)
  return () => document.removeEventListener('visibilitychange', handle)
}
