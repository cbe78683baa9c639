import { showToast } from '../../common/blocks/sheets/toast'
import { saveFailureText } from '../../common/criteria/saveFailureText'
import { UserContext } from '../../core/contexts/UserContext'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import type { EditedSearch } from './editedSearch'

/** Whether the service has taken the search; if not, the user has been told why. */
export async function saveCriteria(search: EditedSearch): Promise<boolean> {
  try {
    await ListingSearchModel.update_promise(search.id, search)
  } catch (error) {
    showToast(saveFailureText(error))
    return false
  }
  UserContext.getState().setSavedListingSearches(
    (searches) => searches?.map((each) => (each.id === search.id ? search : each)) ?? null,
  )
  return true
}
