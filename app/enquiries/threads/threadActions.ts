import { InboxContext } from '../../core/stores/InboxContext'
import { ListingContactRequestModel } from '../../core/models/ListingContactRequestModel'
import type { Id, ListingContactRequest } from '../../core/records'
import { SessionOver } from '../../core/session/SessionOver'
import { inTurn } from '../../core/web/inTurn'
import { unlessGone } from '../../core/web/unlessGone'
import { chatClient } from '../../platform/chatClient'
import { messagesOf } from '../messages/mergeMessages'
import { noteRead } from '../messages/readMark'
import { update_domivera_chat_channel_read_time } from '../messages/sendMessage'
import { wholeChat } from '../messages/wholeChat'
import { countAction } from './actionCount'
import { archived, type Change, startChange } from './changingThreads'
import { changeThreads, findThreads, withThreads } from './threadLists'
import { withChannel } from './withChannel'

type Thread = ListingContactRequest

/** Shows a change at once; takes it back when the service refuses it, and rejects then. */
async function act(
  ids: Id[],
  change: Change,
  send: (ids: Id[]) => Promise<unknown>,
  afterRefusal = () => {},
): Promise<void> {
  const { end, takeBack } = startChange(ids, change)
  try {
    await countAction(inTurn('enquiries', ids.join(), () => send(ids)))
    end()
  } catch (error) {
    // Whoever has signed out sees no threads any more.
    if (error instanceof SessionOver) end()
    else {
      takeBack()
      afterRefusal()
    }
    throw error
  }
}

const pinned =
  (searcher_pinned_at: string | null): Change =>
  (thread) => ({ ...thread, searcher_pinned_at })

export const pinThreads = (ids: Id[]): Promise<void> =>
  act(ids, pinned(new Date().toISOString()), ListingContactRequestModel.mark_all_as_pinned)

export const unpinThreads = (ids: Id[]): Promise<void> =>
  act(ids, pinned(null), ListingContactRequestModel.mark_all_as_not_pinned)

/** `countUnheld` gives the unread count of a thread without messages from the one it had. */
export function markThreadsUnread(ids: Id[], countUnheld = (before: number) => before + 1): Promise<void> {
  const marked_as_unread_by_searcher_at = new Date().toISOString()
  const countOf = (thread: Thread) => {
    const held = messagesOf(thread.id)
    if (!held) return countUnheld(thread.unreadMessagesCount ?? 0)
    return wholeChat(thread, held).filter(({ sender_type }) => sender_type === 'lister').length
  }

  const added = new Map(
    findThreads(ids).map((thread) => [thread.id, countOf(thread) - (thread.unreadMessagesCount ?? 0)]),
  )
  return act(
    ids,
    (thread) => ({
      ...withChannel(thread, { marked_as_unread_by_searcher_at }),
      unreadMessagesCount: countOf(thread),
    }),
    ListingContactRequestModel.mark_all_as_unread,
    // Others may have come, or the user may have read them all.
    () =>
      changeThreads(ids, (thread) => {
        const count = (thread.unreadMessagesCount ?? 0) - (added.get(thread.id) ?? 0)
        return { ...thread, unreadMessagesCount: Math.max(0, count) }
      }),
  )
}

export async function archiveThreads(ids: Id[]): Promise<void> {
  await act(ids, archived(true), ListingContactRequestModel.mark_all_as_archived)
  // A lister who wrote meanwhile has brought his chat back, which the service may have archived only after that.
  const returned = findThreads(ids).filter((thread) => !thread.is_archived_by_searcher)
  if (returned.length) unarchiveThreads(returned.map(({ id }) => id)).catch(() => {})
}

export const unarchiveThreads = (ids: Id[]): Promise<void> =>
  act(ids, archived(false), ListingContactRequestModel.mark_all_as_not_archived)

/** The user has been asked before. */
export async function deleteThreads(ids: Id[]): Promise<void> {
  const channels = findThreads(ids).flatMap((thread) => thread.domivera_chat_channel?.pubnub_channel_id || [])
  const found = InboxContext.getState().listingContactRequestsForSearching.filter(({ id }) => ids.includes(id))
  const { mark_all_as_soft_deleted } = ListingContactRequestModel
  // Of several, some may still be there.
  const remove = ids.length === 1 ? () => unlessGone(mark_all_as_soft_deleted(ids)) : mark_all_as_soft_deleted
  await act(
    ids,
    () => undefined,
    remove,
    () => {
      if (found.length) InboxContext.getState().setListingContactRequestsForSearching((now) => withThreads(now, found))
    },
  )
  if (channels.length) chatClient.leave(channels)
}

/** When a chat opens and again when it closes. */
export function markThreadRead({ id, domivera_chat_channel }: Thread): void {
  if (domivera_chat_channel?.id == null) return
  const marks = { searcher_last_read_at: new Date().toISOString(), marked_as_unread_by_searcher_at: null }
  const { end } = startChange([id], (thread) => ({ ...withChannel(thread, marks), unreadMessagesCount: 0 }))
  const telling = update_domivera_chat_channel_read_time(domivera_chat_channel.id)
  noteRead(id, telling)
  void telling.then(end)
}
