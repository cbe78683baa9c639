/*
 * Turns the user's records of followings into the sections of the list. Records are first filtered
 * by type, then joined with a name from the places, the countries, the translations or the record
 * itself, and made into items whose settings have one shape. Neighbourhoods and buildings get
 * separate sections for homes and for work; the other kinds share the last one.
 */
import { sortBy } from 'es-toolkit'

import { followedKinds, type FollowedType, type Frequency } from '../../common/followings/followedKinds'
import { idIn, isFollowedAs } from '../../common/followings/followingRecords'
import type {
  FollowingItemSubscriptionSetting,
  FrequencyCode,
} from '../../common/notifications/FollowingItemSubscriptionSetting'
import { t } from '../../core/i18n'
import type { CountryEntry } from '../../core/records'
import { latestFirst } from '../latestFirst'
import type { FollowedPlaces } from '../useFollowedPlaces'
import type { Followings } from '../useFollowings'
import { openBuilding, openNeighbourhood } from '../../common/opening/openPlace'

/**
 * Type and name are narrowed here because each item has both.
 */
export interface FollowedItem {
  setting: FollowingItemSubscriptionSetting & { type: FollowedType; name: string }
  /** Of a building or neighbourhood. */
  open?: () => void
}

export interface FollowedGroup {
  title: string
  data: FollowedItem[]
}

/**
 * Looks up in followedKinds which members of the record hold the id and the frequencies, so one
 * function serves all types.
 */
function itemOf(type: FollowedType, name: string, record: object, open?: () => void): FollowedItem {
  const { member, mobile, email } = followedKinds[type]
  // Tells two cases apart: a kind without the channel gives null, while a record whose member is
  // missing or null gives 'off'.
  const valueOf = (frequency?: Frequency) =>
    frequency ? ((record as Record<string, FrequencyCode | null>)[frequency[1]] ?? 'off') : null
  return {
    open,
    setting: { id: idIn(record, member), type, name, mobile: valueOf(mobile), email: valueOf(email) },
  }
}

/** All that the user follows. What the service has no record of, and so no name, is left out. */
export function followedGroups(
  followings: Followings,
  places: FollowedPlaces | undefined,
  countries: CountryEntry[],
): FollowedGroup[] {
  // A list that is null, as one not loaded, counts as empty. One record can pass for two types,
  // such as 'nr' and 'nc'.
  const of = <Following extends object>(type: FollowedType, list: Following[] | null) =>
    (list ?? []).filter((each) => isFollowedAs(type, each))
  const neighbourhoods = (type: 'nr' | 'nc') =>
    latestFirst(of(type, followings.neighbourhoodFollowings)).flatMap((each) => {
      // Returning an empty array lets flatMap drop the item, so a place without a name leaves no
      // gap.
      const place = places?.neighbourhood.get(each.neighbourhood_id)
      return place ? itemOf(type, place.name, each, () => openNeighbourhood(place)) : []
    })
  const buildings = (type: 'br' | 'bc') =>
    latestFirst(of(type, followings.buildingFollowings)).flatMap((each) => {
      const place = places?.building.get(each.building_id)
      return place ? itemOf(type, place.name, each, () => openBuilding(place.id)) : []
    })

  // Built ahead of the result because their lengths also decide the titles of the residential
  // sections.
  const businessAreas = neighbourhoods('nc')
  const businessBuildings = buildings('bc')
  const other = [
    ...sortBy(of('co', followings.countryFollowings), [(each) => each.country_name_en.toUpperCase()]).flatMap(
      (each) => {
        // The match is by the exact English name, while the item shows country.name. The order
        // therefore follows the English names, whatever is displayed.
        const country = countries.find(({ name_en }) => name_en === each.country_name_en)
        return country ? itemOf('co', country.name, each) : []
      },
    ),
    ...of('sc', followings.schoolFollowings).map((each) => itemOf('sc', each.city_school.name, each)),
    ...of('lm', followings.landmarkFollowings).map((each) => itemOf('lm', each.landmark.name, each)),
    ...of('pt', followings.publicTransportStopFollowings).map((each) =>
      itemOf('pt', each.public_transport_stop.name, each),
    ),
    ...of('st', followings.streetFollowings).map((each) => itemOf('st', each.domivera_street.name, each)),
    ...of('sp', followings.specialCategoriesFollowings).map((each) =>
      itemOf('sp', t(`filters.building_features.${each.special_category_type}`), each),
    ),
  ]
  // The residential titles say so only when there is a commercial counterpart to tell them from.
  // Empty sections are removed, so an empty array means that there is nothing to list.
  return [
    {
      title: t(businessAreas.length ? 'follows.residential_neighbourhood' : 'follows.neighbourhood'),
      data: neighbourhoods('nr'),
    },
    {
      title: t(businessBuildings.length ? 'follows.residential_building' : 'follows.building'),
      data: buildings('br'),
    },
    { title: t('follows.commercial_neighbourhood'), data: businessAreas },
    { title: t('follows.commercial_building'), data: businessBuildings },
    { title: t('my_notifications.other'), data: other },
  ].filter(({ data }) => data.length > 0)
}
