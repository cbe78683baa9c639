import { useInboxContext } from '../../core/stores/InboxContext'
import type { ListingContactRequest } from '../../core/records'

/** The thread as the inbox holds it now, or as it was given when no list holds it. */
export const useThread = (given: ListingContactRequest): ListingContactRequest =>
  useInboxContext((inbox) => {
    const lists = [
      inbox.listingContactRequests,
      inbox.archivedListingContactRequests,
      inbox.listingContactRequestsForSearching,
    ]
    for (const list of lists) {
      const held = list.find(({ id }) => id === given.id)
      if (held) return held
    }
    return given
  })
