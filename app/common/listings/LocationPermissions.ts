/*
 * Runs an action that needs the user's position, asking for the permission first where that can
 * still help. If it can't be had, an alert says why and offers the way to the phone's settings.
 */
import { t } from '../../core/i18n'
import { showAlert } from '../../platform/alerts'
import { openSettings } from '../../platform/links'
import { checkPositionPermission, type PositionPermission, requestPositionPermission } from '../../platform/position'

/**
 * A limited permission is enough to run the action.
 */
const isHeld = (permission: PositionPermission) => permission === 'granted' || permission === 'limited'

const explain = (title: string, text: string) =>
  showAlert(title, text, [
    { text: t('commons.not_now') },
    { text: t('commons.permissions.open_settings'), onPress: () => void openSettings().catch(() => {}) },
  ])

export const LocationPermissions = {
  /** Asks the user nothing. */
  checkIfLocationServicesEnabled: checkPositionPermission,

  /** Runs the action once the position may be used, and else says what is missing. */
  async executeWithLocationPermissions(action: () => void): Promise<void> {
    // The first answer is kept: after "denied" and a refused request it still reads "denied",
    // which leads to the alert about the missing permission. An answer that is neither held nor
    // "denied" leads to the other alert without asking.
    try {
      const permission = await checkPositionPermission()
      if (isHeld(permission) || (permission === 'denied' && isHeld(await requestPositionPermission()))) action()
      else if (permission === 'denied')
        explain(t('commons.permissions.location_permission_required'), t('commons.permissions.allow_location'))
      else explain(t('commons.permissions.location_disabled'), t('commons.permissions.turn_on_location'))
    } catch {}
  },
}
