/*
 * Reads and follows the app's state, reduced to three values by `known`.
 */
import { AppState, type AppStateStatus } from 'react-native'

export type PhoneAppState = 'active' | 'inactive' | 'background'

/**
 * Anything but 'background' and 'inactive' counts as active, also states React Native knows beyond
 * these.
 */
const known = (state: AppStateStatus): PhoneAppState =>
  state === 'background' || state === 'inactive' ? state : 'active'

export const getAppState = (): PhoneAppState => known(AppState.currentState)

export function onAppStateChange(listener: (state: PhoneAppState) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(known(state)))
  return () => subscription.remove()
}
