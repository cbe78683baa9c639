import type { ChatAttachment, ChatMessage, Id } from '../../core/records'
import { attachmentUrl } from './attachments'
import { timeOfToken } from './timeTokens'

/** What travels over the messaging service. */
export interface PublishedMessage {
  text?: string
  attachment?: ChatAttachment
  sender_type: string
  user_id?: Id | string
}

/** Undefined for an event that holds no message. */
export function messageToDisplayFormat(event: { message?: unknown; timetoken: string }): ChatMessage | undefined {
  const { message, timetoken } = event
  if (typeof message !== 'object' || message === null || Array.isArray(message)) return undefined
  // Nothing else that the other side wrote gets through, such as a picture's address or the push payloads.
  const { text, attachment, sender_type, user_id } = message as PublishedMessage
  const type = String(attachment?.content_type ?? '')
  return {
    _id: `${sender_type}_${timetoken}`,
    user: { _id: sender_type === 'lister' ? 'lister' : (user_id ?? sender_type) },
    sender_type,
    user_id,
    ...(typeof text === 'string' && { text }),
    ...(attachment && { attachment }),
    ...(type.startsWith('image') && { image: attachmentUrl(attachment?.id) }),
    ...(type.startsWith('audio') && { audio: attachmentUrl(attachment?.id) }),
    timetoken,
    createdAt: timeOfToken(timetoken),
  }
}
