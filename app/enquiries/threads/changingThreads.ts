import { maxBy } from 'es-toolkit'

import { type Id, type ListingContactRequest, timeOf } from '../../core/records'
import type { ChatType } from './fetchInboxChatsData'
import { findThreads } from './threadLists'

type Threads = ListingContactRequest[]

/** Those whose change the service hasn't answered yet, as the user sees them; without those that he deletes. */
const changes = new Set<{ ids: Id[]; seen: Threads }>()

/** For a change that is shown already: until the request is through, no page of threads takes it back. */
export function keepWhileChanging<Result>(ids: Id[], request: Promise<Result>): Promise<Result> {
  const change = { ids, seen: findThreads(ids) }
  changes.add(change)
  return request.finally(() => changes.delete(change))
}

const latestChangeOf = (id: Id) => [...changes].reverse().find(({ ids }) => ids.includes(id))

export const isChanging = (id: Id): boolean => latestChangeOf(id) !== undefined

/** A thread of a page with what the user has changed; nothing when he has just deleted it or moved it elsewhere. */
export function asSeen(thread: ListingContactRequest, chatType: ChatType): ListingContactRequest | undefined {
  const change = latestChangeOf(thread.id)
  if (!change) return thread
  const seen = findThreads([thread.id])[0] ?? change.seen.find(({ id }) => id === thread.id)
  if (!seen) return undefined
  const { is_archived_by_searcher, searcher_pinned_at } = seen
  if (chatType !== 'search' && Boolean(is_archived_by_searcher) !== (chatType === 'archived')) return undefined
  const marked_as_unread_by_searcher_at = seen.domivera_chat_channel?.marked_as_unread_by_searcher_at ?? null
  // The rest, like the lister's answer, is newer on the page.
  const channel = thread.domivera_chat_channel
  const readTimes = [seen, thread].map((each) => each.domivera_chat_channel?.searcher_last_read_at)
  const searcher_last_read_at = maxBy(readTimes, timeOf) ?? null
  return {
    ...thread,
    is_archived_by_searcher,
    searcher_pinned_at,
    domivera_chat_channel: channel && { ...channel, marked_as_unread_by_searcher_at, searcher_last_read_at },
  }
}
