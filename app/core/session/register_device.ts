/*
 * Sends a device registration 300 ms after the last call of a burst. Token, language and session
 * are read when that wait is over, so a sign-in meanwhile still counts. Callers get neither result
 * nor error, as a failed request is dropped silently.
 */
import { debounce } from 'es-toolkit'

import { device } from '../../platform/device'
import { AppConfig } from '../config/AppConfig'
import { getLocale } from '../i18n'
import { serviceAddress } from '../web/serviceAddress'
import { ajax_with_optional_auth_promise } from './sessionCalls'

/** Tells the service this device's push token and language, once for a burst of calls. */
export const register_device = debounce(() => {
  const { fcmToken } = AppConfig.vars
  // Nothing is tried again later: once there is a token, somebody has to call anew.
  if (!fcmToken) return
  ajax_with_optional_auth_promise({
    url: serviceAddress(['mobile', 'devices', 'registrations']),
    method: 'POST',
    data: {
      mobile_device_registration: {
        os_name: 'android',
        version: String(device.apiLevel),
        app_id: device.bundleId,
        app_version: device.version,
        device_token: fcmToken,
        fcm_token: fcmToken,
        last_used_locale: getLocale(),
      },
    },
  }).catch(() => undefined)
}, 300)
