import { renewSavedSearches } from '../../common/criteria/renewSavedSearches'
import { InboxContext } from '../../core/stores/InboxContext'
import { getAppState, onAppStateChange } from '../../platform/appState'
import { chatClient } from '../../platform/chatClient'
import { checkNotificationPermission } from './checkNotificationPermission'

const RETURN_DELAY_MS = 1000

/** Leaves the chats while the app is out of sight, listens again at once when the user returns, and then catches up. */
export function followAppState(): () => void {
  let last = getAppState()
  let returning: ReturnType<typeof setTimeout> | undefined

  const stop = onAppStateChange((state) => {
    if (last !== 'active' && state === 'active') {
      chatClient.resume()
      returning = setTimeout(() => {
        InboxContext.getState().refreshInbox()
        void renewSavedSearches()
        void checkNotificationPermission()
      }, RETURN_DELAY_MS)
    }
    if (last === 'active' && state !== 'active') {
      clearTimeout(returning)
      chatClient.rest()
    }
    last = state
  })
  return () => {
    clearTimeout(returning)
    stop()
  }
}
