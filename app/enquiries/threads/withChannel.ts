import type { DomiveraChatChannel, ListingContactRequest } from '../../core/records'

/** A thread with a changed chat channel, if it has one. */
export const withChannel = (
  thread: ListingContactRequest,
  changes: Partial<DomiveraChatChannel>,
): ListingContactRequest => ({
  ...thread,
  domivera_chat_channel: thread.domivera_chat_channel && { ...thread.domivera_chat_channel, ...changes },
})
