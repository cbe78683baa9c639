import { InboxContext } from '../../core/contexts/InboxContext'
import { getAppState, onAppStateChange } from '../../platform/appState'
import { chatClient } from '../../platform/chatClient'
import { checkNotificationPermission } from './checkNotificationPermission'

const RETURN_DELAY_MS = 1000

/** Leaves the chat while the app is out of sight, and catches up when the user returns. */
export function followAppState(): () => void {
  let last = getAppState()
  let returning: ReturnType<typeof setTimeout> | undefined

  const stop = onAppStateChange((state) => {
    if (last !== 'active' && state === 'active') {
      returning = setTimeout(() => {
        InboxContext.getState().refreshInbox()
        void checkNotificationPermission()
      }, RETURN_DELAY_MS)
    }
    if (last === 'active' && state !== 'active') {
      // A short look at the app must not bring the chat back behind the user's back.
      clearTimeout(returning)
      chatClient.leaveAllChannels()
    }
    last = state
  })
  return () => {
    clearTimeout(returning)
    stop()
  }
}
