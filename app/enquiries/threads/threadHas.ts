import type { ListingContactRequest } from '../../core/records'

/** Messages can be sent and heard. */
export const hasChannel = ({ domivera_chat_channel }: ListingContactRequest): boolean =>
  Boolean(domivera_chat_channel?.pubnub_channel_id)

/** The lister has answered, so that there is a history and something to count. */
export const hasChat = (thread: ListingContactRequest): boolean => Boolean(thread.response) && hasChannel(thread)

/** The web service keeps a record of the chat: it can be marked as read and takes attachments. */
export const hasChatRecord = ({ domivera_chat_channel }: ListingContactRequest): boolean =>
  domivera_chat_channel?.id != null
