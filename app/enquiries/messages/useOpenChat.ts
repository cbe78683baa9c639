import { useEffect, useEffectEvent, useState } from 'react'

import { InboxContext, useInboxContext } from '../../core/stores/InboxContext'
import type { ChatMessage, ListingContactRequest } from '../../core/records'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { markThreadRead } from '../threads/threadActions'
import { hasChannel } from '../threads/threadHas'
import { useThread } from '../threads/useThread'
import { useIsChatInView, useIsChatOpen } from './chatInView'
import { fetchNewestMessages, fetchOlderMessages } from './fetchMessages'
import { useThreadMessages } from './useThreadMessages'

const NONE: ChatMessage[] = []

/** The chat on the screen: kept up to date however it was opened, and read when the user comes to it and when he leaves. */
export function useOpenChat(given: ListingContactRequest) {
  const thread = useThread(given)
  const held = useThreadMessages(thread)
  const refreshedCount = useInboxContext((inbox) => inbox.inboxRefreshedCount)
  const [isLoadingEarlier, setIsLoadingEarlier] = useState(false)
  const [failed, setFailed] = useState<'newest' | 'earlier' | null>(null)

  const [triesCount, setTriesCount] = useState(0)

  const follow = (load: Promise<void>, part: 'newest' | 'earlier') =>
    load.then(
      () => setFailed((last) => (last === part ? null : last)),
      (error: unknown) => {
        setFailed(part)
        throw error
      },
    )

  // A refresh follows each time the app was out of sight, when no messages came.
  const readNewest = useEffectEvent(() => follow(fetchNewestMessages([thread]), 'newest'))
  useEffect(() => {
    let isWanted = true
    const read = async () => (isWanted ? readNewest() : undefined)
    loadAgainWhenConnected(read, () => isWanted)().catch(() => {})
    return () => {
      isWanted = false
    }
  }, [given.id, refreshedCount, triesCount])

  const isOpen = useIsChatOpen()
  useEffect(() => {
    if (!isOpen) return
    InboxContext.getState().setActiveChatLcrId(given.id)
    return () => InboxContext.getState().setActiveChatLcrId(null)
  }, [given.id, isOpen])

  // Read when the user comes to it, with each message that arrives before him, and when he leaves.
  const markRead = useEffectEvent(() => markThreadRead(thread))
  const isInView = useIsChatInView()
  const lastOfLister = held?.messages.findLast(({ sender_type }) => sender_type === 'lister')?._id
  useEffect(() => {
    if (isInView) markRead()
  }, [given.id, isInView, lastOfLister])
  useEffect(() => (isInView ? () => markThreadRead(given) : undefined), [given, isInView])

  async function loadEarlier(): Promise<void> {
    if (isLoadingEarlier) return
    setIsLoadingEarlier(true)
    setFailed((last) => (last === 'earlier' ? null : last))
    await follow(fetchOlderMessages(thread), 'earlier').catch(() => {})
    setIsLoadingEarlier(false)
  }

  return {
    thread,
    /** Oldest first. */
    messages: held?.messages ?? NONE,
    hasEarlier: held?.hasOlder ?? hasChannel(thread),
    isLoadingEarlier,
    /** Which messages are missing; the function of that name asks for them again. */
    failed,
    loadEarlier,
    loadNewest: () => {
      setFailed(null)
      setTriesCount((count) => count + 1)
    },
  }
}
