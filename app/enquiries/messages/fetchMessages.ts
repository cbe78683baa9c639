/*
 * Reads chat history page by page and hands it to mergeMessages, which holds the result in the
 * inbox store. Pages run from the oldest event to the newest, so the first event of one page is
 * the bound for reading the page before it. A page shorter than was asked for means that the
 * beginning of the channel is reached.
 */
import { compact } from 'es-toolkit'

import type { ChatMessage, ListingContactRequest } from '../../core/records'
import { chatClient, MOST_MESSAGES, type ChatEvent } from '../../platform/chatClient'
import { hasChannel } from '../threads/threadHas'
import { followThreads } from './liveMessages'
import { mergeMessages, messagesOf, type Arrival } from './mergeMessages'
import { messageToDisplayFormat } from './messageToDisplayFormat'
import { messagingCall } from './messagingCall'
import { compareTokens } from './timeTokens'

/**
 * Callers filter with hasChannel first; without a channel this throws.
 */
const channelOf = (thread: ListingContactRequest) => thread.domivera_chat_channel!.pubnub_channel_id
/**
 * Events that hold no message drop out here, so page lengths are measured on the raw events before
 * this step.
 */
const toMessages = (events: ChatEvent[]): ChatMessage[] => compact(events.map(messageToDisplayFormat))

/** Reads the last messages of some threads, which are followed from then on. */
export async function fetchNewestMessages(threads: ListingContactRequest[]): Promise<void> {
  const withChannel = threads.filter(hasChannel)
  if (!withChannel.length) return
  // In this order nothing falls between what history holds and what comes live.
  await followThreads(withChannel)
  const count = withChannel.length > 1 ? MOST_MESSAGES.ofEachOfSeveral : MOST_MESSAGES.ofOneChannel
  const pages = await messagingCall(() => chatClient.history(withChannel.map(channelOf), count))
  for (const thread of withChannel) {
    const page = pages[channelOf(thread)] ?? []
    // A full page may start later than what is held ends, so the gap is filled first. A short page
    // already holds the whole channel.
    const events = page.length < count ? page : [...(await readUpToHeld(thread, page[0]!.timetoken)), ...page]
    takeHistory(thread, events, { isFromStart: page.length < count, unbrokenUntil: events.at(-1)?.timetoken })
  }
}

/** Reads the messages before the first one held. */
export async function fetchOlderMessages(thread: ListingContactRequest): Promise<void> {
  const held = messagesOf(thread.id)
  // A chat not read yet has no held entry and passes on to the newest page below.
  if (!hasChannel(thread) || held?.hasOlder === false) return
  const first = held?.messages[0]?.timetoken
  if (!first) return fetchNewestMessages([thread])
  const page = await readBefore(thread, first)
  takeHistory(thread, page, { isFromStart: page.length < MOST_MESSAGES.ofOneChannel })
}

async function readBefore(thread: ListingContactRequest, before: string): Promise<ChatEvent[]> {
  const channel = channelOf(thread)
  const pages = await messagingCall(() => chatClient.history([channel], MOST_MESSAGES.ofOneChannel, before))
  return pages[channel] ?? []
}

/** After a long absence the last page may not reach back to what is held: this reads what lies between. */
async function readUpToHeld(thread: ListingContactRequest, before: string): Promise<ChatEvent[]> {
  const held = messagesOf(thread.id)
  const between: ChatEvent[] = []
  // With messages held up to 50 and a page that starts at 80, this reads before 80, then before 60
  // if that page starts at 60, and stops once a page starts at 50 or earlier. Events read twice do
  // no harm, as merging goes by id.
  while (held && compareTokens(before, held.unbrokenUntil) > 0) {
    const page = await readBefore(thread, before)
    between.unshift(...page)
    if (page.length < MOST_MESSAGES.ofOneChannel) break
    before = page[0]!.timetoken
  }
  return between
}

function takeHistory(thread: ListingContactRequest, events: ChatEvent[], arrival: Arrival): void {
  mergeMessages(thread.id, toMessages(events), arrival)
}
