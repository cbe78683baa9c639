/*
 * Asks the platform whether notifications are permitted and stores the answer; a failure leaves
 * the former one.
 */
import { UserContext } from '../../core/stores/UserContext'
import { pushMessages } from '../../platform/pushMessages'

export async function checkNotificationPermission(): Promise<void> {
  try {
    UserContext.getState().setIsPushNotificationPermissionGranted(await pushMessages.hasPermission())
  } catch {}
}
