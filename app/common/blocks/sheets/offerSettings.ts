import { t } from '../../../core/i18n'
import { showAlert } from '../../../platform/alerts'
import { openSettings } from '../../../platform/links'

/** Says which permission is missing, with the way to the phone's settings. */
export const offerSettings = (title: string | null, text: string): void =>
  showAlert(title, text, [
    { text: t('commons.not_now') },
    { text: t('commons.permissions.open_settings'), onPress: () => void openSettings().catch(() => {}) },
  ])
