import { SearchCriteriaHelpers } from '../../common/criteria/SearchCriteriaHelpers'
import { useUserContext } from '../../core/stores/UserContext'
import type { ListingSearch, ListingSearchItem } from '../../core/records'

/** Those with most new listings first. What isn't looked up yet is missing, and what is gone is left out. */
function sortedItems(
  searches: readonly ListingSearch[] | null,
  items: readonly ListingSearchItem[],
): ListingSearchItem[] {
  const itemsById = new Map(items.map((item) => [String(item.id), item]))
  const searchesById = new Map(searches?.map((search) => [String(search.id), search]))
  return SearchCriteriaHelpers.sorted_listing_searches(searches ?? []).flatMap((id) => {
    const item = itemsById.get(id)
    // Counts and frequencies change before the places are looked up again.
    return item ? [{ ...item, listing_search: searchesById.get(id)! }] : []
  })
}

export function useSortedItems(): ListingSearchItem[] {
  const searches = useUserContext((user) => user.savedListingSearches)
  const items = useUserContext((user) => user.listingSearchItems)
  return sortedItems(searches, items)
}
