import { useSyncExternalStore } from 'react'

import { navigationRef } from '../../core/navigation/navigationRef'

/** A chat goes on below its own pages. */
const CHAT_SCREENS = ['Chat', 'ChatProfile', 'ChatPhoto']

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener)
const isChatInView = () => navigationRef.isReady() && CHAT_SCREENS.includes(navigationRef.getCurrentRoute()?.name ?? '')

/** False for a chat that waits in its tab while the user is elsewhere. */
export const useIsChatInView = (): boolean => useSyncExternalStore(subscribe, isChatInView, isChatInView)
