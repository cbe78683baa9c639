/*
 * Works out the numbers of shortlisted entries, follows and saved searches from the user state.
 * Each counter gives undefined instead of a partial sum while something it needs isn't loaded for
 * a signed-in user. Signed out, shortlists and saved searches are 0, whereas follows are still
 * counted.
 */
import { sumBy } from 'es-toolkit'

import { notLoaded, type UserContext } from '../core/stores/UserContext'

type User = ReturnType<typeof UserContext.getState>

/** Missing while a part of it isn't loaded. */
type Count = number | undefined

const size = (list: readonly unknown[] | null) => list?.length ?? 0

export function shortlistCount(user: User): Count {
  if (!user.loggedIn) return 0
  const lists = [
    user.shortlistedListingIds,
    user.shortlistedExpiredListingIds,
    user.shortlistedServicedApartmentEntryIds,
    user.shortlistedExpiredServicedApartmentEntryIds,
    user.shortlistedColivingSpaceEntryIds,
    user.shortlistedExpiredColivingSpaceEntryIds,
    user.shortlistedServicedOfficeEntryIds,
    user.shortlistedCoworkingSpaceEntryIds,
    user.shortlistedBuildingIds,
    user.shortlistedExpiredBuildingIds,
  ]
  // Looks for the notLoaded value itself, so an ordinary empty list counts as 0 and does not
  // withhold the sum.
  return lists.includes(notLoaded) ? undefined : sumBy(lists, size)
}

type Place = { is_following_for_residential_content?: boolean; is_following_for_commercial_content?: boolean }

/** A place followed for homes and for offices counts twice. */
const placesFollowed = (places: readonly Place[] | null) =>
  sumBy(
    places ?? [],
    (place) =>
      Number(Boolean(place.is_following_for_residential_content)) +
      Number(Boolean(place.is_following_for_commercial_content)),
  )

export function followCount(user: User): Count {
  const places = [user.buildingFollowings, user.neighbourhoodFollowings]
  const others = [
    user.countryFollowings,
    user.schoolFollowings,
    user.landmarkFollowings,
    user.publicTransportStopFollowings,
    user.streetFollowings,
    user.specialCategoriesFollowings,
  ]
  // Only for a signed-in user does null mean that the number must wait. Signed out, a null list
  // simply adds 0, through the fallbacks in placesFollowed and size.
  if (user.loggedIn && [...places, ...others].includes(null)) return undefined
  // A building followed for both uses plus one followed country gives 2 + 1 = 3.
  return sumBy(places, placesFollowed) + sumBy(others, size)
}

export function savedSearchCount({ loggedIn, savedSearchTotal }: User): Count {
  if (!loggedIn) return 0
  // Null stands for not loaded; a total below zero, such as -1, is shown as 0.
  return savedSearchTotal === null ? undefined : Math.max(0, savedSearchTotal)
}
