import { InboxContext } from '../../core/stores/InboxContext'
import { ListingContactRequestModel } from '../../core/models/ListingContactRequestModel'
import type { Id, ListingContactRequest } from '../../core/records'
import { SessionOver } from '../../core/session/SessionOver'
import { inTurn } from '../../core/web/inTurn'
import { unlessGone } from '../../core/web/unlessGone'
import { chatClient } from '../../platform/chatClient'
import { messagesOf } from '../messages/mergeMessages'
import { update_domivera_chat_channel_read_time } from '../messages/sendMessage'
import { wholeChat } from '../messages/wholeChat'
import { countAction } from './actionCount'
import { keepWhileChanging } from './changingThreads'
import { changeThreads, findThreads, moveThreads, withoutThreads, withThreads } from './threadLists'

type Thread = ListingContactRequest

/** For what is shown already: takes it back when the service refuses it, and rejects then. */
async function act(ids: Id[], send: (ids: Id[]) => Promise<unknown>, undo: () => void): Promise<void> {
  try {
    const request = inTurn('enquiries', ids.join(), () => send(ids))
    await countAction(keepWhileChanging(ids, request))
  } catch (error) {
    if (!(error instanceof SessionOver)) undo()
    throw error
  }
}

/** Changes one member of some threads; the returned function gives each back what it had. */
function changeEach(
  ids: Id[],
  change: (thread: Thread) => Partial<Thread>,
  restore: (before: Thread) => Partial<Thread>,
) {
  const before = new Map(findThreads(ids).map((thread) => [thread.id, restore(thread)]))
  changeThreads(ids, (thread) => ({ ...thread, ...change(thread) }))
  return () => changeThreads(ids, (thread) => ({ ...thread, ...before.get(thread.id) }))
}

const pinnedAt = (searcher_pinned_at: string | null) => (ids: Id[]) =>
  changeEach(
    ids,
    () => ({ searcher_pinned_at }),
    (before) => ({ searcher_pinned_at: before.searcher_pinned_at ?? null }),
  )

export function pinThreads(ids: Id[]): Promise<void> {
  const undo = pinnedAt(new Date().toISOString())(ids)
  return act(ids, ListingContactRequestModel.mark_all_as_pinned, undo)
}

export function unpinThreads(ids: Id[]): Promise<void> {
  const undo = pinnedAt(null)(ids)
  return act(ids, ListingContactRequestModel.mark_all_as_not_pinned, undo)
}

/** `countUnheld` gives the unread count of a thread without messages from the one it had. */
export function markThreadsUnread(ids: Id[], countUnheld = (before: number) => before + 1): Promise<void> {
  const now = new Date().toISOString()
  const channelMarked = (thread: Thread, marked_as_unread_by_searcher_at: string | null) =>
    thread.domivera_chat_channel && { ...thread.domivera_chat_channel, marked_as_unread_by_searcher_at }
  const countOf = (thread: Thread) => {
    const held = messagesOf(thread.id)
    if (!held) return countUnheld(thread.unreadMessagesCount ?? 0)
    return wholeChat(thread, held).filter(({ sender_type }) => sender_type === 'lister').length
  }

  const undoCounts = changeEach(
    ids,
    (thread) => ({ unreadMessagesCount: countOf(thread), domivera_chat_channel: channelMarked(thread, now) }),
    ({ unreadMessagesCount = 0 }) => ({ unreadMessagesCount }),
  )
  return act(ids, ListingContactRequestModel.mark_all_as_unread, () => {
    undoCounts()
    changeThreads(ids, (thread) => ({ ...thread, domivera_chat_channel: channelMarked(thread, null) }))
  })
}

export async function archiveThreads(ids: Id[]): Promise<void> {
  moveThreads(ids, true)
  await act(ids, ListingContactRequestModel.mark_all_as_archived, () => moveThreads(ids, false))
  // A lister who wrote meanwhile has brought his chat back, which the service may have archived only after that.
  const returned = findThreads(ids).filter((thread) => !thread.is_archived_by_searcher)
  if (returned.length) unarchiveThreads(returned.map(({ id }) => id)).catch(() => {})
}

export function unarchiveThreads(ids: Id[]): Promise<void> {
  moveThreads(ids, false)
  return act(ids, ListingContactRequestModel.mark_all_as_not_archived, () => moveThreads(ids, true))
}

/** The user has been asked before. */
export async function deleteThreads(ids: Id[]): Promise<void> {
  const lists = [
    'listingContactRequests',
    'archivedListingContactRequests',
    'listingContactRequestsForSearching',
  ] as const
  const inbox = InboxContext.getState()
  const removed = lists.map((list) => [list, inbox[list].filter(({ id }) => ids.includes(id))] as const)
  const channels = findThreads(ids).flatMap((thread) => thread.domivera_chat_channel?.pubnub_channel_id || [])

  for (const [list] of removed) InboxContext.setState((now) => ({ [list]: withoutThreads(now[list], ids) }))
  const { mark_all_as_soft_deleted } = ListingContactRequestModel
  // Of several, some may still be there.
  const remove = ids.length === 1 ? () => unlessGone(mark_all_as_soft_deleted(ids)) : mark_all_as_soft_deleted
  await act(ids, remove, () => {
    for (const [list, threads] of removed) {
      if (threads.length) InboxContext.setState((now) => ({ [list]: withThreads(now[list], threads) }))
    }
  })
  if (channels.length) chatClient.leave(channels)
}

/** When a chat opens and again when it closes. */
export function markThreadRead({ id, domivera_chat_channel }: Thread): void {
  if (domivera_chat_channel?.id == null) return
  void keepWhileChanging([id], update_domivera_chat_channel_read_time(domivera_chat_channel.id))
  const searcher_last_read_at = new Date().toISOString()
  changeThreads([id], (thread) => ({
    ...thread,
    unreadMessagesCount: 0,
    domivera_chat_channel: thread.domivera_chat_channel && { ...thread.domivera_chat_channel, searcher_last_read_at },
  }))
}
