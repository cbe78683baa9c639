/*
 * Fetches the user's notification settings and passes the reply's data through requireRecord,
 * along with the whole reply and a name for the error.
 */
import { requireRecord } from '../../core/models/requireMember'
import { fetchUserData } from '../../core/session/userData'
import { serviceAddress } from '../../core/web/serviceAddress'
import type { NotificationSettings } from './marketNews'

export async function fetchNotificationSettings(): Promise<NotificationSettings> {
  const errorName = 'fetchNotificationSettings error'
  const reply = await fetchUserData<NotificationSettings>(serviceAddress(['my', 'notifications']))
  return requireRecord(reply?.data, errorName, { data: reply })
}
