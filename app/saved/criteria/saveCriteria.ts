import { pick, withTimeout } from 'es-toolkit'

import { refreshSavedSearches } from '../../common/criteria/refreshSavedSearches'
import { UserContext } from '../../core/stores/UserContext'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import { inSession } from '../../core/session/inSession'
import { inTurn } from '../../core/web/inTurn'
import type { EditedSearch } from './editedSearch'

/** What a saved search holds besides its criteria. Other screens and phones change it while these are edited. */
const BESIDES_CRITERIA = [
  'created_at',
  'new_listing_count',
  'last_seen_listings_logical_posted_at',
  'mobile_notification_frequency_identifier',
  'email_notification_frequency_identifier',
] as const

/** The user waits for it. */
const LONGEST_LOOK = 5000

/**
 * The service takes a search as a whole: all but the criteria goes back as it is now. Resolves with what was saved, or
 * null when the search has been deleted elsewhere.
 */
export async function saveCriteria(edited: EditedSearch): Promise<EditedSearch | null> {
  await inSession(() => withTimeout(refreshSavedSearches, LONGEST_LOOK).catch(() => {}))
  // In turn, so that a list that is being read meanwhile doesn't bring the old criteria back.
  return inTurn('savedSearches', `${edited.id}`, async () => {
    const { savedListingSearches } = UserContext.getState()
    const present = savedListingSearches?.find(({ id }) => id === edited.id)
    if (savedListingSearches && !present) return null
    const search = { ...edited, ...(present && pick(present, [...BESIDES_CRITERIA])) }
    await ListingSearchModel.update_promise(search.id, search)
    UserContext.getState().setSavedListingSearches(
      (searches) => searches?.map((each) => (each.id === search.id ? search : each)) ?? null,
    )
    return search
  })
}
