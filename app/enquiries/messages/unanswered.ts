import { isPlainObject, isString } from 'es-toolkit'

import type { ChatAttachment, ChatMessage, Id } from '../../core/records'
import { createRecentRecords } from '../../core/stores/createRecentRecords'
import { messagesOf } from './mergeMessages'
import { compareTokens } from './timeTokens'

export type Content = { text: string } | { attachment: ChatAttachment }

export interface Attempt {
  threadId: Id
  content: Content
  /** Whatever the chat had before is from this time at the latest. */
  since: string
}

const isAttempt = (stored: unknown): stored is Attempt => {
  const { threadId, content, since } = isPlainObject(stored) ? stored : {}
  if (!Number.isFinite(threadId) || !isString(since) || !/^\d+$/.test(since) || !isPlainObject(content)) return false
  return isString(content.text) || isPlainObject(content.attachment)
}

/**
 * What was sent without an answer so far: it may have arrived all the same, or still arrive, also when the phone has
 * ended the app meanwhile.
 */
const unanswered = createRecentRecords('unansweredMessages', isAttempt)

const nameOf = ({ threadId, content }: Omit<Attempt, 'since'>) =>
  'text' in content ? `${threadId} ${content.text}` : `${threadId}/${content.attachment.id}`

export const findUnanswered = (threadId: Id, content: Content): Attempt | undefined =>
  unanswered.get(nameOf({ threadId, content }))
export const keepUnanswered = (attempt: Attempt): void => unanswered.set(nameOf(attempt), attempt)
export const dropUnanswered = (attempt: Attempt): void => unanswered.delete(nameOf(attempt))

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
  return unanswered.getAll().flatMap((attempt) => {
    const { content } = attempt
    if (attempt.threadId !== threadId || !('text' in content)) return []
    if (!messages.some((message) => isFrom(attempt, message))) return []
    dropUnanswered(attempt)
    return content.text
  })
}

/** Once the user has changed a text, it is another message, which goes out whatever became of the first. */
export function dropChangedText(threadId: Id, before: string, now: string): void {
  for (const attempt of unanswered.getAll()) {
    const { content } = attempt
    if (attempt.threadId !== threadId || !('text' in content)) continue
    if (before.startsWith(content.text) && !now.startsWith(content.text)) dropUnanswered(attempt)
  }
}
