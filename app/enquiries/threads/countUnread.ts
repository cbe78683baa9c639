import type { ListingContactRequest } from '../../core/records'
import { chatClient } from '../../platform/chatClient'
import { isBeingRead } from '../messages/chatInView'
import { messagesOf } from '../messages/mergeMessages'
import { messagingCall } from '../messages/messagingCall'
import { readMark } from '../messages/readMark'
import { compareTokens, tokenOfTime } from '../messages/timeTokens'
import { hasChat } from './threadHas'
import { changeThreads } from './threadLists'

type Thread = ListingContactRequest

/** Gives some chats their unread count, wherever they are held; no more of them than the service counts at once. */
export async function countUnread(chats: Thread[], isWanted: () => boolean): Promise<void> {
  const starts = Object.fromEntries(chats.map((thread) => [channelOf(thread), startOfUnread(thread)]))
  const counts = await messagingCall(() => chatClient.countsSince(starts))
  if (!isWanted()) return
  const marks = new Map(chats.map((thread) => [thread.id, markOf(thread)]))
  changeThreads([...marks.keys()], (held) => {
    // What the user has marked in the meantime has its count already.
    if (!hasChat(held) || (markOf(held) && markOf(held) !== marks.get(held.id))) return held
    const channel = channelOf(held)
    if (!Number.isFinite(counts[channel]) || isBeingRead(held.id)) return { ...held, unreadMessagesCount: 0 }
    // What he has read in the meantime the service has counted from too early on.
    const counted = startOfUnread(held) === starts[channel] ? counts[channel] : undefined
    const count = countHeld(held) ?? counted
    if (count === undefined) return held
    const isMarked = Boolean(markOf(held)) || !readMark(held)
    return { ...held, unreadMessagesCount: count + Number(isMarked) }
  })
}

const channelOf = (thread: Thread) => thread.domivera_chat_channel!.pubnub_channel_id
const markOf = (thread: Thread) => thread.domivera_chat_channel!.marked_as_unread_by_searcher_at

/** The chat itself begins after the answer. */
const answerToken = ({ response }: Thread) => tokenOfTime(response!.created_at ?? 0)
const startOfUnread = (thread: Thread) => readMark(thread) ?? answerToken(thread)

/**
 * The held messages after the read mark, where they reach back to it: one that comes live while the service counts
 * would otherwise be counted twice or not at all.
 */
function countHeld(thread: Thread): number | undefined {
  const { messages, hasOlder } = messagesOf(thread.id) ?? { messages: [], hasOlder: true }
  const start = startOfUnread(thread)
  if (hasOlder && (!messages[0] || compareTokens(messages[0].timetoken, start) > 0)) return undefined
  const answer = answerToken(thread)
  return messages.filter(({ timetoken }) => compareTokens(timetoken, start) > 0 && compareTokens(timetoken, answer) > 0)
    .length
}
