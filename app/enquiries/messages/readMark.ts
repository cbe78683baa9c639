import { type Id, type ListingContactRequest, type ThreadReading, timeOf } from '../../core/records'
import { InboxContext } from '../../core/stores/InboxContext'
import { chatClient } from '../../platform/chatClient'
import { messagesOf } from './mergeMessages'
import { messagingCall } from './messagingCall'
import { compareTokens, timeOfToken, tokenOfTime } from './timeTokens'

const readingOf = (threadId: Id): ThreadReading | undefined => InboxContext.getState().lcrReadings[threadId]

const NEVER = '0'
const latest = (...tokens: string[]) => tokens.reduce((a, b) => (compareTokens(a, b) > 0 ? a : b))

const ownToken = (threadId: Id) =>
  messagesOf(threadId)?.messages.findLast(({ sender_type }) => sender_type === 'searcher')?.timetoken ?? NEVER

/**
 * The service takes the moment it learns of a reading for that of the reading itself, and what the lister wrote in
 * between for read. `telling` is the call that it learns by.
 */
function noteReading(threadId: Id, upTo: string, telling: Promise<unknown>): void {
  const keep = (reading: ThreadReading) =>
    InboxContext.getState().setLcrReadings((all) => ({ ...all, [threadId]: reading }))
  const before = readingOf(threadId)
  const told = Promise.all([before?.told, telling]).then(() => {})
  const reading = { upTo: latest(upTo, before?.upTo ?? NEVER), told, toldAt: Infinity }
  keep(reading)
  void told.then(async () => {
    const toldAt = await messagingCall(chatClient.now).then(timeOfToken, Date.now)
    if (readingOf(threadId) === reading) keep({ ...reading, toldAt })
  })
}

/** For a user who has the chat before him. */
export const noteRead = (threadId: Id, telling: Promise<unknown>): void =>
  noteReading(threadId, messagesOf(threadId)?.messages.at(-1)?.timetoken ?? NEVER, telling)

/** Who writes has read what came before; by the time his message is through he may have left. */
export const noteWritten = (threadId: Id, telling: Promise<unknown>): void =>
  noteReading(threadId, ownToken(threadId), telling)

/** Up to where the user has read a chat; undefined when he never has. */
export function readMark({ id, domivera_chat_channel }: ListingContactRequest): string | undefined {
  const { upTo = NEVER, toldAt = 0 } = readingOf(id) ?? {}
  const readAt = timeOf(domivera_chat_channel?.searcher_last_read_at)
  // What the service has learned since, another phone has told it. A chat may also be read before any of it is held.
  const told = readAt > toldAt || upTo === NEVER ? tokenOfTime(readAt) : NEVER
  // His own message counts also where the service never got to know of the reading.
  const mark = latest(upTo, told, ownToken(id))
  return mark === NEVER ? undefined : mark
}
