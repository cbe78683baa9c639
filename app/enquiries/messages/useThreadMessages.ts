import { useInboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ListingContactRequest, ThreadMessages } from '../../core/records'
import { wholeChat } from './wholeChat'

/** Undefined until something of the chat is held. */
export function useThreadMessages(thread: ListingContactRequest): ThreadMessages | undefined {
  const { locale } = useLocalizationContext()
  const held = useInboxContext((inbox) => inbox.lcrMessages[thread.id])
  return held && { ...held, messages: wholeChat(thread, held, locale) }
}
