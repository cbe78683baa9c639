import { onPhoneEvent, recordSent } from './sent'

const WEB = /^https?:/i
const HANDED_OVER = /^(https?|mailto|tel|sms):/i

export async function openURL(url: string): Promise<void> {
  recordSent('links', 'openURL', url)
  if (!HANDED_OVER.test(url)) throw new Error('Nothing here opens this address')
  if (typeof window === 'undefined') return
  if (WEB.test(url)) window.open(url, '_blank', 'noopener,noreferrer')
  else window.location.assign(url)
}

export async function openSettings(): Promise<void> {
  recordSent('links', 'openSettings')
}

/** The page's own address is no link into the app; one can be given as its `link` parameter. */
export async function takeLaunchURL(): Promise<string | null> {
  return typeof window === 'undefined' ? null : new URLSearchParams(window.location.search).get('link')
}

export const onURL = (listener: (url: string) => void): (() => void) => onPhoneEvent('url', listener)
