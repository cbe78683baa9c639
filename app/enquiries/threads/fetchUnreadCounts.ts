import type { ListingContactRequest } from '../../core/records'
import { chatClient } from '../../platform/chatClient'
import { messagesOf } from '../messages/mergeMessages'
import { messagingCall } from '../messages/messagingCall'
import { compareTokens, tokenOfTime } from '../messages/timeTokens'
import { hasChat } from './threadHas'

/** The threads with their `unreadMessagesCount`; no more of them than the service counts at once. */
export async function withUnreadCounts(threads: ListingContactRequest[]): Promise<ListingContactRequest[]> {
  const times = threads
    .filter(hasChat)
    .map((thread) => [thread.domivera_chat_channel!.pubnub_channel_id, readMark(thread)])
  const counts = await messagingCall(() => chatClient.countsSince(Object.fromEntries(times)))
  return threads.map((thread) => {
    const channel = thread.domivera_chat_channel
    const counted = hasChat(thread) ? counts[channel!.pubnub_channel_id] : undefined
    const count = Number.isFinite(counted) ? (countHeld(thread) ?? counted!) : undefined
    const isMarked = Boolean(channel?.marked_as_unread_by_searcher_at) || !channel?.searcher_last_read_at
    return { ...thread, unreadMessagesCount: count === undefined ? 0 : count + Number(isMarked) }
  })
}

const readMark = ({ domivera_chat_channel, response }: ListingContactRequest) =>
  tokenOfTime(domivera_chat_channel!.searcher_last_read_at ?? response!.created_at)

/**
 * The held messages after the read mark, where they reach back to it: one that comes live while the service counts
 * would otherwise be counted twice or not at all.
 */
function countHeld(thread: ListingContactRequest): number | undefined {
  const { messages, hasOlder } = messagesOf(thread.id) ?? { messages: [], hasOlder: true }
  const mark = readMark(thread)
  if (hasOlder && (!messages[0] || compareTokens(messages[0].timetoken, mark) > 0)) return undefined
  // The chat itself begins after the answer.
  const answer = tokenOfTime(thread.response!.created_at)
  return messages.filter(({ timetoken }) => compareTokens(timetoken, mark) > 0 && compareTokens(timetoken, answer) > 0)
    .length
}
