/*
 * Sets up one store for each kind of thing a user can follow, all built by `createFollowingsStore`
 * from a path, a reply member and a read name. The stores keep no list themselves: an initializer
 * hands it to a setter, and the caller passes it back to `is_followed`. Those lookups go through
 * `holds`, which answers false while the list isn't loaded.
 */
import type {
  BuildingFollowing,
  CountryFollowing,
  Id,
  LandmarkFollowing,
  NeighbourhoodFollowing,
  PublicTransportStopFollowing,
  SchoolFollowing,
  SpecialCategoryFollowing,
  StreetFollowing,
} from '../records'
import { createFollowingsStore } from './createFollowingsStore'

/** Absent or null while not loaded. */
type Loaded<Following> = Following[] | null | undefined

/**
 * The read name becomes the method's name on the store and also part of its error name, so
 * changing it alters both. Without `thing`, the list is passed on unfiltered.
 */
export const BuildingFollowingsController = {
  ...createFollowingsStore<BuildingFollowing>()({
    readName: 'fetch_all_building_followings_from_server_promise',
    errorPrefix: 'FollowingsController',
    path: ['my', 'building_followings'],
    member: 'building_followings',
  }),
  is_followed(followings: Loaded<BuildingFollowing>, id: Id | string, follow_type: string): boolean {
    // Ids may come as text: "42" becomes 42. Text that doesn't start with a number gives NaN,
    // which equals nothing, so the answer is false.
    const buildingId = parseInt(String(id), 10)
    return holds(followings, (item) => item.building_id === buildingId && isFollowedFor(item, follow_type))
  },
}

export const NeighbourhoodFollowingsController = {
  ...createFollowingsStore<NeighbourhoodFollowing>()({
    readName: 'fetch_all_neighbourhood_followings_from_server_promise',
    errorPrefix: 'FollowingsController',
    path: ['my', 'neighbourhood_followings'],
    member: 'neighbourhood_followings',
  }),
  is_followed(followings: Loaded<NeighbourhoodFollowing>, id: Id, follow_type: string): boolean {
    // Strict comparison without parsing, unlike for buildings: the text "42" would not match the
    // number 42.
    return holds(followings, (item) => item.neighbourhood_id === id && isFollowedFor(item, follow_type))
  },
}

/**
 * Countries are matched by English name, letter for letter, since the lookup has no id to go by.
 */
export const CountryFollowingsController = {
  ...createFollowingsStore<CountryFollowing>()({
    readName: 'fetch_all_country_followings_from_server_promise',
    errorPrefix: 'FollowingsController',
    path: ['my', 'following', 'countries'],
    member: 'domivera_country_user_follow_relationships',
  }),
  is_followed: (followings: Loaded<CountryFollowing>, name_en: string) =>
    holds(followings, (item) => item.country_name_en === name_en),
}

/**
 * `thing` makes the read drop entries whose `city_school` is empty, so a school that is gone
 * doesn't appear in the list.
 */
export const FollowedSchoolsAuthenticationData = {
  ...createFollowingsStore<SchoolFollowing>()({
    readName: 'fetch_all_school_followings_from_server_promise',
    errorPrefix: 'FollowedSchoolsAuthenticationData',
    path: ['my', 'following', 'schools'],
    member: 'city_school_user_follow_relationships',
    thing: 'city_school',
  }),
  // Compares the id of the school, not that of the following itself: `{ id: 1, city_school: { id:
  // 42 } }` matches 42 and not 1. Landmarks, stops and streets work the same way.
  is_followed: (followings: Loaded<SchoolFollowing>, id: Id) =>
    holds(followings, (item) => item.city_school?.id === id),
}

export const FollowedLandmarksAuthenticationData = {
  ...createFollowingsStore<LandmarkFollowing>()({
    readName: 'fetch_all_landmark_followings_from_server_promise',
    errorPrefix: 'FollowedLandmarksAuthenticationData',
    path: ['my', 'following', 'landmarks'],
    member: 'domivera_landmark_user_follow_relationships',
    thing: 'landmark',
  }),
  is_followed: (followings: Loaded<LandmarkFollowing>, id: Id) => holds(followings, (item) => item.landmark?.id === id),
}

export const FollowedPublicTransportStopsAuthenticationData = {
  ...createFollowingsStore<PublicTransportStopFollowing>()({
    readName: 'fetch_all_public_transport_stops_followings_from_server_promise',
    errorPrefix: 'FollowedPublicTransportStopsAuthenticationData',
    path: ['my', 'following', 'public_transport_stops'],
    member: 'public_transport_stop_user_follow_relationships',
    thing: 'public_transport_stop',
  }),
  is_followed: (followings: Loaded<PublicTransportStopFollowing>, id: Id) =>
    holds(followings, (item) => item.public_transport_stop?.id === id),
}

/**
 * `thing` names the field inside each entry and `member` the list in the reply; both must match
 * the reply's spelling.
 */
export const FollowedStreetsAuthenticationData = {
  ...createFollowingsStore<StreetFollowing>()({
    readName: 'fetch_all_street_followings_from_server_promise',
    errorPrefix: 'FollowedStreetsAuthenticationData',
    path: ['my', 'following', 'streets'],
    member: 'domivera_street_user_follow_relationships',
    thing: 'domivera_street',
  }),
  is_followed: (followings: Loaded<StreetFollowing>, id: Id) =>
    holds(followings, (item) => item.domivera_street?.id === id),
}

/**
 * Used as the factory returns it, with no lookup and no filter for entries whose category is gone.
 */
export const FollowedSpecialCategoriesAuthenticationData = createFollowingsStore<SpecialCategoryFollowing>()({
  readName: 'fetch_all_special_categories_followings_from_server_promise',
  errorPrefix: 'FollowedSpecialCategoriesAuthenticationData',
  path: ['my', 'following', 'special_categories'],
  member: 'domivera_special_categories_followings',
})

/**
 * Being a `const`, this can't be called while the module loads; the stores above use it only
 * inside functions that run later.
 */
const holds = <Following>(followings: Loaded<Following>, matches: (item: Following) => boolean) =>
  followings?.some(matches) ?? false

/**
 * A building or neighbourhood is followed separately for residential and commercial content, so an
 * entry alone doesn't mean yes. Only a flag that is exactly true counts, and any other type, such
 * as "all", gives false.
 */
function isFollowedFor(item: BuildingFollowing | NeighbourhoodFollowing, followType: string): boolean {
  if (followType === 'residential') return item.is_following_for_residential_content === true
  if (followType === 'commercial') return item.is_following_for_commercial_content === true
  return false
}
