/*
 * Flattens the followings of neighbourhoods and buildings into areas, one for each place and
 * follow type. The criteria, the filter's lines and the feed's view all start from this list, so
 * they agree on what counts as followed. Neighbourhoods come before buildings, each group ordered
 * by latestFirst.
 */
import type { FollowType } from '../../common/followings/FollowingsApi'
import type { BuildingFollowing, Id, NeighbourhoodFollowing } from '../../core/records'
import { latestFirst } from '../latestFirst'
import type { Followings } from '../useFollowings'

/** A followed building or neighbourhood, for one kind of its content. */
export interface FollowedArea {
  kind: 'neighbourhood' | 'building'
  /**
   * The id of the place itself, not of its following.
   */
  id: Id
  follow_type: FollowType
  rental: boolean
  sale: boolean
  transaction: boolean
}

const FOLLOW_TYPES = ['residential', 'commercial'] as const

/**
 * A place followed for both types gives two areas, residential first, and one with neither flag
 * set gives none. A content flag that is null or missing counts as false, so an area can exist
 * without adding to any list.
 */
const areasOf = (kind: FollowedArea['kind'], id: Id, following: BuildingFollowing | NeighbourhoodFollowing) =>
  FOLLOW_TYPES.filter((type) => following[`is_following_for_${type}_content`]).map((follow_type): FollowedArea => ({
    kind,
    id,
    follow_type,
    rental: following[`is_following_for_${follow_type}_rental_content`] ?? false,
    sale: following[`is_following_for_${follow_type}_sale_content`] ?? false,
    transaction: following[`is_following_for_${follow_type}_sale_transactions_content`] ?? false,
  }))

/** The place followed last comes first. */
export const followedAreas = ({ neighbourhoodFollowings, buildingFollowings }: Followings): FollowedArea[] => [
  ...latestFirst(neighbourhoodFollowings).flatMap((each) => areasOf('neighbourhood', each.neighbourhood_id, each)),
  ...latestFirst(buildingFollowings).flatMap((each) => areasOf('building', each.building_id, each)),
]
