import type { Id } from '../../core/records'
import type { FollowChoices } from '../followings/followedPlaces'
import type { FollowType } from '../followings/FollowingsApi'

/** Buildings and neighbourhoods, each for residential or commercial content. */
export type PlaceType = 'br' | 'bc' | 'nr' | 'nc'

/**
 * Besides places: a country, school, landmark, public transport stop, street, special category, saved search, or
 * market news.
 */
export type FollowingItemType = PlaceType | 'co' | 'sc' | 'lm' | 'pt' | 'st' | 'sp' | 'ls' | 'mn'

export type Channel = 'mobile' | 'email'

/** "on" and "off" for market news; off is null for all others, who may say "off", too. */
export type FrequencyCode = 'daily' | 'weekly' | 'on' | 'off'

/** What the notification sheet is to change. A channel that is missing isn't offered. */
export interface FollowingItemSubscriptionSetting {
  id: Id | string
  type: FollowingItemType
  mobile?: FrequencyCode | null
  email?: FrequencyCode | null
  /** Of a place. */
  name?: string
  /** Given when the place has just been followed: the sheet then opens on what to hear of. */
  follow_type?: FollowType
  following?: FollowChoices
  unfollow_status?: boolean
  /** Of market news: the operations of the app channel and the e-mail channel, and the members that hold their state. */
  operation?: { enable: [string, string]; disable: [string, string]; frequency: Record<Channel, string> }
}
