import type { Id, ListingContactRequest, Pagination } from '../../core/records'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { reportError } from '../../platform/crashReporter'
import { messagesOf } from '../messages/mergeMessages'
import { getActionCount } from './actionCount'
import { catchUpWithChats } from './catchUpWithChats'
import { asSeen, hasLeft, isChanging } from './changingThreads'
import { fetchInboxChatsData, type ThreadCriteria } from './fetchInboxChatsData'
import { loadThreadListings } from './threadListings'
import { findThreads, withThreads } from './threadLists'
import { withChannel } from './withChannel'

type Threads = ListingContactRequest[]

export interface FilledList {
  isSignedIn: boolean
  criteria: ThreadCriteria
  threads: Threads
  setThreads: (change: (threads: Threads) => Threads) => void
}

export interface ThreadLoad {
  /** A page is wanted or on its way. */
  shouldFetch: boolean
  hasFailed: boolean
  /** Of the last page read; null until the first one is, also when the list is read anew. */
  pagination: Partial<Pagination> | null
}

/** The list as it is read from its top. */
interface Reading {
  nextPage: number
  /** The last page that is read without being asked for. */
  lastWanted: number
  found: Set<Id>
  /** Held from before; those that aren't found again are gone. */
  former: Set<Id>
  total?: number
  restarts: number
}

const atStart: ThreadLoad = { shouldFetch: true, hasFailed: false, pagination: null }
const MOST_RESTARTS = 3

/**
 * Fills one list of threads with all that its rows show: the first pages by itself, further ones when asked. Rows stay
 * while they are read anew, and a page without an answer is asked for again until there is one.
 */
export function createThreadLoader(pagesAtOnce = 1) {
  let state = atStart
  let startedFor: string | null = null
  let about: string | null = null
  let list: FilledList
  let reading: Reading | undefined
  const listeners = new Set<() => void>()

  function change(changes: Partial<ThreadLoad>): void {
    state = { ...state, ...changes }
    for (const listener of [...listeners]) listener()
  }

  async function readPages(present: Reading): Promise<void> {
    const isCurrent = () => present === reading
    while (isCurrent()) {
      const actions = getActionCount()
      const { threads, pagination } = await fetchInboxChatsData(list.criteria, present.nextPage)
      if (isCurrent()) await loadThreadListings(threads)
      if (!isCurrent()) return
      // The page may still hold what the user has archived, deleted or read since.
      if (actions !== getActionCount()) continue

      takePage(present, threads, pagination)
      const isThrough = present.nextPage > Math.min(present.lastWanted, pagination.last_page_number ?? 0)
      const isGone = ({ id }: ListingContactRequest) =>
        isThrough && present.former.has(id) && !present.found.has(id) && !isChanging(id)
      const { chatType } = list.criteria
      const seen = threads.flatMap((thread) => asSeen(thread) ?? [])
      const shown = seen.filter((thread) => !hasLeft(thread, chatType))
      list.setThreads((held) =>
        withThreads(
          held.filter((thread) => !isGone(thread)),
          shown.map(asHeld(held)),
        ),
      )
      change({ shouldFetch: !isThrough, hasFailed: false, pagination })
      const madeFor = startedFor
      catchUpWithChats(seen, () => madeFor === startedFor)
      if (isThrough) return
    }
  }

  const readUntilAnswered = loadAgainWhenConnected(async (present: Reading) => {
    try {
      await readPages(present)
    } catch (error) {
      if (present !== reading) return
      change({ shouldFetch: false, hasFailed: true })
      throw error
    }
  })

  /** Whatever was on its way before no longer counts. */
  function read(next: Reading): void {
    reading = next
    readUntilAnswered(next).catch(reportError)
  }

  return {
    getState: () => state,
    subscribe(listener: () => void): () => void {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    /** Reads the list anew, unless it was started for the same before. */
    start(startFor: string, given: FilledList): void {
      list = given
      if (startedFor === startFor) return
      startedFor = startFor
      const { isSignedIn, criteria, threads, setThreads } = given
      const lastAbout = about
      about = JSON.stringify([isSignedIn, criteria])
      const isOther = lastAbout !== null && lastAbout !== about
      if (isOther) setThreads((held) => (held.length ? [] : held))
      const lastWanted = isOther || !reading ? 0 : reading.lastWanted
      reading = undefined
      change(atStart)
      if (!isSignedIn) return
      read({
        nextPage: 1,
        lastWanted: Math.max(pagesAtOnce, lastWanted),
        found: new Set(),
        former: new Set(isOther ? [] : threads.map(({ id }) => id)),
        restarts: 0,
      })
    },
    /** Drops what is still on its way; the next start asks for it anew. */
    stop(): void {
      reading = undefined
      startedFor = null
    },
    fetchMore(): void {
      if (!reading || state.shouldFetch || state.hasFailed) return
      if (reading.nextPage > (state.pagination?.last_page_number ?? 0)) return
      change({ shouldFetch: true })
      read({ ...reading, lastWanted: reading.nextPage, restarts: 0 })
    },
    /** Asks at once for the page that failed. */
    retry(): void {
      if (!reading || !state.hasFailed) return
      change({ shouldFetch: true, hasFailed: false })
      read({ ...reading })
    },
  }
}

/**
 * Pages go by number while threads move, come and go. Where one doesn't join on to those before, a thread may have
 * slipped between them, and the list is read from its top again.
 */
function takePage(reading: Reading, threads: Threads, { total_record_count }: Partial<Pagination>): void {
  const { nextPage, found, total } = reading
  const hasMoved = nextPage > 1 && (total_record_count !== total || threads.some(({ id }) => found.has(id)))
  for (const { id } of threads) found.add(id)
  reading.total = total_record_count
  reading.nextPage += 1
  if (!hasMoved) return
  if (reading.restarts === MOST_RESTARTS) {
    // It can't be told any more what is gone.
    reading.former = new Set()
    return
  }
  reading.restarts += 1
  reading.nextPage = 1
  reading.former = new Set([...reading.former, ...found])
  reading.found = new Set()
}

/** What the page doesn't tell: the unread messages, and what has come live since. */
const asHeld = (held: Threads) => (thread: ListingContactRequest) => {
  // Another list may show it already.
  const known = held.find(({ id }) => id === thread.id) ?? findThreads([thread.id])[0]
  const unreadMessagesCount = known?.unreadMessagesCount ?? 0
  const channel = thread.domivera_chat_channel
  const latest = messagesOf(thread.id)?.messages.at(-1)?.createdAt ?? 0
  if (!channel?.last_message_created_at || latest <= Date.parse(channel.last_message_created_at)) {
    return { ...thread, unreadMessagesCount }
  }
  return { ...withChannel(thread, { last_message_created_at: new Date(latest).toISOString() }), unreadMessagesCount }
}
