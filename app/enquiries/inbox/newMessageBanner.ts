import { create } from 'zustand'

import { hideToasts } from '../../common/blocks/sheets/toast'
import type { ListingItem } from '../../common/listings/useFetchListingsData'
import { InboxContext } from '../../core/contexts/InboxContext'
import type { ChatMessage, ListingContactRequest } from '../../core/records'
import { loadGuard, presentSession } from '../../core/session/loadGuard'
import { getThreadListing, loadThreadListings } from '../threads/threadListings'

interface NewMessage {
  thread: ListingContactRequest
  item: ListingItem
  message: ChatMessage
}

export const useNewMessageBanner = create<{ shown: NewMessage | null }>()(() => ({ shown: null }))

export const hideNewMessageBanner = (): void => useNewMessageBanner.setState({ shown: null })

/** Tells of a lister's message wherever the user is, except in its own chat. */
export async function showNewMessageBanner(thread: ListingContactRequest, message: ChatMessage): Promise<void> {
  hideToasts()
  const isSameUser = loadGuard(presentSession)
  if (!getThreadListing(thread)) await loadThreadListings([thread]).catch(() => {})
  const item = getThreadListing(thread)
  const isChatOpen = InboxContext.getState().activeChatLcrId === thread.id
  if (item?.building && !isChatOpen && isSameUser()) useNewMessageBanner.setState({ shown: { thread, item, message } })
}
