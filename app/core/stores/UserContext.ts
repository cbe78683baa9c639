import { AppConfig } from '../config/AppConfig'
import type {
  BuildingFollowing,
  CountryFollowing,
  Id,
  LandmarkFollowing,
  ListingSearch,
  ListingSearchItem,
  NeighbourhoodFollowing,
  PublicTransportStopFollowing,
  SchoolFollowing,
  SpecialCategoryFollowing,
  StreetFollowing,
  UserProfile,
} from '../records'
import { UserSessionAuthenticationData } from '../session/UserSessionAuthenticationData'
import { createSharedState } from './createSharedState'

/** Stands for a shortlist of which nothing is known yet; screens may read it as an empty one. */
export const notLoaded: Id[] = []

const noShortlists = {
  shortlistedListingIds: notLoaded,
  shortlistedExpiredListingIds: notLoaded,
  shortlistedServicedApartmentEntryIds: notLoaded,
  shortlistedExpiredServicedApartmentEntryIds: notLoaded,
  shortlistedColivingSpaceEntryIds: notLoaded,
  shortlistedExpiredColivingSpaceEntryIds: notLoaded,
  shortlistedCoworkingSpaceEntryIds: notLoaded,
  shortlistedServicedOfficeEntryIds: notLoaded,
  shortlistedBuildingIds: notLoaded,
  shortlistedExpiredBuildingIds: notLoaded,
}

/** Null means not loaded. */
const noFollowings = {
  buildingFollowings: null as BuildingFollowing[] | null,
  neighbourhoodFollowings: null as NeighbourhoodFollowing[] | null,
  countryFollowings: null as CountryFollowing[] | null,
  schoolFollowings: null as SchoolFollowing[] | null,
  landmarkFollowings: null as LandmarkFollowing[] | null,
  publicTransportStopFollowings: null as PublicTransportStopFollowing[] | null,
  streetFollowings: null as StreetFollowing[] | null,
  specialCategoriesFollowings: null as SpecialCategoryFollowing[] | null,
}

export const useUserContext = createSharedState(
  {
    loggedIn: UserSessionAuthenticationData.has_auth_info(),
    userProfile: null as UserProfile | null,
    showMandatoryUpdateDialog: false,
    lastVisitedNeighbourhoodIds: null as Id[] | null,
    lastVisitedBuildingIds: null as Id[] | null,
    ...noShortlists,
    ...noFollowings,
    /** Null means not loaded, here and for the total. */
    savedListingSearches: null as ListingSearch[] | null,
    savedSearchTotal: null as number | null,
    /** New listings of all saved searches together. */
    savedSearchUnreadCount: 0,
    listingSearchItems: [] as ListingSearchItem[],
    isPushNotificationPermissionGranted: true,
    /** True while the link that brought the user here is being followed. */
    isLoadingRedirect: null as boolean | null,
  },
  {
    bound: {
      userProfile: { key: 'UserProfile', kind: 'object' },
      lastVisitedNeighbourhoodIds: { key: 'LAST_VISITED_NEIGHBOURHOOD_IDS_KEY', kind: 'object' },
      lastVisitedBuildingIds: { key: 'LAST_VISITED_BUILDING_IDS_KEY', kind: 'object' },
    },
  },
)

export const UserContext = useUserContext

/** What a signed-out user has: no shortlists, followings or saved searches. */
export const emptyUserData = () =>
  UserContext.setState({
    ...noShortlists,
    ...noFollowings,
    savedListingSearches: [],
    savedSearchTotal: 0,
    savedSearchUnreadCount: 0,
    listingSearchItems: [],
  })

AppConfig.userProfile = UserContext.getState().userProfile
UserContext.subscribe(({ userProfile }) => {
  AppConfig.userProfile = userProfile
})
