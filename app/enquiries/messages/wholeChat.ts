import type { ChatMessage, InterfaceLocale, ListingContactRequest, ThreadMessages } from '../../core/records'
import { getEnquiryAndResponseMessages } from './getEnquiryAndResponseMessages'
import { inOrderOfTime } from './mergeMessages'

/** The messages as they are shown: a chat that is held from its start begins with the enquiry and its answer. */
export function wholeChat(
  thread: ListingContactRequest,
  held: ThreadMessages | undefined,
  locale?: InterfaceLocale,
): ChatMessage[] {
  if (!held || held.hasOlder) return held?.messages ?? []
  return inOrderOfTime([...getEnquiryAndResponseMessages(thread, locale), ...held.messages])
}
