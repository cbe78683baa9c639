import type { ListingContactRequest, Pagination } from '../../core/records'
import { reportError } from '../../platform/crashReporter'
import { fetchNewestMessages } from '../messages/fetchMessages'
import { followThreads } from '../messages/liveMessages'
import { messagesOf } from '../messages/mergeMessages'
import { getActionCount } from './actionCount'
import { fetchInboxChatsData, type ThreadCriteria } from './fetchInboxChatsData'
import { withUnreadCounts } from './fetchUnreadCounts'
import { hasChat } from './threadHas'
import { loadThreadListings } from './threadListings'
import { withThreads } from './threadLists'

export type SetThreads = (change: (threads: ListingContactRequest[]) => ListingContactRequest[]) => void

export interface ThreadLoad {
  /** A page is wanted or on its way. */
  shouldFetch: boolean
  hasFailed: boolean
  /** Of the last page read. */
  pagination: Partial<Pagination> | null
}

const atStart: ThreadLoad = { shouldFetch: true, hasFailed: false, pagination: null }

/** Fills one list of threads page by page, with all that its rows show. */
export function createThreadLoader() {
  let state = atStart
  let startedFor: string | null = null
  let criteria: ThreadCriteria = { chatType: 'not_archived' }
  let setThreads: SetThreads = () => {}
  let nextPage = 1
  let run = 0
  const listeners = new Set<() => void>()

  function change(changes: Partial<ThreadLoad>): void {
    state = { ...state, ...changes }
    for (const listener of [...listeners]) listener()
  }

  async function load(): Promise<void> {
    const present = ++run
    const isCurrent = () => present === run
    change({ shouldFetch: true, hasFailed: false })
    try {
      const actions = getActionCount()
      const { threads, pagination } = await fetchInboxChatsData(criteria, nextPage)
      if (isCurrent()) await loadThreadListings(threads)
      // A lister who hasn't answered yet may write at any time.
      if (isCurrent()) await followThreads(threads)
      if (isCurrent()) await fetchNewestMessages(threads.filter(hasChat))
      const counted = isCurrent() ? await withUnreadCounts(threads) : []
      if (!isCurrent()) return
      // The page may still hold what the user has archived, deleted or read since.
      if (actions !== getActionCount()) return void load()
      nextPage += 1
      setThreads((held) => withThreads(held, counted.map(withLatestMessage)))
      change({ shouldFetch: false, pagination })
    } catch (error) {
      if (!isCurrent()) return
      change({ shouldFetch: false, hasFailed: true })
      reportError(error)
    }
  }

  return {
    getState: () => state,
    subscribe(listener: () => void): () => void {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    /** Empties the list and starts over, unless it was started for the same before. */
    start(startFor: string, isSignedIn: boolean, wanted: ThreadCriteria, setList: SetThreads): void {
      criteria = wanted
      setThreads = setList
      if (startedFor === startFor) return
      startedFor = startFor
      nextPage = 1
      run += 1
      setThreads((held) => (held.length ? [] : held))
      change(atStart)
      if (isSignedIn) void load()
    },
    /** Drops a page still on its way; the next start asks for it anew. */
    stop(): void {
      if (!state.shouldFetch) return
      run += 1
      startedFor = null
    },
    fetchMore(): void {
      const isAtEnd = nextPage > (state.pagination?.last_page_number ?? 0)
      if (!state.shouldFetch && !state.hasFailed && !isAtEnd) void load()
    },
    /** Asks again for the page that failed. */
    retry(): void {
      if (state.hasFailed) void load()
    },
  }
}

/** A message may have come live after the page of threads was read. */
function withLatestMessage(thread: ListingContactRequest): ListingContactRequest {
  const channel = thread.domivera_chat_channel
  const latest = messagesOf(thread.id)?.messages.at(-1)?.createdAt ?? 0
  if (!channel?.last_message_created_at || latest <= Date.parse(channel.last_message_created_at)) return thread
  return {
    ...thread,
    domivera_chat_channel: { ...channel, last_message_created_at: new Date(latest).toISOString() },
  }
}
