import { useInboxContext } from '../../core/contexts/InboxContext'
import type { Id, ThreadMessages } from '../../core/records'

/** Undefined until something of the chat is held. */
export const useThreadMessages = (threadId: Id): ThreadMessages | undefined =>
  useInboxContext((inbox) => inbox.lcrMessages[threadId])
