/*
 * Describes what the user has left out of the feed and how that is read and changed. The filter
 * stores rejections, not choices, so anything newly followed is shown until it is rejected.
 * isRejected and toggleRejected compare entries by value, which lets callers build a fresh entry
 * each time.
 */
import { isEqual } from 'es-toolkit'

import type { FollowType } from '../../common/followings/FollowingsApi'
import type { Id, SpecialCategoryType } from '../../core/records'

/** A followed place, for one kind of its content. */
interface AreaEntry {
  id: Id
  follow_type: FollowType
}

/** What the news feed leaves out of all that the user follows. */
export interface FollowingFilter {
  /**
   * Typed so that it can only be empty, and kept out of Rejections, so no line can toggle it.
   */
  rejected_property_types: never[]
  rejected_special_category_identifiers: SpecialCategoryType[]
  rejected_neighbourhood_following_data: AreaEntry[]
  rejected_building_following_data: AreaEntry[]
  rejected_country_following_names_en: string[]
  /** Here and below the ids of the followings, not of what is followed. */
  rejected_school_following_ids: Id[]
  rejected_street_following_ids: Id[]
  rejected_landmark_following_ids: Id[]
  rejected_public_transport_stop_following_ids: Id[]
}

export type Rejections = Exclude<keyof FollowingFilter, 'rejected_property_types'>

export const pristineFollowingFilter: FollowingFilter = {
  rejected_property_types: [],
  rejected_special_category_identifiers: [],
  rejected_neighbourhood_following_data: [],
  rejected_building_following_data: [],
  rejected_country_following_names_en: [],
  rejected_school_following_ids: [],
  rejected_street_following_ids: [],
  rejected_landmark_following_ids: [],
  rejected_public_transport_stop_following_ids: [],
}

/**
 * Toggling an entry off and on again leaves an empty list, which equals the pristine one, so the
 * filter then counts as unused.
 */
export const isFiltering = (filter: FollowingFilter): boolean => !isEqual(filter, pristineFollowingFilter)

export const isRejected = <Member extends Rejections>(
  filter: FollowingFilter,
  member: Member,
  entry: FollowingFilter[Member][number],
): boolean => filter[member].some((each) => isEqual(each, entry))

/**
 * Returns a new filter with a new list and leaves the given one as it was. Taking an entry back
 * removes every equal one, so a duplicate can't keep it rejected.
 */
export const toggleRejected = <Member extends Rejections>(
  filter: FollowingFilter,
  member: Member,
  entry: FollowingFilter[Member][number],
): FollowingFilter => ({
  ...filter,
  [member]: isRejected(filter, member, entry)
    ? filter[member].filter((each) => !isEqual(each, entry))
    : [...filter[member], entry],
})
