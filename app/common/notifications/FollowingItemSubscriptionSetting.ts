import type { Channel, FollowedType, ItemId } from '../followings/followedKinds'

/** Besides what can be followed: a saved search, or market news. */
export type FollowingItemType = FollowedType | 'ls' | 'mn'

/** "on" and "off" for market news; off is null for all others, who may say "off", too. */
export type FrequencyCode = 'daily' | 'weekly' | 'on' | 'off'

/** What the notification sheet is to change. A channel that is missing isn't offered. */
export interface FollowingItemSubscriptionSetting {
  id: ItemId
  type: FollowingItemType
  mobile?: FrequencyCode | null
  email?: FrequencyCode | null
  /** Of a place. */
  name?: string
  /** Of market news: the operations of the app channel and the e-mail channel, and the members that hold their state. */
  operation?: { enable: [string, string]; disable: [string, string]; frequency: Record<Channel, string> }
}
