import { offerSettings } from '../../common/blocks/sheets/offerSettings'
import { t } from '../../core/i18n'
import { checkCameraPermission, requestCameraPermission } from '../../platform/photoPicker'

export const CameraPermissionUtils = {
  /** Asks the user nothing. */
  checkIfCameraPermissionGranted: checkCameraPermission,

  /** Runs the action once the camera may be used, and else says what is missing. */
  async executeWithCameraPermission(action: () => void): Promise<void> {
    try {
      const present = await checkCameraPermission()
      const permission = present === 'denied' ? await requestCameraPermission() : present
      if (permission === 'granted') action()
      else offerSettings(null, t('commons.permissions.camera_permission_required'))
    } catch {}
  },
}
