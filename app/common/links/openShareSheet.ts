import { t } from '../../core/i18n'
import { shareText } from '../../platform/share'
import { showToast } from '../blocks/sheets/toast'

export const tellCopied = () => showToast(t('commons.copied_to_clipboard'))

/** The phone's own choice of where to send a message. */
export async function openShareSheet(message: string) {
  if ((await shareText(message, t('functional_popups.shares.share_listing'))) === 'copied') tellCopied()
}
