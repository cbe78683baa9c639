/*
 * Derives from a thread's record, and its last message if there is one, a line that sums it up,
 * the time of its last activity and whether its unread mark still holds.
 */
import { t } from '../../core/i18n'
import type { ChatMessage, InterfaceLocale, ListingContactRequest } from '../../core/records'
import { attachmentLabel } from '../messages/attachments'
import { responseText } from '../messages/getEnquiryAndResponseMessages'

/** The last words of a thread. */
export function threadPreview(
  { response }: ListingContactRequest,
  last: ChatMessage | undefined,
  locale?: InterfaceLocale,
): string {
  const { attachment, text } = last ?? {}
  // A file wins over words, but an empty object is no file.
  if (attachment && Object.keys(attachment).length) return attachmentLabel(attachment.content_type)
  // A message with neither gives an empty line, not the enquiry's.
  if (last) return text ?? ''
  return response
    ? responseText(response.response_type, locale)
    : `${t('chat.you', { locale })}: ${t('chat.interested', { locale })}`
}

export const lastActivity = ({ domivera_chat_channel, response, created_at }: ListingContactRequest) =>
  domivera_chat_channel?.last_message_created_at || response?.created_at || created_at

/** Nothing has come since the user marked it. */
export function isMarkedUnread({ domivera_chat_channel: channel }: ListingContactRequest): boolean {
  const { marked_as_unread_by_searcher_at: marked, last_message_created_at: last } = channel ?? {}
  // A message at 10:05 ends a mark made at 10:00.
  return Boolean(marked && last && Date.parse(last) <= Date.parse(marked))
}
