import { inTurn } from '../../core/web/inTurn'
import { FollowingsApi } from '../followings/FollowingsApi'
import { changeRecord } from './changeFrequency'
import type {
  FollowingItemSubscriptionSetting,
  FollowingItemType,
  PlaceFollowChoices,
  PlaceType,
} from './FollowingItemSubscriptionSetting'
import { frequencyTargets } from './frequencyTargets'

export type PlaceSetting = FollowingItemSubscriptionSetting & { type: PlaceType; id: number }

export const isPlaceType = (type: FollowingItemType): type is PlaceType => ['br', 'bc', 'nr', 'nc'].includes(type)

export const followTypeOf = (type: PlaceType) => (type === 'br' || type === 'nr' ? 'residential' : 'commercial')
const isBuilding = (type: PlaceType) => type === 'br' || type === 'bc'

/** What the user hears of a place, as its record says. */
export function choicesIn(type: PlaceType, record: object): PlaceFollowChoices {
  const isOn = (content: string) =>
    Boolean((record as Record<string, unknown>)[`is_following_for_${followTypeOf(type)}_${content}_content`])
  return {
    rental: isOn('rental'),
    sale: isOn('sale'),
    transactions: isOn('rental_transactions') || isOn('sale_transactions'),
  }
}

const flagsOf = (type: PlaceType, { rental, sale, transactions }: PlaceFollowChoices) => {
  const prefix = `is_following_for_${followTypeOf(type)}`
  return {
    [`${prefix}_rental_content`]: rental,
    [`${prefix}_sale_content`]: sale,
    [`${prefix}_rental_transactions_content`]: transactions,
    [`${prefix}_sale_transactions_content`]: transactions,
  }
}

export async function saveChoices({ id, type }: PlaceSetting, choices: PlaceFollowChoices): Promise<void> {
  const { rental, sale, transactions } = choices
  const options = { rental, sale, rental_transactions: transactions, sale_transactions: transactions }
  const send = isBuilding(type)
    ? FollowingsApi.update_building_follow_setting
    : FollowingsApi.update_neighbourhood_follow_setting
  await inTurn(`${type} ${id}`, () => send(id, followTypeOf(type), options))
  changeRecord(frequencyTargets[type], id, flagsOf(type, choices))
}

/**
 * A record whose place was unfollowed stays in its list, marked, until the list is loaded anew, so that the place can be
 * followed again where it stands. It holds what a new following starts with.
 */
export async function setPlaceFollowed({ id, type }: PlaceSetting, isFollowed: boolean): Promise<void> {
  const followType = followTypeOf(type)
  const { follow_building, unfollow_building, follow_neighbourhood, unfollow_neighbourhood } = FollowingsApi
  const [follow, unfollow] = isBuilding(type)
    ? [follow_building, unfollow_building]
    : [follow_neighbourhood, unfollow_neighbourhood]
  await inTurn(`${type} ${id}`, () => (isFollowed ? follow : unfollow)(id, followType))
  const { mobile, email } = frequencyTargets[type].member
  changeRecord(frequencyTargets[type], id, {
    ...flagsOf(type, { rental: true, sale: true, transactions: true }),
    [mobile!]: 'daily',
    [email!]: 'daily',
    [`temp_${followType}_unfollowed`]: !isFollowed,
  })
}
