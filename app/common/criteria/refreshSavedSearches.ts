import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import { type Id, type ListingSearch, timeOf } from '../../core/records'
import { UserContext } from '../../core/stores/UserContext'
import { hasCallsToMake, readBetweenCalls } from '../../core/web/inTurn'

/** Names the calls that tell the service up to when a search's listings have been seen. */
export const lastSeenCalls = (id: Id) => `last seen ${id}`

/** Reads the user's saved searches anew; a failure leaves them as they were. */
export async function refreshSavedSearches(): Promise<void> {
  const searches = await readBetweenCalls('savedSearches', ListingSearchModel.fetch_all_promise)
  UserContext.setState({ savedListingSearches: searches.map(asRead), savedSearchTotal: searches.length })
}

/** While the service is still being told what the user has read, it counts that among the new listings. */
function asRead(search: ListingSearch): ListingSearch {
  const held = UserContext.getState().savedListingSearches?.find(({ id }) => id === search.id)
  if (!held || !hasCallsToMake('savedSearches', lastSeenCalls(search.id))) return search
  const { new_listing_count, last_seen_listings_logical_posted_at } = held
  const isAhead = timeOf(last_seen_listings_logical_posted_at) > timeOf(search.last_seen_listings_logical_posted_at)
  return isAhead ? { ...search, new_listing_count, last_seen_listings_logical_posted_at } : search
}
