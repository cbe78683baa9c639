import { AppConfig } from '../../core/config/AppConfig'
import { InboxContext } from '../../core/stores/InboxContext'
import type { ChatMessage, Id, ListingContactRequest } from '../../core/records'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { chatClient, type ChatEvent } from '../../platform/chatClient'
import { noteChange } from '../threads/actionCount'
import { hasChannel } from '../threads/threadHas'
import { archived, startChange } from '../threads/changingThreads'
import { changeThreads } from '../threads/threadLists'
import { withChannel } from '../threads/withChannel'
import { isBeingRead } from './chatInView'
import { mergeMessages } from './mergeMessages'
import { messageToDisplayFormat } from './messageToDisplayFormat'
import { messagingCall } from './messagingCall'

/** Whose messages a channel brings, whichever list or push its thread was found through. */
const threadIds = new Map<string, Id>()

/** Resolves once messages of these threads arrive live. */
export async function followThreads(threads: ListingContactRequest[]): Promise<void> {
  const channels = threads.filter(hasChannel).map((thread) => {
    const { pubnub_channel_id } = thread.domivera_chat_channel!
    threadIds.set(pubnub_channel_id, thread.id)
    return pubnub_channel_id
  })
  await messagingCall(() => chatClient.follow(channels))
  const { fcmToken } = AppConfig.vars
  // Without push the chats still work.
  if (fcmToken) chatClient.registerForPush(fcmToken, channels).catch(() => {})
}

const findInInbox = (threadId: Id) => InboxContext.getState().listingContactRequests.find(({ id }) => id === threadId)

/** The service takes a thread out of the archive when the lister writes; the phone doesn't wait to be told. */
function bringToInbox(threadId: Id): void {
  if (findInInbox(threadId)) return
  noteChange()
  startChange([threadId], archived(false)).end()
}

/** Takes in a message that was just sent by either side; answers with it unless it was held already. */
export function receiveMessage(threadId: Id, event: Pick<ChatEvent, 'message' | 'timetoken'>): ChatMessage | undefined {
  const message = messageToDisplayFormat(event)
  if (!message) return undefined
  const isListers = message.sender_type !== 'searcher'
  if (isListers) bringToInbox(threadId)
  if (!mergeMessages(threadId, [message]).length) return undefined
  const isUnread = isListers && !isBeingRead(threadId)
  changeThreads([threadId], (thread) => ({
    ...withChannel(thread, { last_message_created_at: new Date(message.createdAt).toISOString() }),
    unreadMessagesCount: (thread.unreadMessagesCount ?? 0) + Number(isUnread),
  }))
  return message
}

/**
 * Keeps messages, unread counts and the order of the inbox up to date until the returned function is called.
 * `onListerMessage` hears of what a lister writes in a thread of the inbox.
 */
export function startLiveMessages(
  onListerMessage: (thread: ListingContactRequest, message: ChatMessage) => void,
): () => void {
  const stopMessages = chatClient.onMessage((event) => {
    const threadId = threadIds.get(event.channel)
    if (threadId === undefined || !UserSessionAuthenticationData.has_auth_info()) return
    const message = receiveMessage(threadId, event)
    if (!message || message.sender_type === 'searcher') return
    const thread = findInInbox(threadId)
    if (thread) onListerMessage(thread, message)
    // Either no list has come to the thread yet, or his answer to the enquiry came before it, unheard.
    if (!thread?.response) InboxContext.getState().refreshInbox()
  })
  const stopReturns = chatClient.onReturn(() => InboxContext.getState().refreshInbox())
  return () => {
    stopMessages()
    stopReturns()
  }
}
