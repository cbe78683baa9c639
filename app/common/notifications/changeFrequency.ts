/*
 * Sends a new notification frequency for one item and channel, then updates what the app holds.
 * Market news go out as a named batch operation, and the caller's record is changed through a
 * callback. Everything else is sent by the function its kind names for the channel, and the
 * matching record in UserContext is changed afterwards. If the service no longer knows the item,
 * the app's lists are brought up to date and the user is told, instead of an error being thrown.
 */
import { CityContext } from '../../core/stores/CityContext'
import { UserContext } from '../../core/stores/UserContext'
import { ListingSearchModel } from '../../core/models/ListingSearchModel'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { inTurn } from '../../core/web/inTurn'
import { serviceAddress } from '../../core/web/serviceAddress'
import { unlessGone } from '../../core/web/unlessGone'
import { refreshSavedSearches } from '../criteria/refreshSavedSearches'
import { tellDeleted } from '../criteria/tellDeleted'
import { type Channel, followedKinds, type Frequency } from '../followings/followedKinds'
import { keyOf } from '../followings/Followable'
import type { FollowingList } from '../followings/followingLists'
import { idIn } from '../followings/followingRecords'
import { takeForUnfollowed } from '../followings/tellUnfollowed'
import type { FollowingItemSubscriptionSetting, FrequencyCode } from './FollowingItemSubscriptionSetting'

/** Merges what changed into the caller's record of market news. */
export type SetNotificationSettings = (change: (previous: Record<string, boolean>) => Record<string, boolean>) => void

/**
 * For each channel a pair: the function that sends, and the member of the record that holds the
 * frequency.
 */
interface Notifying extends Partial<Record<Channel, Frequency>> {
  list: FollowingList | 'savedListingSearches'
  /**
   * Where a record keeps the id that is compared with the item's.
   */
  member: string
}

const savedSearches: Notifying = {
  list: 'savedListingSearches',
  member: 'id',
  mobile: [ListingSearchModel.change_neighbourhood_mobile_subscription, 'mobile_notification_frequency_identifier'],
  email: [ListingSearchModel.change_neighbourhood_email_subscription, 'email_notification_frequency_identifier'],
}

/**
 * Sends how often an item notifies the user, and notes it once the service has taken it. Rejects when it hasn't; what
 * another phone has unfollowed or deleted goes here, too.
 */
export async function changeFrequency(
  { id, type, name, operation }: FollowingItemSubscriptionSetting,
  channel: Channel,
  frequency: FrequencyCode,
  setNotificationSettingsObj?: SetNotificationSettings,
): Promise<void> {
  if (type === 'mn') {
    // Without operations there is nothing to send, so it resolves and changes nothing.
    if (!operation) return
    const isOn = frequency === 'on'
    // Each pair holds the app channel's operation first and the e-mail channel's second: "off" for
    // email sends disable[1]. If this rejects, the line below isn't reached and the caller's
    // record stays.
    await sendOperation(operation[isOn ? 'enable' : 'disable'][channel === 'mobile' ? 0 : 1])
    setNotificationSettingsObj?.((previous) => ({ ...previous, [operation.frequency[channel]]: isOn }))
    return
  }
  // The computed key picks the pair of the wanted channel, which is missing if the kind doesn't
  // have that channel.
  const { list, member, [channel]: way } = type === 'ls' ? savedSearches : followedKinds[type]
  if (!way) return
  const [send, frequencyMember] = way
  // Resolves to false if the item is gone, and to true once the change is noted. Other failures
  // reject before anything is written.
  const change = async () => {
    if (!(await unlessGone(send(id, frequency)))) return false
    // Read after the wait, so that changes made to the list in the meantime aren't overwritten
    // with an older copy.
    const records = UserContext.getState()[list] as object[] | null
    // The service is sent "off", but the record holds null for it.
    const changes = { [frequencyMember]: frequency === 'off' ? null : frequency }
    // Ids are compared as text, so 5 and "5" match. A list that isn't loaded stays null.
    UserContext.setState({
      [list]:
        records?.map((each) => (String(idIn(each, member)) === String(id) ? { ...each, ...changes } : each)) ?? null,
    })
    return true
  }
  if (type !== 'ls') {
    if (!(await inTurn('followings', keyOf({ type, id }), change))) takeForUnfollowed({ type, id, name })
  } else if (!(await inTurn('savedSearches', `${id}`, change))) {
    // The refresh runs on its own: its failure is swallowed, and the message doesn't wait for it.
    refreshSavedSearches().catch(() => {})
    tellDeleted()
  }
}

/**
 * Operations belong to a city; with none chosen, id 1 is sent.
 */
const sendOperation = (name: string) =>
  AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['my', 'notifications', 'batch_operations']),
    method: 'PATCH',
    data: { city_id: CityContext.getState().currentCity?.id ?? 1, batch_operations: [name] },
  })
