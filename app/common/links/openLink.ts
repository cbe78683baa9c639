import { openURL } from '../../platform/links'

const HANDED_OVER = new Set(['http', 'https', 'tel', 'sms', 'mailto', 'whatsapp', 'market', 'geo'])

/** The address that may be handed to the phone, or null. The app's own links never may: they would come back for ever. */
export function outsideLink(address: string | null | undefined): string | null {
  const trimmed = address?.trim() ?? ''
  const full = trimmed.startsWith('//') ? `https:${trimmed}` : trimmed
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(full)?.[1]?.toLowerCase()
  return scheme && HANDED_OVER.has(scheme) ? full : null
}

/** Opens an address outside the app; false when it may not be opened or nothing opens it. */
export async function openLink(address: string | null | undefined): Promise<boolean> {
  const url = outsideLink(address)
  if (!url) return false
  try {
    await openURL(url)
    return true
  } catch {
    return false
  }
}
