/*
 * Changes which threads are selected in the inbox store.
 */
import { InboxContext } from '../../core/stores/InboxContext'
import type { ListingContactRequest } from '../../core/records'

const { setSelectedListingContactRequests } = InboxContext.getState()

export const clearSelection = (): void => setSelectedListingContactRequests([])

export function toggleSelected(thread: ListingContactRequest): void {
  setSelectedListingContactRequests((selected) => {
    const others = selected.filter(({ id }) => id !== thread.id)
    // A shorter list means the thread was selected, so it is taken out; otherwise it goes last.
    return others.length < selected.length ? others : [...selected, thread]
  })
}
