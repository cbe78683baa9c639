/*
 * Maps each type of item to the calls that change its notification frequency and to the place
 * where the app holds the result. The table at the end is built by target, which checks list, id
 * and member names against each other while compiling and then drops the exact types, so that
 * callers can treat all entries alike. Buildings and neighbourhoods come from placeTargets, since
 * they are followed separately for residential and commercial content.
 */
import type { UserContext } from '../../core/contexts/UserContext'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import type { Id } from '../../core/records'
import { FollowingsApi } from '../followings/FollowingsApi'
import type { Channel, FollowingItemType } from './FollowingItemSubscriptionSetting'

type UserState = ReturnType<typeof UserContext.getState>
/**
 * Keeps the names of state members that are lists of objects. Other members map to never, which
 * disappears from the union made by the final index.
 */
type ListName = {
  [Name in keyof UserState]: NonNullable<UserState[Name]> extends { [index: number]: object } ? Name : never
}[keyof UserState]
/**
 * NonNullable, because a list in the state may be null.
 */
type RecordOf<Name extends ListName> = NonNullable<UserState[Name]>[number]

type ItemId = Id | string
/**
 * Parameters of type never let functions with any id and frequency types fit here. The price is
 * that a Send can't be called with real values, hence the cast in target.
 */
type Send = (id: never, frequency: never) => Promise<unknown>

/** All that can be followed. */
export type FollowedType = Exclude<FollowingItemType, 'ls' | 'mn'>

/** Where an item's frequencies are sent to, and where the app holds them. */
export interface FrequencyTarget {
  list: ListName
  /**
   * Takes a record of this entry's own list; the type no longer says so after the cast in target.
   */
  idOf: (record: object) => ItemId | undefined
  send: Partial<Record<Channel, (id: ItemId, frequency: string) => Promise<unknown>>>
  /**
   * The name of the record's member that holds the frequency, by channel.
   */
  member: Partial<Record<Channel, string>>
}

/**
 * Name is inferred from the list, so a misspelt member or an id read from another list's record
 * fails to compile here, before the casts hide the difference.
 */
function target<Name extends ListName>(
  list: Name,
  idOf: (record: RecordOf<Name>) => ItemId | undefined,
  channels: Partial<Record<Channel, readonly [Send, keyof RecordOf<Name>]>>,
): FrequencyTarget {
  // A channel that isn't given ends up as a key whose value is undefined. For "sp" the key email
  // is there but holds nothing, so test the value, not the key.
  const { mobile, email } = channels
  return {
    list,
    idOf: idOf as FrequencyTarget['idOf'],
    send: { mobile: mobile?.[0], email: email?.[0] } as FrequencyTarget['send'],
    member: { mobile: mobile?.[1], email: email?.[1] } as FrequencyTarget['member'],
  }
}

/**
 * The table takes these functions off the object, so they are later called without it as their
 * "this".
 */
const api = FollowingsApi

/**
 * Builds the building and neighbourhood entries for one kind of content. Both kinds use the same
 * two lists and differ in the members they read and in the follow_type they send.
 */
const placeTargets = (follow_type: 'residential' | 'commercial') => {
  // The const assertion keeps the literal type, which target needs to check the name. For
  // "residential" this is residential_updates_mobile_notification_frequency_identifier; the mail
  // name below starts with "recent_" and lacks "notification".
  const app = `${follow_type}_updates_mobile_notification_frequency_identifier` as const
  const mail = `recent_${follow_type}_updates_email_frequency_identifier` as const
  type Call = typeof api.change_building_mobile_subscription
  // These calls take the follow_type between id and frequency. The wrapper fills it in, which
  // leaves the two arguments of a Send.
  const sender =
    (call: Call): Send =>
    (id, frequency) =>
      call(id, follow_type, frequency)
  return {
    building: target('buildingFollowings', ({ building_id }) => building_id, {
      mobile: [sender(api.change_building_mobile_subscription), app],
      email: [sender(api.change_building_email_subscription), mail],
    }),
    neighbourhood: target('neighbourhoodFollowings', ({ neighbourhood_id }) => neighbourhood_id, {
      mobile: [sender(api.change_neighbourhood_mobile_subscription), app],
      email: [sender(api.change_neighbourhood_email_subscription), mail],
    }),
  }
}

const residential = placeTargets('residential')
const commercial = placeTargets('commercial')

/**
 * Shared by the types from school to special category below. Places and countries have names of
 * their own.
 */
const APP = 'recent_residential_updates_mobile_push_notification_frequency_identifier'
const MAIL = 'recent_residential_updates_email_notification_frequency_identifier'

/**
 * The Record type demands an entry for each type but market news, so a new type doesn't compile
 * without one. Ids differ in kind: countries go by their English name and special categories by
 * their type, while schools, landmarks, stops and streets keep theirs in a nested record.
 */
export const frequencyTargets: Record<Exclude<FollowingItemType, 'mn'>, FrequencyTarget> = {
  br: residential.building,
  bc: commercial.building,
  nr: residential.neighbourhood,
  nc: commercial.neighbourhood,
  co: target('countryFollowings', ({ country_name_en }) => country_name_en, {
    mobile: [
      api.change_country_mobile_subscription,
      'recent_overseas_updates_mobile_push_notification_frequency_identifier',
    ],
    email: [api.change_country_email_subscription, 'recent_overseas_updates_email_notification_frequency_identifier'],
  }),
  sc: target('schoolFollowings', ({ city_school }) => city_school.id, {
    mobile: [api.change_school_mobile_subscription, APP],
    email: [api.change_school_email_subscription, MAIL],
  }),
  lm: target('landmarkFollowings', ({ landmark }) => landmark.id, {
    mobile: [api.change_landmark_mobile_subscription, APP],
    email: [api.change_landmark_email_subscription, MAIL],
  }),
  pt: target('publicTransportStopFollowings', ({ public_transport_stop }) => public_transport_stop.id, {
    mobile: [api.change_public_transport_mobile_subscription, APP],
    email: [api.change_public_transport_email_subscription, MAIL],
  }),
  st: target('streetFollowings', ({ domivera_street }) => domivera_street.id, {
    mobile: [api.change_street_mobile_subscription, APP],
    email: [api.change_street_email_subscription, MAIL],
  }),
  sp: target('specialCategoriesFollowings', ({ special_category_type }) => special_category_type, {
    mobile: [api.change_special_category_mobile_subscription, APP],
  }),
  ls: target('savedListingSearches', ({ id }) => id, {
    mobile: [ListingSearchModel.change_neighbourhood_mobile_subscription, 'mobile_notification_frequency_identifier'],
    email: [ListingSearchModel.change_neighbourhood_email_subscription, 'email_notification_frequency_identifier'],
  }),
}
