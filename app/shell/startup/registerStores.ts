/*
 * Wires the loaders to the stores when the app starts. The session hooks are filled first; then
 * the loaders are entered one after another, from the upgrade check and the city through the
 * user's shortlists, searches and followings to the general lists. Each gets setters of the user
 * or the city store, so that what it loads arrives there without coming back through this code.
 * Moving a line changes the order of the start.
 */
import { loadFollowingsAtStart } from '../../common/followings/followingLists'
import { CurrencyConverter } from '../../common/format/CurrencyConverter'
import { CityContext } from '../../core/stores/CityContext'
import { UserContext } from '../../core/stores/UserContext'
import { CityModel } from '../../core/models/CityModel'
import { DomiveraCountryEntryModel } from '../../core/models/DomiveraCountryEntryModel'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import { RealEstateDeveloperEntityModel } from '../../core/models/RealEstateDeveloperEntityModel'
import { sessionHooks } from '../../core/session/sessionHooks'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { MandatoryUpgradeCheck } from '../../core/start/MandatoryUpgradeCheck'
import {
  ShortlistedBuildingsAuthenticationData,
  ShortlistedColivingSpaceEntriesAuthenticationData,
  ShortlistedCoworkingSpaceEntriesAuthenticationData,
  ShortlistedListingsController,
  ShortlistedServicedApartmentEntriesAuthenticationData,
  ShortlistedServicedOfficeEntriesAuthenticationData,
} from '../../core/loaders/shortlists'
import { buildUnvisitedTabsAtStart } from '../tabs/unvisitedTabs'

/** Hands each store the setters of what it loads; the registry calls them in this order. */
export function registerStores(): void {
  // Only setters are taken from these two snapshots, so it does no harm that the data in them
  // grows old.
  const user = UserContext.getState()
  const city = CityContext.getState()

  // Here null means not known yet, as against the empty list and the 0 that a sign-out leaves
  // through followSession. Signing out changes only the flag at this point.
  sessionHooks.setLoggedIn = (loggedIn) =>
    // A signed-out user has no saved searches; of one who has just signed in it isn't known yet.
    UserContext.setState(loggedIn ? { loggedIn, savedListingSearches: null, savedSearchTotal: null } : { loggedIn })
  sessionHooks.sign_out = AuthenticationUtils.sign_out

  // Stands first, so that the question of a mandatory upgrade is put before the app's data is
  // asked for.
  MandatoryUpgradeCheck.add_initializer(user.setShowMandatoryUpdateDialog)
  CityModel.add_initializer(city.setCurrentCity)
  CurrencyConverter.add_initializer()

  // The first setter takes the listings still on offer and the second the expired ones, so the
  // order of the arguments matters.
  ShortlistedListingsController.add_initializer(user.setShortlistedListingIds, user.setShortlistedExpiredListingIds)
  ShortlistedServicedApartmentEntriesAuthenticationData.add_initializer(
    user.setShortlistedServicedApartmentEntryIds,
    user.setShortlistedExpiredServicedApartmentEntryIds,
  )
  ShortlistedColivingSpaceEntriesAuthenticationData.add_initializer(
    user.setShortlistedColivingSpaceEntryIds,
    user.setShortlistedExpiredColivingSpaceEntryIds,
  )
  // For this kind and the next, expired entries aren't kept apart, so there is one setter only.
  ShortlistedCoworkingSpaceEntriesAuthenticationData.add_initializer(user.setShortlistedCoworkingSpaceEntryIds)
  ShortlistedServicedOfficeEntriesAuthenticationData.add_initializer(user.setShortlistedServicedOfficeEntryIds)
  ShortlistedBuildingsAuthenticationData.add_initializer(
    user.setShortlistedBuildingIds,
    user.setShortlistedExpiredBuildingIds,
  )
  ListingSearchModel.add_initializer(user.setSavedListingSearches, user.setSavedSearchTotal)

  loadFollowingsAtStart()
  buildUnvisitedTabsAtStart()

  // These lists are the same for whoever is signed in, and queue behind what belongs to the user.
  DomiveraCountryEntryModel.add_initializer(city.setCountryEntries)
  RealEstateDeveloperEntityModel.add_initializer(city.setRealEstateDeveloperEntities)
}
