import { isEqual } from 'es-toolkit'

import type { ChatAttachment, ChatMessage, Id } from '../../core/records'
import { messagesOf } from './mergeMessages'
import { compareTokens } from './timeTokens'

export type Content = { text: string } | { attachment: ChatAttachment }

export interface Attempt {
  threadId: Id
  content: Content
  /** Whatever the chat had before is from this time at the latest. */
  since: string
}

/** What was sent without an answer: it may have arrived all the same, or still arrive. */
const unanswered = new Set<Attempt>()

export const findUnanswered = (threadId: Id, content: Content): Attempt | undefined =>
  [...unanswered].find((attempt) => attempt.threadId === threadId && isEqual(attempt.content, content))

export const keepUnanswered = (attempt: Attempt): void => void unanswered.add(attempt)
export const dropUnanswered = (attempt: Attempt): void => void unanswered.delete(attempt)

/** Whether a message is the one that was sent then. */
export function isFrom(
  { content, since }: Attempt,
  { sender_type, timetoken, text, attachment }: ChatMessage,
): boolean {
  if (sender_type !== 'searcher' || compareTokens(timetoken, since) <= 0) return false
  return 'text' in content ? text === content.text : attachment?.id === content.attachment.id
}

/** The texts that have turned up in the chat since they seemed to fail; each is told once. */
export function takeArrivedTexts(threadId: Id): string[] {
  const messages = messagesOf(threadId)?.messages ?? []
  return [...unanswered].flatMap((attempt) => {
    const { content } = attempt
    if (attempt.threadId !== threadId || !('text' in content)) return []
    if (!messages.some((message) => isFrom(attempt, message))) return []
    dropUnanswered(attempt)
    return content.text
  })
}
