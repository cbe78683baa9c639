import { delay } from 'es-toolkit'

import { t } from '../../core/i18n'
import { shareText } from '../../platform/share'
import { showToast } from '../blocks/sheets/toast'
import { sendOnce } from '../feedback/useSend'

/** The other app takes this long to cover what was tapped. */
const COVERING_MS = 600

export const tellCopied = () => showToast(t('commons.copied_to_clipboard'))

/** Whatever hands something to another app; a double tap does it once. */
export const shareOnce = (share: () => Promise<unknown>): Promise<void> =>
  sendOnce('share', async () => {
    await share()
    await delay(COVERING_MS)
  })

/** The phone's own choice of where to send a message. */
export const openShareSheet = (message: string): Promise<void> =>
  shareOnce(async () => {
    const title = t('functional_popups.shares.share_listing')
    if ((await shareText(message, title)) === 'copied') tellCopied()
  })
