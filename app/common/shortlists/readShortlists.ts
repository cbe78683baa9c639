import { notLoaded, UserContext } from '../../core/stores/UserContext'
import type { ServicedKind } from '../../core/records'
import { loadedAtStart } from '../../core/start/loadedAtStart'
import {
  ShortlistedBuildingsAuthenticationData,
  ShortlistedColivingSpaceEntriesAuthenticationData,
  ShortlistedCoworkingSpaceEntriesAuthenticationData,
  ShortlistedListingsController,
  ShortlistedServicedApartmentEntriesAuthenticationData,
  ShortlistedServicedOfficeEntriesAuthenticationData,
} from '../../core/loaders/shortlists'

/** "op" are overseas projects, which are kept among the buildings. */
export type ProjectKind = ServicedKind | 'op'

/** Reads what the user has shortlisted, kind by kind, from the web service into the shared state. */
export const readShortlist: Record<'listings' | ProjectKind, () => Promise<void>> = {
  async listings() {
    const ids = await ShortlistedListingsController.refresh_all_ids_promise()
    UserContext.setState({
      shortlistedListingIds: ids.listing_ids,
      shortlistedExpiredListingIds: ids.expired_listing_ids,
    })
  },
  async sa() {
    const ids = await ShortlistedServicedApartmentEntriesAuthenticationData.refresh_all_ids_promise()
    UserContext.setState({
      shortlistedServicedApartmentEntryIds: ids.serviced_apartment_ids,
      shortlistedExpiredServicedApartmentEntryIds: ids.expired_serviced_apartment_ids,
    })
  },
  async cls() {
    const ids = await ShortlistedColivingSpaceEntriesAuthenticationData.refresh_all_ids_promise()
    UserContext.setState({
      shortlistedColivingSpaceEntryIds: ids.coliving_space_ids,
      shortlistedExpiredColivingSpaceEntryIds: ids.expired_coliving_space_ids,
    })
  },
  async so() {
    const ids = await ShortlistedServicedOfficeEntriesAuthenticationData.refresh_all_ids_promise()
    UserContext.setState({ shortlistedServicedOfficeEntryIds: ids })
  },
  async cws() {
    const ids = await ShortlistedCoworkingSpaceEntriesAuthenticationData.refresh_all_ids_promise()
    UserContext.setState({ shortlistedCoworkingSpaceEntryIds: ids })
  },
  async op() {
    const ids = await ShortlistedBuildingsAuthenticationData.refresh_all_ids_promise()
    UserContext.setState({
      shortlistedBuildingIds: ids.building_ids,
      shortlistedExpiredBuildingIds: ids.expired_building_ids,
    })
  },
}

/** When the listings can't be read, the service is hardly there for the rest. A kind that fails stays as it was. */
export async function readAllShortlists(): Promise<void> {
  const { listings, ...projects } = readShortlist
  await listings()
  await Promise.allSettled(Object.values(projects).map((read) => read()))
}

/** Reads them again if the start of the app couldn't load all. */
export async function readMissingShortlists(): Promise<void> {
  await loadedAtStart('shortlists')
  if (Object.values(UserContext.getState()).includes(notLoaded)) await readAllShortlists()
}
