import type { ListingContactRequest } from '../../core/records'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { reportError } from '../../platform/crashReporter'
import { fetchNewestMessages } from '../messages/fetchMessages'
import { followThreads } from '../messages/liveMessages'
import { countUnread } from './countUnread'
import { hasChat } from './threadHas'

/**
 * Follows the chats of some threads and reads what is new in them. The threads themselves don't wait for it: while the
 * messaging service is away they show what is held, and this goes on for as long as it is wanted.
 */
export function catchUpWithChats(threads: ListingContactRequest[], isWanted: () => boolean): void {
  const catchUp = async () => {
    // A lister who hasn't answered yet may write at any time.
    if (isWanted()) await followThreads(threads)
    const chats = threads.filter(hasChat)
    if (isWanted()) await fetchNewestMessages(chats)
    if (isWanted()) await countUnread(chats, isWanted)
  }
  loadAgainWhenConnected(catchUp, isWanted)().catch(reportError)
}
