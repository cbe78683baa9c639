import { useEffect, useEffectEvent, useState } from 'react'

import { InboxContext, useInboxContext } from '../../core/contexts/InboxContext'
import type { ChatMessage, ListingContactRequest } from '../../core/records'
import { markThreadRead } from '../threads/threadActions'
import { hasChannel } from '../threads/threadHas'
import { useThread } from '../threads/useThread'
import { fetchNewestMessages, fetchOlderMessages } from './fetchMessages'
import { useThreadMessages } from './useThreadMessages'

const NONE: ChatMessage[] = []

/** The chat on the screen: kept up to date however it was opened, and marked as read when it opens and closes. */
export function useOpenChat(given: ListingContactRequest) {
  const thread = useThread(given)
  const held = useThreadMessages(given.id)
  const refreshedCount = useInboxContext((inbox) => inbox.inboxRefreshedCount)
  const [isLoadingEarlier, setIsLoadingEarlier] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  const follow = (load: Promise<void>) =>
    load.then(
      () => setHasFailed(false),
      () => setHasFailed(true),
    )

  // A refresh follows each time the app was out of sight, when no messages came.
  const catchUp = useEffectEvent(() => void follow(fetchNewestMessages([thread])))
  useEffect(() => catchUp(), [given.id, refreshedCount])

  const markRead = useEffectEvent(() => markThreadRead(thread))
  useEffect(() => {
    InboxContext.getState().setActiveChatLcrId(given.id)
    markRead()
    return () => {
      InboxContext.getState().setActiveChatLcrId(null)
      markThreadRead(given)
    }
  }, [given])

  async function loadEarlier(): Promise<void> {
    if (isLoadingEarlier) return
    setIsLoadingEarlier(true)
    setHasFailed(false)
    await follow(fetchOlderMessages(thread))
    setIsLoadingEarlier(false)
  }

  return {
    thread,
    /** Oldest first. */
    messages: held?.messages ?? NONE,
    hasEarlier: held?.hasOlder ?? hasChannel(thread),
    isLoadingEarlier,
    /** Messages are missing; `loadEarlier` asks for them again. */
    hasFailed,
    loadEarlier,
  }
}
