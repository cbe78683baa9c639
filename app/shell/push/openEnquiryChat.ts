import { BuildingModel } from '../../core/models/BuildingModel'
import { findSurroundings } from '../../core/models/findSurroundings'
import { ListingContactRequestModel } from '../../core/models/ListingContactRequestModel'
import { ListingModel } from '../../core/models/ListingModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { Id } from '../../core/records'
import { loadGuard, presentSession } from '../../core/session/loadGuard'
import { AppInitializers } from '../../core/start/AppInitializers'

/** Opens the chat of an enquiry, unless something about it can't be loaded. */
export async function openEnquiryChat(id: Id | string, refreshInbox: () => void): Promise<void> {
  refreshInbox()
  const isSameUser = loadGuard(presentSession)
  try {
    await AppInitializers.run_initializers_promise()
    const lcr = await ListingContactRequestModel.find(id)
    const listing = await ListingModel.find(lcr.listing.id)
    const building = await BuildingModel.find(listing.building_id)
    const place = await findSurroundings(building)
    if (!isSameUser()) return
    NavigationHelpers.navigate('InboxStack', {
      screen: 'Chat',
      params: { lcr, listing, building, ...place },
    })
  } catch {}
}
