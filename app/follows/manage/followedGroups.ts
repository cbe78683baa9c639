import { sortBy } from 'es-toolkit'

import type { FollowingItemSubscriptionSetting } from '../../common/notifications/FollowingItemSubscriptionSetting'
import { type FollowedType, frequencyTargets } from '../../common/notifications/frequencyTargets'
import { choicesIn, followTypeOf, isPlaceType } from '../../common/notifications/placeFollowing'
import { t } from '../../core/i18n'
import type { CountryEntry } from '../../core/records'
import { latestFirst } from '../latestFirst'
import type { FollowedPlaces } from '../useFollowedPlaces'
import type { Followings } from '../useFollowings'
import { openBuilding, openNeighbourhood } from '../../common/opening/openPlace'

export interface FollowedItem {
  name: string
  setting: FollowingItemSubscriptionSetting
  /** Of a building or neighbourhood. */
  open?: () => void
}

export interface FollowedGroup {
  title: string
  data: FollowedItem[]
}

function itemOf(type: FollowedType, name: string, record: object, open?: () => void): FollowedItem {
  const { idOf, member } = frequencyTargets[type]
  const values = record as Record<string, never>
  const frequencyIn = (field?: string) => (field ? (values[field] ?? 'off') : null)
  return {
    name,
    open,
    setting: {
      id: idOf(record)!,
      type,
      name,
      mobile: frequencyIn(member.mobile),
      email: frequencyIn(member.email),
      following: isPlaceType(type) ? choicesIn(type, record) : undefined,
      unfollow_status: values[isPlaceType(type) ? `temp_${followTypeOf(type)}_unfollowed` : 'temp_unfollowed'] ?? false,
    },
  }
}

/** All that the user follows. What the service has no record of, and so no name, is left out. */
export function followedGroups(
  followings: Followings,
  places: FollowedPlaces | undefined,
  countries: CountryEntry[],
): FollowedGroup[] {
  const neighbourhoods = (type: 'nr' | 'nc') =>
    latestFirst(followings.neighbourhoodFollowings)
      .filter((each) => each[`is_following_for_${followTypeOf(type)}_content`])
      .flatMap((each) => {
        const place = places?.neighbourhood.get(each.neighbourhood_id)
        return place ? itemOf(type, place.name, each, () => openNeighbourhood(place)) : []
      })
  const buildings = (type: 'br' | 'bc') =>
    latestFirst(followings.buildingFollowings)
      .filter((each) => each[`is_following_for_${followTypeOf(type)}_content`])
      .flatMap((each) => {
        const place = places?.building.get(each.building_id)
        return place ? itemOf(type, place.name, each, () => openBuilding(place.id)) : []
      })

  const businessAreas = neighbourhoods('nc')
  const businessBuildings = buildings('bc')
  const isForHomes = (each: { is_following_for_residential_content?: boolean }) =>
    each.is_following_for_residential_content
  const other = [
    ...sortBy(followings.countryFollowings ?? [], [({ country_name_en }) => country_name_en.toUpperCase()]).flatMap(
      (each) => {
        const country = countries.find(({ name_en }) => name_en === each.country_name_en)
        return country && each.is_following_for_overseas_content ? itemOf('co', country.name, each) : []
      },
    ),
    ...(followings.schoolFollowings ?? []).filter(isForHomes).map((each) => itemOf('sc', each.city_school.name, each)),
    ...(followings.landmarkFollowings ?? []).filter(isForHomes).map((each) => itemOf('lm', each.landmark.name, each)),
    ...(followings.publicTransportStopFollowings ?? [])
      .filter(isForHomes)
      .map((each) => itemOf('pt', each.public_transport_stop.name, each)),
    ...(followings.streetFollowings ?? [])
      .filter(isForHomes)
      .map((each) => itemOf('st', each.domivera_street.name, each)),
    ...(followings.specialCategoriesFollowings ?? []).map((each) =>
      itemOf('sp', t(`filters.building_features.${each.special_category_type}`), each),
    ),
  ]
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
