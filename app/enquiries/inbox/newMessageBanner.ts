/*
 * Keeps at most one new-message banner in a zustand store, so that code outside React can raise it
 * and NewMessageBannerHost can draw it. A later message replaces the one shown.
 */
import { create } from 'zustand'

import { hideToasts } from '../../common/blocks/sheets/toast'
import type { ListingItem } from '../../common/listings/useFetchListingsData'
import { InboxContext } from '../../core/stores/InboxContext'
import type { ChatMessage, ListingContactRequest } from '../../core/records'
import { inSession } from '../../core/session/inSession'
import { getThreadListing, loadThreadListings } from '../threads/threadListings'

interface NewMessage {
  thread: ListingContactRequest
  item: ListingItem
  message: ChatMessage
}

export const useNewMessageBanner = create<{ shown: NewMessage | null }>()(() => ({ shown: null }))

export const hideNewMessageBanner = (): void => useNewMessageBanner.setState({ shown: null })

/** Tells of a lister's message wherever the user is, except in its own chat. */
export function showNewMessageBanner(thread: ListingContactRequest, message: ChatMessage): void {
  hideToasts()
  // Runs at once if the listing is known, otherwise after it has loaded. It reads the listing and
  // the open chat only when called, because the user may have entered that chat during the wait.
  // If loading fails, no banner appears.
  const show = () => {
    const item = getThreadListing(thread)
    const isChatOpen = InboxContext.getState().activeChatLcrId === thread.id
    if (item?.building && !isChatOpen) useNewMessageBanner.setState({ shown: { thread, item, message } })
  }
  if (getThreadListing(thread)) show()
  else inSession(() => loadThreadListings([thread])).then(show, () => {})
}
