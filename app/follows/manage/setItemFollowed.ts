/*
 * Follows or unfollows one item and then updates its record in the store. Neighbourhoods and
 * buildings go to setPlaceFollowed; the other types pick their pair of calls from a table and are
 * marked here.
 */
import { FollowingsApi } from '../../common/followings/FollowingsApi'
import { changeRecord } from '../../common/notifications/changeFrequency'
import type {
  FollowingItemSubscriptionSetting,
  PlaceType,
} from '../../common/notifications/FollowingItemSubscriptionSetting'
import { type FollowedType, frequencyTargets } from '../../common/notifications/frequencyTargets'
import { isPlaceType, type PlaceSetting, setPlaceFollowed } from '../../common/notifications/placeFollowing'
import { inTurn } from '../../core/web/inTurn'

/**
 * The calls take different kinds of ids. A parameter of type never lets all of them fit one table,
 * at the price of a cast where they are called.
 */
type Call = (id: never) => Promise<unknown>

const api = FollowingsApi
/**
 * Typed as a full Record, so a new type that isn't a place won't compile without its two calls.
 */
const calls: Record<Exclude<FollowedType, PlaceType>, { follow: Call; unfollow: Call }> = {
  co: { follow: api.follow_country, unfollow: api.unfollow_country },
  sc: { follow: api.follow_school, unfollow: api.unfollow_school },
  lm: { follow: api.follow_landmark, unfollow: api.unfollow_landmark },
  pt: { follow: api.follow_station, unfollow: api.unfollow_station },
  st: { follow: api.follow_street, unfollow: api.unfollow_street },
  sp: { follow: api.follow_special_categories, unfollow: api.unfollow_special_categories },
}

/** Whatever was unfollowed stays in its list, marked, until the user leaves the screen. Rejects when it wasn't done. */
export async function setItemFollowed(setting: FollowingItemSubscriptionSetting, isFollowed: boolean): Promise<void> {
  const type = setting.type as FollowedType
  if (isPlaceType(type)) return setPlaceFollowed(setting as PlaceSetting, isFollowed)
  const { follow, unfollow } = calls[type]
  // Awaited before the record is touched: if the call rejects, the store stays as it was and the
  // caller gets the error.
  await inTurn(`${type} ${setting.id}`, () => (isFollowed ? follow : unfollow)(setting.id as never))
  const { mobile, email } = frequencyTargets[type].member
  // The email member is written only for types that have one. Following again sets the mark to
  // false.
  changeRecord(frequencyTargets[type], setting.id, {
    [mobile!]: 'daily',
    ...(email && { [email]: 'daily' }),
    temp_unfollowed: !isFollowed,
  })
}
