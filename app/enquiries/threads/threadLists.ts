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

export const withoutThreads = (threads: Threads, ids: Id[]): Threads => threads.filter(({ id }) => !ids.includes(id))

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
