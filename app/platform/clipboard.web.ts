/*
 * Copies text in the browser; a refused write gives false, not an error.
 */
import { recordSent } from './sent'

export async function copyText(text: string): Promise<boolean> {
  recordSent('clipboard', 'copyText', text)
  try {
    await navigator.clipboard.writeText(text)
    return true
  } catch {
    return false
  }
}
