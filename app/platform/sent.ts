declare global {
  var __sent: { service: string; call: string; args: unknown[] }[] | undefined
}

const KEPT = 500

/** Notes what an outside service would have been sent, for browser journeys to look at (`__sent`). */
export function recordSent(service: string, call: string, ...args: unknown[]): void {
  const sent = (globalThis.__sent ??= [])
  sent.push({ service, call, args })
  if (sent.length > KEPT) sent.shift()
}

/**
 * Events that the browser has none of its own for. A journey sends one with
 * `dispatchEvent(new CustomEvent('phone:url', { detail: 'domivera://…' }))`.
 */
export function onPhoneEvent<Detail>(name: string, listener: (detail: Detail) => void): () => void {
  if (typeof window === 'undefined') return () => {}
  const handle = (event: Event) => listener((event as CustomEvent<Detail>).detail)
  window.addEventListener(`phone:${name}`, handle)
  return () => window.removeEventListener(`phone:${name}`, handle)
}
