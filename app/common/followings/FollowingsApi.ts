/*
 * Builds the requests that start, stop and adjust followings, all of which go through `send` with
 * the user's session. `placeCalls` and `memberCalls` make the calls for two shapes of request, and
 * `FollowingsApi` gives them the names under which the rest of the app uses them. Special
 * categories fit neither shape and are written out. Nothing here changes the held lists; whoever
 * calls has to do that.
 */
import type { Id, SpecialCategoryType } from '../../core/records'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { serviceAddress } from '../../core/web/serviceAddress'

/** Which content of a building or neighbourhood is followed; each on its own. */
export type FollowType = 'residential' | 'commercial'

/**
 * Rental and sale transactions are separate here, though the user has a single choice for both,
 * which is sent as the same value twice.
 */
export interface FollowOptions {
  rental: boolean
  sale: boolean
  rental_transactions: boolean
  sale_transactions: boolean
}

type Frequency = 'daily' | 'weekly' | 'off'

const APP = 'update_app_notifications_subscription'
const EMAIL = 'update_email_notifications_subscription'

/**
 * Takes the path in pieces below `my/following`: `['buildings', 7, 'update_follow_options']`
 * becomes `/my/following/buildings/7/update_follow_options`. Starting to follow is a POST, every
 * other change a PATCH.
 */
const send = (method: 'POST' | 'PATCH', path: (string | number)[], data?: object) =>
  AuthenticationUtils.ajax_with_auth_promise({ url: serviceAddress(['my', 'following', ...path]), method, data })

/** Named in the body to start and stop, in the path for the rest. */
function placeCalls(kind: 'buildings' | 'neighbourhoods') {
  // Takes the last piece of the path first, so that the app and email calls differ in nothing
  // else.
  const setFrequency = (action: string) => (id: Id, follow_type: FollowType, frequency: Frequency) =>
    send('PATCH', [kind, id, action], { follow_type, frequency })
  // `follow_type` is in every body, since the same id can be followed for residential and
  // commercial content separately.
  return {
    follow: (id: Id, follow_type: FollowType) => send('POST', [kind], { id, follow_type }),
    unfollow: (id: Id, follow_type: FollowType) => send('PATCH', [kind, 'unfollow'], { id, follow_type }),
    setOptions: (id: Id, follow_type: FollowType, follow_options: FollowOptions) =>
      send('PATCH', [kind, id, 'update_follow_options'], { follow_type, follow_options }),
    setAppFrequency: setFrequency(APP),
    setEmailFrequency: setFrequency(EMAIL),
  }
}

/** Named in the body, under the given member, by every call. */
function memberCalls<Name extends Id | string>(kind: string, member: string) {
  // For countries, the email call with 'Japan' and 'off' sends `{ country_name_en: 'Japan',
  // frequency: 'off' }`; the name isn't in the path, unlike the id of a place.
  const setFrequency = (action: string) => (name: Name, frequency: Frequency) =>
    send('PATCH', [kind, action], { [member]: name, frequency })
  return {
    follow: (name: Name) => send('POST', [kind], { [member]: name }),
    unfollow: (name: Name) => send('PATCH', [kind, 'unfollow'], { [member]: name }),
    setAppFrequency: setFrequency(APP),
    setEmailFrequency: setFrequency(EMAIL),
  }
}

/**
 * The kind is itself the piece of the path, so it has to be spelled as the web service spells it.
 */
const buildings = placeCalls('buildings')
const neighbourhoods = placeCalls('neighbourhoods')
/**
 * Countries go by their English name, the others below by an id.
 */
const countries = memberCalls<string>('countries', 'country_name_en')
const schools = memberCalls<Id>('schools', 'city_school_id')
const landmarks = memberCalls<Id>('landmarks', 'landmark_id')
const stops = memberCalls<Id>('public_transport_stops', 'public_transport_stop_id')
const streets = memberCalls<Id>('streets', 'street_id')

/** Changes what the signed-in user follows. The followings stores read it. */
export const FollowingsApi = {
  follow_building: buildings.follow,
  unfollow_building: buildings.unfollow,
  update_building_follow_setting: buildings.setOptions,
  change_building_mobile_subscription: buildings.setAppFrequency,
  change_building_email_subscription: buildings.setEmailFrequency,

  follow_neighbourhood: neighbourhoods.follow,
  unfollow_neighbourhood: neighbourhoods.unfollow,
  update_neighbourhood_follow_setting: neighbourhoods.setOptions,
  change_neighbourhood_mobile_subscription: neighbourhoods.setAppFrequency,
  change_neighbourhood_email_subscription: neighbourhoods.setEmailFrequency,

  follow_country: countries.follow,
  unfollow_country: countries.unfollow,
  change_country_mobile_subscription: countries.setAppFrequency,
  change_country_email_subscription: countries.setEmailFrequency,

  follow_school: schools.follow,
  unfollow_school: schools.unfollow,
  change_school_mobile_subscription: schools.setAppFrequency,
  change_school_email_subscription: schools.setEmailFrequency,

  follow_landmark: landmarks.follow,
  unfollow_landmark: landmarks.unfollow,
  change_landmark_mobile_subscription: landmarks.setAppFrequency,
  change_landmark_email_subscription: landmarks.setEmailFrequency,

  follow_station: stops.follow,
  unfollow_station: stops.unfollow,
  change_public_transport_mobile_subscription: stops.setAppFrequency,
  change_public_transport_email_subscription: stops.setEmailFrequency,

  follow_street: streets.follow,
  unfollow_street: streets.unfollow,
  change_street_mobile_subscription: streets.setAppFrequency,
  change_street_email_subscription: streets.setEmailFrequency,

  // The category is in the path even to start and stop, so these two calls send no data.
  follow_special_categories: (category: SpecialCategoryType) => send('POST', ['special_categories', category]),
  unfollow_special_categories: (category: SpecialCategoryType) =>
    send('PATCH', ['special_categories', category, 'unfollow']),
  // Only the app frequency can be set for a special category; there is no call for email.
  change_special_category_mobile_subscription: (category: SpecialCategoryType, frequency: Frequency) =>
    send('PATCH', ['special_categories', category, APP], { frequency }),
}
