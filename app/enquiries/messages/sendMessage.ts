import { withTimeout } from 'es-toolkit'

import { AppConfig } from '../../core/config/AppConfig'
import type { ChatAttachment, Id, ListingContactRequest } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { inSession } from '../../core/session/inSession'
import { SessionOver } from '../../core/session/SessionOver'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { serviceAddress } from '../../core/web/serviceAddress'
import { chatClient, MOST_MESSAGES } from '../../platform/chatClient'
import { countAction } from '../threads/actionCount'
import { attachmentLabel } from './attachments'
import { receiveMessage } from './liveMessages'
import { messagesOf } from './mergeMessages'
import { messageToDisplayFormat } from './messageToDisplayFormat'
import { messagingCall } from './messagingCall'
import { noteWritten } from './readMark'
import type { PublishedMessage } from './readPublishedMessage'
import { type Attempt, type Content, dropUnanswered, findUnanswered, isFrom, keepUnanswered } from './unanswered'

const PUSH_TITLE = 'Domivera栩寓'
/** The push text travels four times beside the message; a longer one could make it too large to be sent. */
const LONGEST_PUSH_TEXT = 300
const SHORTENED_PUSH_TEXT = 80
/** The user has waited for the failed sending already. */
const LONGEST_LOOK_MS = 5000

export const sendText = (thread: ListingContactRequest, text: string): Promise<void> => publish(thread, { text })

/** Of a file that the service holds already. */
export const sendAttachment = (thread: ListingContactRequest, attachment: ChatAttachment): Promise<void> =>
  publish(thread, { attachment })

export const hasAttachmentArrived = (threadId: Id, { id }: ChatAttachment): boolean =>
  Boolean(messagesOf(threadId)?.messages.some(({ attachment }) => attachment?.id === id))

/** What stays in the input after a send: whatever was typed since. A word that goes on is another one. */
export function withoutSent(input: string, sent: string): string {
  if (!input.startsWith(sent)) return input
  const rest = input.slice(sent.length)
  return /\w$/.test(sent) && /^\w/.test(rest) ? input : rest
}

async function publish(thread: ListingContactRequest, content: Content): Promise<void> {
  const channel = thread.domivera_chat_channel
  const author = AppConfig.userProfile
  if (!channel?.pubnub_channel_id || !author) {
    throw new CustomError('sendMessage error', ErrorCodes.CANNOT_BE_AUTHENTICATED)
  }
  const message = toPublishedMessage(thread.id, content, author)
  const earlier = findUnanswered(thread.id, content)
  const attempt = earlier ?? { threadId: thread.id, content, since: await latestTime(thread.id) }
  // Only the reply may have been lost: sent again, the message would be there twice.
  if (!earlier || !(await hasArrived(attempt, channel.pubnub_channel_id))) {
    // Before it goes: the phone may end the app before there is an answer.
    keepUnanswered(attempt)
    try {
      const timetoken = await messagingCall(() => chatClient.publish(channel.pubnub_channel_id, message))
      // It also comes back live, under the same id.
      receiveMessage(thread.id, { message, timetoken })
    } catch (error) {
      if (error instanceof SessionOver) throw error
      // What this finds later still reaches the chat.
      const look = () => hasArrived(attempt, channel.pubnub_channel_id)
      if (!(await inSession(() => withTimeout(look, LONGEST_LOOK_MS).catch(() => false)))) throw error
    }
  }
  dropUnanswered(attempt)
  if (channel.id != null) noteWritten(thread.id, update_domivera_chat_channel_time(channel.id))
}

/** Of the last message before one that is sent now. */
async function latestTime(threadId: Id): Promise<string> {
  const held = messagesOf(threadId)
  return held ? (held.messages.at(-1)?.timetoken ?? '0') : messagingCall(chatClient.now)
}

/** Rejects while nobody can tell. */
async function hasArrived(attempt: Attempt, channel: string): Promise<boolean> {
  if (messagesOf(attempt.threadId)?.messages.some((message) => isFrom(attempt, message))) return true
  const pages = await messagingCall(() => chatClient.history([channel], MOST_MESSAGES.ofOneChannel))
  const event = pages[channel]?.find((each) => {
    const message = messageToDisplayFormat(each)
    return message && isFrom(attempt, message)
  })
  if (event) receiveMessage(attempt.threadId, event)
  return Boolean(event)
}

export function toPublishedMessage(
  threadId: Id,
  content: Content,
  author: { id: Id; full_name?: string | null },
): PublishedMessage & { pn_fcm: object } {
  return { ...content, sender_type: 'searcher', user_id: author.id, pn_fcm: pushPayload(threadId, content, author) }
}

function pushPayload(threadId: Id, content: Content, { full_name }: { full_name?: string | null }) {
  const body = [full_name, pushText(content)].filter(Boolean).join(': ')
  const lcr_id = String(threadId)
  return {
    notification: { title: PUSH_TITLE, body },
    data: { title: PUSH_TITLE, message: body, alert: body, lcr_id, category: 'lcr_chat' },
    android: { priority: 'high', collapse_key: 'lcr_chat', ttl: '30s' },
    apns: {
      headers: { 'apns-priority': '5' },
      payload: { aps: { alert: { title: PUSH_TITLE, body }, sound: 'default' }, lcr_id },
    },
  }
}

function pushText(content: Content): string {
  if ('attachment' in content) {
    return attachmentLabel(content.attachment.content_type) + (content.attachment.file_name ?? '')
  }
  const letters = Array.from(content.text)
  return letters.length > LONGEST_PUSH_TEXT ? `${letters.slice(0, SHORTENED_PUSH_TEXT).join('')}…` : content.text
}

const touch = (attributes_to_touch: string[]) => async (chatRecordId: Id) => {
  const request = AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['domivera_chat_channels', chatRecordId, 'touch']),
    method: 'PATCH',
    data: { attributes_to_touch },
  })
  await countAction(request).catch(() => undefined)
}

export const update_domivera_chat_channel_time = touch(['searcher_last_read_at', 'last_message_created_at'])
export const update_domivera_chat_channel_read_time = touch(['searcher_last_read_at'])
