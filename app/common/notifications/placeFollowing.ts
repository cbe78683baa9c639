import { choiceFlags, type FollowChoices, type Place, sendFollowed } from '../followings/followedPlaces'
import { changeRecord } from './changeFrequency'
import type { FollowingItemSubscriptionSetting, FollowingItemType, PlaceType } from './FollowingItemSubscriptionSetting'
import { frequencyTargets } from './frequencyTargets'

export type PlaceSetting = FollowingItemSubscriptionSetting & { type: PlaceType; id: number }

export const isPlaceType = (type: FollowingItemType): type is PlaceType => ['br', 'bc', 'nr', 'nc'].includes(type)

export const followTypeOf = (type: PlaceType) => (type === 'br' || type === 'nr' ? 'residential' : 'commercial')

/** What the user hears of a place, as its record says. */
export function choicesIn(type: PlaceType, record: object): FollowChoices {
  const isOn = (content: string) =>
    Boolean((record as Record<string, unknown>)[`is_following_for_${followTypeOf(type)}_${content}_content`])
  return {
    rental: isOn('rental'),
    sale: isOn('sale'),
    transactions: isOn('rental_transactions') || isOn('sale_transactions'),
  }
}

export const placeOf = ({ id, type, name = '' }: PlaceSetting): Place => ({
  type: type === 'br' || type === 'bc' ? 'building' : 'neighbourhood',
  id,
  name,
  follow_type: followTypeOf(type),
})

/**
 * A record whose place was unfollowed stays in its list, marked, until the list is loaded anew, so that the place can be
 * followed again where it stands. It holds what a new following starts with.
 */
export async function setPlaceFollowed(setting: PlaceSetting, isFollowed: boolean): Promise<void> {
  const { id, type } = setting
  await sendFollowed(placeOf(setting), isFollowed)
  const { mobile, email } = frequencyTargets[type].member
  changeRecord(frequencyTargets[type], id, {
    ...choiceFlags(followTypeOf(type), { rental: true, sale: true, transactions: true }),
    [mobile!]: 'daily',
    [email!]: 'daily',
    [`temp_${followTypeOf(type)}_unfollowed`]: !isFollowed,
  })
}
