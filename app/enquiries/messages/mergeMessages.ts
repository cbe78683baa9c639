import { isEqual } from 'es-toolkit'

import { InboxContext } from '../../core/stores/InboxContext'
import type { ChatMessage, Id, ThreadMessages } from '../../core/records'
import { compareTokens } from './timeTokens'

export const messagesOf = (threadId: Id): ThreadMessages | undefined => InboxContext.getState().lcrMessages[threadId]

export const inOrderOfTime = (messages: ChatMessage[]): ChatMessage[] =>
  messages.sort((a, b) => compareTokens(a.timetoken, b.timetoken))

export interface Arrival {
  /** The messages reach back to the beginning of the chat. */
  isFromStart?: boolean
  /** History was read without a break from the first message held up to this time. */
  unbrokenUntil?: string
}

/**
 * The one way into the held messages, whatever they come from: each is held once, in the order of time,
 * and none is ever dropped. Answers with those that weren't held before.
 */
export function mergeMessages(threadId: Id, arrived: ChatMessage[], arrival: Arrival = {}): ChatMessage[] {
  const held = messagesOf(threadId)
  const byId = new Map(held?.messages.map((message) => [message._id, message]))
  const added = arrived.filter(({ _id }) => !byId.has(_id))
  for (const message of arrived) byId.set(message._id, message)
  const messages = inOrderOfTime([...byId.values()])

  const next: ThreadMessages = {
    messages,
    hasOlder: !arrival.isFromStart && (held?.hasOlder ?? true),
    unbrokenUntil: arrival.unbrokenUntil ?? held?.unbrokenUntil ?? messages[0]?.timetoken ?? '0',
  }
  if (!isEqual(next, held)) InboxContext.getState().setLcrMessages((all) => ({ ...all, [threadId]: next }))
  return added
}
