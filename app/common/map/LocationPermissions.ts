/*
 * Checks the position permission, asks the user for it if need be, and then either runs an action
 * or offers the settings with a text that fits what is missing.
 */
import { t } from '../../core/i18n'
import { checkPositionPermission, type PositionPermission, requestPositionPermission } from '../../platform/position'
import { offerSettings } from '../blocks/sheets/offerSettings'

const isHeld = (permission: PositionPermission) => permission === 'granted' || permission === 'limited'

export const LocationPermissions = {
  /** Asks the user nothing. */
  checkIfLocationServicesEnabled: checkPositionPermission,

  /** Runs the action once the position may be used, and else says what is missing. */
  async executeWithLocationPermissions(action: () => void): Promise<void> {
    try {
      const permission = await checkPositionPermission()
      // Only 'denied' leads to a request. If that is refused too, `permission` still reads
      // 'denied', so the next branch offers to allow the location.
      if (isHeld(permission) || (permission === 'denied' && isHeld(await requestPositionPermission()))) action()
      else if (permission === 'denied')
        offerSettings(t('commons.permissions.location_permission_required'), t('commons.permissions.allow_location'))
      else offerSettings(t('commons.permissions.location_disabled'), t('commons.permissions.turn_on_location'))
    } catch {}
  },
}
