import { UserContext } from '../../core/stores/UserContext'
import type { Id } from '../../core/records'

/** After the service has deleted it. A list loaded since then may lack it already. */
export function dropSavedSearch(id: Id): void {
  const { savedListingSearches: searches } = UserContext.getState()
  const left = searches?.filter((search) => search.id !== id)
  if (left && left.length !== searches?.length)
    UserContext.setState({ savedListingSearches: left, savedSearchTotal: left.length })
}
