import { CityContext } from '../../core/contexts/CityContext'
import { UserContext } from '../../core/contexts/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { loadGuard, presentSession } from '../../core/session/loadGuard'
import { serviceAddress } from '../../core/web/serviceAddress'
import type { Channel, FollowingItemSubscriptionSetting, FrequencyCode } from './FollowingItemSubscriptionSetting'
import { type FrequencyTarget, frequencyTargets } from './frequencyTargets'

/** Merges what changed into the caller's record of market news. */
export type SetNotificationSettings = (change: (previous: Record<string, boolean>) => Record<string, boolean>) => void

/** Sends how often an item notifies the user, and notes it once the service has taken it. Rejects when it hasn't. */
export async function changeFrequency(
  { id, type, operation }: FollowingItemSubscriptionSetting,
  channel: Channel,
  frequency: FrequencyCode,
  setNotificationSettingsObj?: SetNotificationSettings,
): Promise<void> {
  if (type === 'mn') {
    if (!operation) return
    const isOn = frequency === 'on'
    await sendOperation(operation[isOn ? 'enable' : 'disable'][channel === 'mobile' ? 0 : 1])
    setNotificationSettingsObj?.((previous) => ({ ...previous, [operation.frequency[channel]]: isOn }))
    return
  }
  const target = frequencyTargets[type]
  const sameSession = loadGuard(presentSession)
  await target.send[channel]?.(id, frequency)
  const member = target.member[channel]
  if (member && sameSession()) changeRecord(target, id, { [member]: frequency === 'off' ? null : frequency })
}

/** Changes one record of a list the user's data holds; a list that isn't loaded stays so. */
export function changeRecord({ list, idOf }: FrequencyTarget, id: number | string, changes: object): void {
  const records = UserContext.getState()[list] as object[] | null
  if (!records) return
  UserContext.setState({
    [list]: records.map((record) => (String(idOf(record)) === String(id) ? { ...record, ...changes } : record)),
  })
}

const sendOperation = (name: string) =>
  AuthenticationUtils.ajax_with_auth_promise({
    url: serviceAddress(['my', 'notifications', 'batch_operations']),
    method: 'PATCH',
    data: { city_id: CityContext.getState().currentCity?.id ?? 1, batch_operations: [name] },
  })
