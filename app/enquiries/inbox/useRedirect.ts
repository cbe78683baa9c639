/*
 * Waits until the inbox has focus, then looks the thread up in the store and opens its chat.
 */
import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { InboxContext } from '../../core/stores/InboxContext'
import type { RouteParams } from '../../core/navigation/RouteParams'
import type { Id } from '../../core/records'
import { getThreadListing } from '../threads/threadListings'
import { openChat } from './pressThread'

/** Opens the thread that the inbox was opened for. */
export function useRedirect(id: Id | string | null | undefined): void {
  const navigation = useNavigation<NavigationProp<RouteParams, 'Inbox'>>()
  const isFocused = useIsFocused()
  const open = useEffectEvent(() => {
    // Cleared before the lookup, so the request is spent even if no thread or listing is found.
    navigation.setParams({ redirect_lcr_id: null })
    // Compared as strings, because the id may come as '40' where the thread holds 40.
    const thread = InboxContext.getState().listingContactRequests.find((one) => String(one.id) === String(id))
    const item = thread && getThreadListing(thread)
    if (item) openChat(thread, item)
  })
  useEffect(() => {
    if (isFocused && id != null) open()
  }, [isFocused, id])
}
