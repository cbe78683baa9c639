import type { Id, NeighbourhoodFollowing, SchoolFollowing } from '../../core/records'
import type { FollowingList } from './followingLists'
import { type FollowOptions, FollowingsApi, type FollowType } from './FollowingsApi'

/** Buildings and neighbourhoods, each for residential or commercial content. */
export type PlaceType = 'br' | 'bc' | 'nr' | 'nc'

/** Besides places: a country, school, landmark, public transport stop, street or special category. */
export type FollowedType = PlaceType | 'co' | 'sc' | 'lm' | 'pt' | 'st' | 'sp'

export type ItemId = Id | string

export type Channel = 'mobile' | 'email'

type Send<Arguments extends unknown[] = []> = {
  bivariant(id: ItemId, ...rest: Arguments): Promise<unknown>
}['bivariant']

/** A call that sets how often the user is told of something, and the member of its record that says so. */
export type Frequency = [send: Send<[frequency: string]>, member: string]

export interface FollowedKind {
  list: FollowingList
  /** Of a following: the id of what is followed. */
  member: string
  /** There it stands as a record with id and name. */
  isNamed?: true
  /** For what it is followed. Where this is left out, being in the list says it all. */
  content?: FollowType | 'overseas'
  follow: Send
  unfollow: Send
  /** Of places only. */
  setOptions?: Send<[FollowOptions]>
  mobile: Frequency
  email?: Frequency
}

const api = FollowingsApi

function place(kind: 'building' | 'neighbourhood', content: FollowType): FollowedKind {
  const calls = {
    building: [
      api.follow_building,
      api.unfollow_building,
      api.update_building_follow_setting,
      api.change_building_mobile_subscription,
      api.change_building_email_subscription,
    ],
    neighbourhood: [
      api.follow_neighbourhood,
      api.unfollow_neighbourhood,
      api.update_neighbourhood_follow_setting,
      api.change_neighbourhood_mobile_subscription,
      api.change_neighbourhood_email_subscription,
    ],
  } as const
  const [follow, unfollow, setOptions, setMobile, setEmail] = calls[kind]
  return {
    list: `${kind}Followings`,
    member: `${kind}_id`,
    content,
    follow: (id: Id) => follow(id, content),
    unfollow: (id: Id) => unfollow(id, content),
    setOptions: (id: Id, options) => setOptions(id, content, options),
    mobile: [
      (id: Id, frequency: 'daily') => setMobile(id, content, frequency),
      `${content}_updates_mobile_notification_frequency_identifier` satisfies keyof NeighbourhoodFollowing,
    ],
    email: [
      (id: Id, frequency: 'daily') => setEmail(id, content, frequency),
      `recent_${content}_updates_email_frequency_identifier` satisfies keyof NeighbourhoodFollowing,
    ],
  }
}

const APP = 'recent_residential_updates_mobile_push_notification_frequency_identifier' satisfies keyof SchoolFollowing
const MAIL = 'recent_residential_updates_email_notification_frequency_identifier' satisfies keyof SchoolFollowing

/** Where each kind of following is held, and how it is changed. */
export const followedKinds: Record<FollowedType, FollowedKind> = {
  br: place('building', 'residential'),
  bc: place('building', 'commercial'),
  nr: place('neighbourhood', 'residential'),
  nc: place('neighbourhood', 'commercial'),
  co: {
    list: 'countryFollowings',
    member: 'country_name_en',
    content: 'overseas',
    follow: api.follow_country,
    unfollow: api.unfollow_country,
    mobile: [
      api.change_country_mobile_subscription,
      'recent_overseas_updates_mobile_push_notification_frequency_identifier',
    ],
    email: [api.change_country_email_subscription, 'recent_overseas_updates_email_notification_frequency_identifier'],
  },
  sc: {
    list: 'schoolFollowings',
    member: 'city_school',
    isNamed: true,
    content: 'residential',
    follow: api.follow_school,
    unfollow: api.unfollow_school,
    mobile: [api.change_school_mobile_subscription, APP],
    email: [api.change_school_email_subscription, MAIL],
  },
  lm: {
    list: 'landmarkFollowings',
    member: 'landmark',
    isNamed: true,
    content: 'residential',
    follow: api.follow_landmark,
    unfollow: api.unfollow_landmark,
    mobile: [api.change_landmark_mobile_subscription, APP],
    email: [api.change_landmark_email_subscription, MAIL],
  },
  pt: {
    list: 'publicTransportStopFollowings',
    member: 'public_transport_stop',
    isNamed: true,
    content: 'residential',
    follow: api.follow_station,
    unfollow: api.unfollow_station,
    mobile: [api.change_public_transport_mobile_subscription, APP],
    email: [api.change_public_transport_email_subscription, MAIL],
  },
  st: {
    list: 'streetFollowings',
    member: 'domivera_street',
    isNamed: true,
    content: 'residential',
    follow: api.follow_street,
    unfollow: api.unfollow_street,
    mobile: [api.change_street_mobile_subscription, APP],
    email: [api.change_street_email_subscription, MAIL],
  },
  sp: {
    list: 'specialCategoriesFollowings',
    member: 'special_category_type',
    follow: api.follow_special_categories,
    unfollow: api.unfollow_special_categories,
    mobile: [api.change_special_category_mobile_subscription, APP],
  },
}
