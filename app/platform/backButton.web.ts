import { recordSent } from './sent'

const handlers: (() => boolean)[] = []

function handleKey(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return
  for (const handler of [...handlers].reverse()) if (handler()) return
}

/** The Escape key is the browser's back button. */
export function onBackButton(handler: () => boolean): () => void {
  if (handlers.length === 0 && typeof window !== 'undefined') window.addEventListener('keydown', handleKey)
  handlers.push(handler)
  let isHeld = true
  return () => {
    if (!isHeld) return
    isHeld = false
    handlers.splice(handlers.lastIndexOf(handler), 1)
    if (handlers.length === 0 && typeof window !== 'undefined') window.removeEventListener('keydown', handleKey)
  }
}

export const exitApp = (): void => recordSent('phone', 'exitApp')
