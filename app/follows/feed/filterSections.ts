/*
 * Builds the sections of the feed's filter from what the user follows, one line for each entry
 * that can be left out. Lines hold no state: each gets the current filter, and either tells
 * whether its entry is shown or returns a changed filter. Areas are split by kind and follow type
 * into four sections, and everything else is gathered in a last one. Sections without lines are
 * dropped.
 */
import { t } from '../../core/i18n'
import type { CountryEntry } from '../../core/records'
import type { FollowedPlaces } from '../useFollowedPlaces'
import type { Followings } from '../useFollowings'
import { followedAreas } from './followedAreas'
import { type FollowingFilter, isRejected, type Rejections, toggleRejected } from './followingFilter'

export interface FilterLine {
  key: string
  label: string
  isShown: (filter: FollowingFilter) => boolean
  toggle: (filter: FollowingFilter) => FollowingFilter
}

export interface FilterSection {
  key: string
  title: string
  lines: FilterLine[]
}

/**
 * The type parameter ties the entry to its member, so that an id can't be put among the country
 * names, for example.
 */
function lineOf<Member extends Rejections>(
  label: string,
  member: Member,
  entry: FollowingFilter[Member][number],
): FilterLine {
  // The member's name in the key keeps a school and a street with the same id apart: id 7 gives
  // `rejected_school_following_ids 7` for the one and `rejected_street_following_ids 7` for the
  // other. For areas the follow type is part of the entry, so both halves of a building have their
  // own key.
  return {
    key: `${member} ${JSON.stringify(entry)}`,
    label,
    // The filter comes in with the call and isn't captured, so the lines stay right when it
    // changes.
    isShown: (filter) => !isRejected(filter, member, entry),
    toggle: (filter) => toggleRejected(filter, member, entry),
  }
}

/** All that the user follows, to leave some of it out of the feed. */
export function filterSections(
  followings: Followings,
  places: FollowedPlaces,
  countries: CountryEntry[],
): FilterSection[] {
  const areas = followedAreas(followings)
  // An area whose place isn't in the map has no name to show and gets no line; this check is also
  // what allows the `!` further down. The entry has the same two members that feedCriteria
  // compares with, or a toggled line would leave the feed as it was.
  const linesOf = (kind: 'neighbourhood' | 'building', type: 'residential' | 'commercial') =>
    areas
      .filter((area) => area.kind === kind && area.follow_type === type && places[kind].has(area.id))
      .map(({ id, follow_type }) =>
        lineOf(places[kind].get(id)!.name, `rejected_${kind}_following_data`, { id, follow_type }),
      )

  // These come before the sections because the residential titles depend on them: only with
  // commercial lines present is there something to tell the residential ones apart from.
  const businessAreas = linesOf('neighbourhood', 'commercial')
  const businessBuildings = linesOf('building', 'commercial')
  const {
    countryFollowings,
    schoolFollowings,
    streetFollowings,
    landmarkFollowings,
    publicTransportStopFollowings,
    specialCategoriesFollowings,
  } = followings
  const other = [
    ...(countryFollowings ?? []).flatMap(({ country_name_en }) => {
      // The label is the country's own name, while the filter keeps the English one. A country
      // that isn't in the list gives an empty array, which flatMap drops.
      const country = countries.find(({ name_en }) => name_en === country_name_en)
      return country ? lineOf(country.name, 'rejected_country_following_names_en', country_name_en) : []
    }),
    ...(schoolFollowings ?? []).map((each) => lineOf(each.city_school.name, 'rejected_school_following_ids', each.id)),
    ...(streetFollowings ?? []).map((each) =>
      lineOf(each.domivera_street.name, 'rejected_street_following_ids', each.id),
    ),
    ...(landmarkFollowings ?? []).map((each) => lineOf(each.landmark.name, 'rejected_landmark_following_ids', each.id)),
    ...(publicTransportStopFollowings ?? []).map((each) =>
      lineOf(each.public_transport_stop.name, 'rejected_public_transport_stop_following_ids', each.id),
    ),
    ...(specialCategoriesFollowings ?? []).map(({ special_category_type: type }) =>
      lineOf(t(`filters.following.property_area.${type}`), 'rejected_special_category_identifiers', type),
    ),
  ]
  return [
    {
      key: 'residential_neighbourhood',
      title: t(businessAreas.length ? 'follows.residential_neighbourhood' : 'follows.neighbourhood'),
      lines: linesOf('neighbourhood', 'residential'),
    },
    {
      key: 'residential_building',
      title: t(businessBuildings.length ? 'follows.residential_building' : 'follows.building'),
      lines: linesOf('building', 'residential'),
    },
    { key: 'commercial_neighbourhood', title: t('follows.commercial_neighbourhood'), lines: businessAreas },
    { key: 'commercial_building', title: t('follows.commercial_building'), lines: businessBuildings },
    { key: 'other', title: t('filters.following.property_area.other'), lines: other },
  ].filter(({ lines }) => lines.length > 0)
}
