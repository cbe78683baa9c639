/*
 * Turns what the user follows, less what the filter rejects, into the search criteria of the
 * feed's three lists. Areas carry a flag for each kind of content, so a list asks only for the
 * places followed for that very content. Schools, landmarks, stops, streets and special categories
 * go alike to both listing searches, and countries to the sale search alone. The helpers at the
 * end tell whether any place is named and build the time window that is sent beside the criteria.
 */
import { uniq } from 'es-toolkit'

import type { FollowType } from '../../common/followings/FollowingsApi'
import type { Id } from '../../core/records'
import type { Followings } from '../useFollowings'
import { type FollowedArea, followedAreas } from './followedAreas'
import { type FollowingFilter, isRejected } from './followingFilter'

/**
 * A place followed for both residential and commercial content has its id in two of these lists.
 */
export interface PlaceIds {
  residential_neighbourhood_ids: Id[]
  commercial_neighbourhood_ids: Id[]
  residential_building_ids: Id[]
  commercial_building_ids: Id[]
}

/** What each of the feed's lists asks the service for, and the badge counts. */
export interface FeedCriteria {
  transaction: PlaceIds
  rental: object
  sale: object
}

/**
 * Days of a fixed 24 hours: the window is 2,592,000,000 ms long, whatever the clock changes in
 * between.
 */
const FEED_DAYS = 30
const rejectionsOf = {
  neighbourhood: 'rejected_neighbourhood_following_data',
  building: 'rejected_building_following_data',
} as const

export function feedCriteria(followings: Followings, filter: FollowingFilter): FeedCriteria {
  // Each follow type is rejected by itself, so a neighbourhood's residential half can be left out
  // while its commercial half stays. The entry must hold just id and follow_type: it is compared
  // as a whole, and an area with its content flags would match nothing.
  const areas = followedAreas(followings).filter(
    ({ kind, id, follow_type }) => !isRejected(filter, rejectionsOf[kind], { id, follow_type }),
  )
  const placesWith = (content: 'rental' | 'sale' | 'transaction'): PlaceIds => {
    // The list's name is also the name of the flag: a residential area with rental true and sale
    // false gives its id to the rental search and none to the sale search.
    const ids = (kind: FollowedArea['kind'], type: FollowType) =>
      areas.filter((area) => area.kind === kind && area.follow_type === type && area[content]).map(({ id }) => id)
    return {
      residential_neighbourhood_ids: ids('neighbourhood', 'residential'),
      commercial_neighbourhood_ids: ids('neighbourhood', 'commercial'),
      residential_building_ids: ids('building', 'residential'),
      commercial_building_ids: ids('building', 'commercial'),
    }
  }

  // The filter knows the following by its own id, while the search below asks by the id of the
  // school. The same holds for landmarks, stops and streets.
  const schools = (followings.schoolFollowings ?? []).filter(
    ({ id }) => !isRejected(filter, 'rejected_school_following_ids', id),
  )
  const landmarks = (followings.landmarkFollowings ?? []).filter(
    ({ id }) => !isRejected(filter, 'rejected_landmark_following_ids', id),
  )
  const stops = (followings.publicTransportStopFollowings ?? []).filter(
    ({ id }) => !isRejected(filter, 'rejected_public_transport_stop_following_ids', id),
  )
  const streets = (followings.streetFollowings ?? []).filter(
    ({ id }) => !isRejected(filter, 'rejected_street_following_ids', id),
  )
  // Categories, and countries below, are rejected by the value that is searched for, not by an id
  // of the following.
  const categories = (followings.specialCategoriesFollowings ?? [])
    .map((each) => each.special_category_type)
    .filter((type) => !isRejected(filter, 'rejected_special_category_identifiers', type))
  const countries = (followings.countryFollowings ?? [])
    .map((each) => each.country_name_en)
    .filter((name) => !isRejected(filter, 'rejected_country_following_names_en', name))

  // Two followings of the same thing ask for it once. A category `x` becomes the member
  // `include_x_listings`, and a repeated one just sets the same member again.
  const ofBothLists = {
    hide_all_on_default_filter: true,
    city_school_ids: uniq(schools.map((each) => each.city_school.id)),
    landmark_ids: uniq(landmarks.map((each) => each.landmark.id)),
    public_transport_stop_ids: uniq(stops.map((each) => each.public_transport_stop.id)),
    domivera_street_ids: uniq(streets.map((each) => each.domivera_street.id)),
    available_for_search_only: true,
    original_only: true,
    ...Object.fromEntries(categories.map((type) => [`include_${type}_listings`, true])),
  }
  return {
    transaction: placesWith('transaction'),
    rental: { ...ofBothLists, is_rental: true, ...placesWith('rental') },
    sale: { ...ofBothLists, is_rental: false, ...placesWith('sale'), country_names: uniq(countries) },
  }
}

export const namesPlaces = (places: PlaceIds): boolean => Object.values(places).some((ids: Id[]) => ids.length > 0)

/** The earliest time of which a feed that ends at `end` still tells. */
export const feedStart = (end: number): number => end - FEED_DAYS * 24 * 3600_000

export const postedBetween = (start: number, end: number) => ({
  earliest_posted_time_limit: new Date(start).toISOString(),
  latest_posted_time_limit: new Date(end).toISOString(),
})

export const transactedBetween = (start: number, end: number) => ({
  earliest_transacted_time_limit: new Date(start).toISOString(),
  latest_transacted_time_limit: new Date(end).toISOString(),
})
