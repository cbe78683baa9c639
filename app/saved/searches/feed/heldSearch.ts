import type { Id, ListingSearch } from '../../../core/records'
import { UserContext } from '../../../core/stores/UserContext'

/** The saved search as it is known now; the record that a feed was opened with may be older. */
export const heldSearch = (id: Id): ListingSearch | undefined =>
  UserContext.getState().savedListingSearches?.find((search) => search.id === id)
