import { recordSent } from './sent'

const handlers: (() => boolean)[] = []

function handleKey(event: KeyboardEvent): void {
  // While a word is being composed, Escape belongs to the input method.
  if (event.key !== 'Escape' || event.isComposing) return
  for (const handler of [...handlers].reverse()) if (handler()) return
}

/** The Escape key is the browser's back button. Heard on its way in: text fields let no key out. */
export function onBackButton(handler: () => boolean): () => void {
  if (handlers.length === 0 && typeof window !== 'undefined') window.addEventListener('keydown', handleKey, true)
  handlers.push(handler)
  let isHeld = true
  return () => {
    if (!isHeld) return
    isHeld = false
    handlers.splice(handlers.lastIndexOf(handler), 1)
    if (handlers.length === 0 && typeof window !== 'undefined') window.removeEventListener('keydown', handleKey, true)
  }
}

export const exitApp = (): void => recordSent('phone', 'exitApp')
