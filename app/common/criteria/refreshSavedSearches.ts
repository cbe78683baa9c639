import { UserContext } from '../../core/stores/UserContext'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import { readBetweenCalls } from '../../core/web/inTurn'

/** Reads the user's saved searches anew; a failure leaves them as they were. */
export async function refreshSavedSearches(): Promise<void> {
  const savedListingSearches = await readBetweenCalls('savedSearches', ListingSearchModel.fetch_all_promise)
  UserContext.setState({ savedListingSearches, savedSearchTotal: savedListingSearches.length })
}
