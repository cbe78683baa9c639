/*
 * Turns a channel event, or an opening message written on the phone, into the form in which chats
 * hold messages.
 */
import { attachmentUrl } from '../../common/media/attachmentUrl'
import type { ChatMessage } from '../../core/records'
import { readPublishedMessage } from './readPublishedMessage'
import { timeOfToken } from './timeTokens'

/** Undefined for an event that holds no message. */
export function messageToDisplayFormat(event: { message?: unknown; timetoken: string }): ChatMessage | undefined {
  const { timetoken } = event
  const message = readPublishedMessage(event.message)
  if (!message) return undefined
  const { attachment, sender_type, user_id } = message
  const type = attachment?.content_type
  // The id is made of side and token, so the same event read from history and heard live gets one
  // id and is held once.
  return {
    ...message,
    _id: `${sender_type}_${timetoken}`,
    user: { _id: sender_type === 'lister' ? 'lister' : (user_id ?? sender_type) },
    ...(type?.startsWith('image') && { image: attachmentUrl(attachment?.id) }),
    ...(type?.startsWith('audio') && { audio: attachmentUrl(attachment?.id) }),
    timetoken,
    createdAt: timeOfToken(timetoken),
  }
}
