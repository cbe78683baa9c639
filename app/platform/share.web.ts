/*
 * Shares through the browser's own sheet, or copies the text where there is none; the request is
 * noted first either way.
 */
import { copyText } from './clipboard'
import { recordSent } from './sent'
import type { ShareOutcome } from './share'

export type { ShareOutcome }

export async function shareText(message: string, title?: string): Promise<ShareOutcome> {
  recordSent('share', 'shareText', message, title)
  if (typeof navigator === 'undefined' || !navigator.share) return (await copyText(message)) ? 'copied' : 'failed'
  try {
    await navigator.share({ text: message, title })
    return 'shared'
  } catch (error) {
    // Browsers reject with `AbortError` when the user closes the sheet.
    return (error as Error).name === 'AbortError' ? 'dismissed' : 'failed'
  }
}
