import type { ListingContactRequest } from '../../core/records'
import { chatClient } from '../../platform/chatClient'
import { isBeingRead } from '../messages/chatInView'
import { messagesOf } from '../messages/mergeMessages'
import { messagingCall } from '../messages/messagingCall'
import { compareTokens, tokenOfTime } from '../messages/timeTokens'
import { changeThreads } from './threadLists'

/** Gives some chats their unread count, wherever they are held; no more of them than the service counts at once. */
export async function countUnread(chats: ListingContactRequest[], isWanted: () => boolean): Promise<void> {
  const times = chats.map((thread) => [thread.domivera_chat_channel!.pubnub_channel_id, readMark(thread)])
  const counts = await messagingCall(() => chatClient.countsSince(Object.fromEntries(times)))
  if (!isWanted()) return
  const countedById = new Map(chats.map((thread) => [thread.id, thread]))
  changeThreads([...countedById.keys()], (held) => {
    const thread = countedById.get(held.id)!
    // What the user has read or marked in the meantime has its count already.
    return hasSameMarks(held, thread) ? { ...held, unreadMessagesCount: unreadIn(thread, counts) } : held
  })
}

function unreadIn(thread: ListingContactRequest, counts: Record<string, number>): number {
  const channel = thread.domivera_chat_channel!
  const counted = counts[channel.pubnub_channel_id]
  if (!Number.isFinite(counted) || isBeingRead(thread.id)) return 0
  const isNeverRead = !channel.searcher_last_read_at && !lastOwnToken(thread)
  const isMarked = Boolean(channel.marked_as_unread_by_searcher_at) || isNeverRead
  return (countHeld(thread) ?? counted!) + Number(isMarked)
}

const hasSameMarks = (
  { domivera_chat_channel: a }: ListingContactRequest,
  { domivera_chat_channel: b }: ListingContactRequest,
) =>
  a?.searcher_last_read_at === b?.searcher_last_read_at &&
  a?.marked_as_unread_by_searcher_at === b?.marked_as_unread_by_searcher_at

const lastOwnToken = ({ id }: ListingContactRequest) =>
  messagesOf(id)?.messages.findLast(({ sender_type }) => sender_type === 'searcher')?.timetoken

/** Who writes has read what came before, also where the service never got to know of it. */
function readMark(thread: ListingContactRequest): string {
  const { domivera_chat_channel, response } = thread
  const told = tokenOfTime(domivera_chat_channel!.searcher_last_read_at ?? response!.created_at ?? 0)
  const own = lastOwnToken(thread)
  return own && compareTokens(own, told) > 0 ? own : told
}

/**
 * The held messages after the read mark, where they reach back to it: one that comes live while the service counts
 * would otherwise be counted twice or not at all.
 */
function countHeld(thread: ListingContactRequest): number | undefined {
  const { messages, hasOlder } = messagesOf(thread.id) ?? { messages: [], hasOlder: true }
  const mark = readMark(thread)
  if (hasOlder && (!messages[0] || compareTokens(messages[0].timetoken, mark) > 0)) return undefined
  // The chat itself begins after the answer.
  const answer = tokenOfTime(thread.response!.created_at ?? 0)
  return messages.filter(({ timetoken }) => compareTokens(timetoken, mark) > 0 && compareTokens(timetoken, answer) > 0)
    .length
}
