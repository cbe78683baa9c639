import { network } from '../../platform/network'
import { AppConfig } from '../config/AppConfig'
import { ajax_with_promise } from '../web/ajax_with_promise'

interface Geolocation {
  countryCode?: string
  city?: string
  isp?: string
}

/** The value of `user_location_country`: the word null until the country is known. */
export const deviceCountry = () => String(AppConfig.vars.deviceLocationCountryCode)

let detecting: Promise<void> | undefined

/** Finds out where the device is and how it is connected, without asking for the location permission. */
export const DeviceLocationUtils = {
  /** Whoever asks meanwhile waits for the same look-up. */
  detect_and_set_device_info_and_location(): Promise<void> {
    detecting ??= detect().finally(() => (detecting = undefined))
    return detecting
  },

  /** Where the world's map tiles can't be reached, the device counts as being in mainland China. */
  async check_if_global_google_reachable(): Promise<void> {
    try {
      await ajax_with_promise({
        url: `${AppConfig.MAP_TILE_PROBE_URL}/vt?x=0&y=0&z=0&scale=0.125`,
        contentType: 'image/png',
        timeout: 3000,
        retry: 0,
      })
    } catch {
      AppConfig.vars.deviceLocationCountryCode = 'CN'
    }
  },
}

async function detect(): Promise<void> {
  // The start-up waits for this; without a limit a mute server would hold it up for ever.
  const lookUp = ajax_with_promise<Geolocation>({
    url: `${AppConfig.IP_GEOLOCATION_URL}/json`,
    timeout: 10_000,
    retry: 0,
  })
  const place = await lookUp.catch(() => null)
  if (place?.countryCode) {
    AppConfig.vars.deviceLocationCountryCode = place.countryCode
    AppConfig.vars.deviceLocationCity = place.city || '-N/A-'
    AppConfig.vars.userISP = place.isp ?? null
  } else {
    await DeviceLocationUtils.check_if_global_google_reachable()
  }
  void storeNetworkType()
}

async function storeNetworkType(): Promise<void> {
  try {
    AppConfig.vars.networkType = await network.connectionType()
  } catch {
    // The type is only quoted in feedback e-mails.
  }
}
