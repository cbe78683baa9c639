import { sumBy } from 'es-toolkit'

import type { UserContext } from '../core/contexts/UserContext'

type User = ReturnType<typeof UserContext.getState>

const size = (list: readonly unknown[] | null) => list?.length ?? 0

export const shortlistCount = (user: User): number =>
  user.loggedIn
    ? size(user.shortlistedListingIds) +
      size(user.shortlistedExpiredListingIds) +
      size(user.shortlistedServicedApartmentEntryIds) +
      size(user.shortlistedExpiredServicedApartmentEntryIds) +
      size(user.shortlistedColivingSpaceEntryIds) +
      size(user.shortlistedExpiredColivingSpaceEntryIds) +
      size(user.shortlistedServicedOfficeEntryIds) +
      size(user.shortlistedCoworkingSpaceEntryIds) +
      size(user.shortlistedBuildingIds) +
      size(user.shortlistedExpiredBuildingIds)
    : 0

type Place = { is_following_for_residential_content?: boolean; is_following_for_commercial_content?: boolean }

/** A place followed for homes and for offices counts twice. */
const placesFollowed = (places: readonly Place[] | null) =>
  sumBy(
    places ?? [],
    (place) =>
      Number(Boolean(place.is_following_for_residential_content)) +
      Number(Boolean(place.is_following_for_commercial_content)),
  )

export const followCount = (user: User): number =>
  placesFollowed(user.buildingFollowings) +
  placesFollowed(user.neighbourhoodFollowings) +
  size(user.countryFollowings) +
  size(user.schoolFollowings) +
  size(user.landmarkFollowings) +
  size(user.publicTransportStopFollowings) +
  size(user.streetFollowings) +
  size(user.specialCategoriesFollowings)

export const savedSearchCount = (user: User): number => (user.loggedIn ? Math.max(0, user.savedSearchTotal ?? 0) : 0)
