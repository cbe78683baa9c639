import { UserContext } from '../../core/stores/UserContext'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import type { EditedSearch } from './editedSearch'

export async function saveCriteria(search: EditedSearch): Promise<void> {
  await ListingSearchModel.update_promise(search.id, search)
  UserContext.getState().setSavedListingSearches(
    (searches) => searches?.map((each) => (each.id === search.id ? search : each)) ?? null,
  )
}
