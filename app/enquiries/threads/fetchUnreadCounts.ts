import type { ListingContactRequest } from '../../core/records'
import { chatClient } from '../../platform/chatClient'
import { messagingCall } from '../messages/messagingCall'
import { tokenOfTime } from '../messages/timeTokens'
import { hasChat } from './threadHas'

/** The threads with their `unreadMessagesCount`; no more of them than the service counts at once. */
export async function withUnreadCounts(threads: ListingContactRequest[]): Promise<ListingContactRequest[]> {
  const times = threads
    .filter(hasChat)
    .map(({ domivera_chat_channel: channel, response }) => [
      channel!.pubnub_channel_id,
      tokenOfTime(channel!.searcher_last_read_at ?? response!.created_at),
    ])
  const counts = await messagingCall(() => chatClient.countsSince(Object.fromEntries(times)))
  return threads.map((thread) => {
    const channel = thread.domivera_chat_channel
    const count = hasChat(thread) ? counts[channel!.pubnub_channel_id] : undefined
    const isMarked = Boolean(channel?.marked_as_unread_by_searcher_at) || !channel?.searcher_last_read_at
    return { ...thread, unreadMessagesCount: Number.isFinite(count) ? count! + Number(isMarked) : 0 }
  })
}
