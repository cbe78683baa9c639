/*
 * Loads the records behind an enquiry and opens its chat in the inbox. The lookup doesn't navigate
 * itself but returns the step that does, so a result that comes after a change of session can be
 * dropped before a page opens.
 */
import { tellFailure } from '../../common/feedback/tellFailure'
import { BuildingModel } from '../../core/models/BuildingModel'
import { findSurroundings } from '../../core/models/findSurroundings'
import { ListingContactRequestModel } from '../../core/models/ListingContactRequestModel'
import { ListingModel } from '../../core/models/ListingModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { UserContext } from '../../core/stores/UserContext'
import type { Id } from '../../core/records'
import { inSession } from '../../core/session/inSession'
import { AppInitializers } from '../../core/start/AppInitializers'
import { openLatest } from '../links/openLatest'

async function findChat(id: Id | string) {
  await AppInitializers.run_initializers_promise()
  const lcr = await ListingContactRequestModel.find(id)
  // Each lookup needs an id from the record before it, so these can't run side by side.
  const listing = await ListingModel.find(lcr.listing.id)
  const building = await BuildingModel.find(listing.building_id)
  const params = { lcr, listing, building, ...(await findSurroundings(building)) }
  return () => NavigationHelpers.navigate('InboxStack', { screen: 'Chat', params })
}

/** Opens the chat of an enquiry that a notification is about. */
export function openEnquiryChat(id: Id | string, refreshInbox: () => void): void {
  // Comes before the lookup, so the inbox is refreshed even when a record fails to load.
  refreshInbox()
  // A link that was being followed is dropped for it.
  UserContext.getState().setIsLoadingRedirect(false)
  openLatest(() => inSession(() => findChat(id))).catch(tellFailure)
}
