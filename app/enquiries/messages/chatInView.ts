import { useSyncExternalStore } from 'react'

import { navigationRef } from '../../core/navigation/navigationRef'
import { InboxContext } from '../../core/stores/InboxContext'
import type { Id } from '../../core/records'
import { getAppState, onAppStateChange } from '../../platform/appState'

/** A chat stays open below its own pages. */
const CHAT_SCREENS = ['Chat', 'ChatProfile', 'ChatPhoto']

const currentScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined) ?? ''
const isOpen = () => CHAT_SCREENS.includes(currentScreen())
const isInView = () => currentScreen() === 'Chat' && getAppState() === 'active'

function subscribe(listener: () => void): () => void {
  const stops = [navigationRef.addListener('state', listener), onAppStateChange(listener)]
  return () => stops.forEach((stop) => stop())
}

/** False for a chat that waits in its tab while the user is elsewhere. */
export const useIsChatOpen = (): boolean => useSyncExternalStore(subscribe, isOpen, isOpen)

/** Whether the user has its messages before him. */
export const useIsChatInView = (): boolean => useSyncExternalStore(subscribe, isInView, isInView)

export const isBeingRead = (threadId: Id): boolean => InboxContext.getState().activeChatLcrId === threadId && isInView()
