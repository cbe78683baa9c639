import { partition } from 'es-toolkit'

import { InboxContext } from '../../core/stores/InboxContext'
import { ListingContactRequestModel } from '../../core/models/ListingContactRequestModel'
import type { Id, ListingContactRequest } from '../../core/records'

type Threads = ListingContactRequest[]

const inThreadOrder = (threads: Threads): Threads =>
  [...threads].sort(ListingContactRequestModel.sortListingContactRequests)

/** In thread order, each thread once; an added one takes the place of the one held. */
export function withThreads(threads: Threads, added: Threads): Threads {
  const ids = new Set(added.map(({ id }) => id))
  return inThreadOrder([...threads.filter(({ id }) => !ids.has(id)), ...added])
}

const withoutThreads = (threads: Threads, ids: Id[]): Threads => threads.filter(({ id }) => !ids.includes(id))

/** Puts changed copies of some threads into every list that holds them. */
export function changeThreads(ids: Id[], change: (thread: ListingContactRequest) => ListingContactRequest): void {
  const changeIn = (threads: Threads) => {
    if (!threads.some(({ id }) => ids.includes(id))) return threads
    return inThreadOrder(threads.map((thread) => (ids.includes(thread.id) ? change(thread) : thread)))
  }
  InboxContext.setState((inbox) => ({
    listingContactRequests: changeIn(inbox.listingContactRequests),
    archivedListingContactRequests: changeIn(inbox.archivedListingContactRequests),
    listingContactRequestsForSearching: changeIn(inbox.listingContactRequestsForSearching),
  }))
}

/** The threads as they are now, from whichever list holds them. */
export function findThreads(ids: Id[]): Threads {
  const inbox = InboxContext.getState()
  const lists = [
    inbox.listingContactRequests,
    inbox.archivedListingContactRequests,
    inbox.listingContactRequestsForSearching,
  ]
  return ids.flatMap((id) => lists.flat().find((thread) => thread.id === id) ?? [])
}

/**
 * Puts some threads in the place of those with the ids: each once, in the list it belongs to, and where the search has
 * found it. Whichever is missing among them is gone.
 */
export function replaceThreads(ids: Id[], threads: Threads): void {
  const place = (held: Threads, added: Threads) =>
    added.length || held.some(({ id }) => ids.includes(id)) ? withThreads(withoutThreads(held, ids), added) : held
  const [archived, active] = partition(threads, ({ is_archived_by_searcher }) => Boolean(is_archived_by_searcher))
  InboxContext.setState(({ listingContactRequestsForSearching: found, ...inbox }) => ({
    listingContactRequests: place(inbox.listingContactRequests, active),
    archivedListingContactRequests: place(inbox.archivedListingContactRequests, archived),
    listingContactRequestsForSearching: place(
      found,
      threads.filter(({ id }) => found.some((thread) => thread.id === id)),
    ),
  }))
}
