/*
 * Adds a post-initializer that fetches the lowest supported version in every run of the registry
 * and reports whether this app is older. The verdict goes to the caller's setter.
 */
import { device } from '../../platform/device'
import { ajax_with_promise } from '../web/ajax_with_promise'
import { serviceAddress } from '../web/serviceAddress'
import { AppInitializers } from './AppInitializers'
import { isOlderVersion } from './isOlderVersion'
import { loadAhead } from './loadAhead'
import { loadAgainWhenConnected } from './loadAgainWhenConnected'

/** Asks the service for the lowest version it still supports. */
export const MandatoryUpgradeCheck = {
  showDialogIfMandatoryUpgradeRequired: (version: string | null | undefined) => isOlderVersion(device.version, version),

  add_initializer(setShowMandatoryUpdateDialog: (show: boolean) => void): void {
    const load = loadAgainWhenConnected(async () => {
      const url = serviceAddress(['minimum_supported_version'])
      const reply = await ajax_with_promise<{ android_version?: string }>({ url })
      // Without a reply the setter is not called, so what it was last told stands.
      if (!reply) return
      setShowMandatoryUpdateDialog(MandatoryUpgradeCheck.showDialogIfMandatoryUpgradeRequired(reply.android_version))
    })
    // A rejection let through would end the registry's wait for the other stores early.
    AppInitializers.add_post_initializer(() => loadAhead('others', load).catch(() => undefined))
  },
}
