import { debounce } from 'es-toolkit'
import { startTransition } from 'react'

/** While a list is flung along, new cards come in faster than this. */
const REST = 300

const waiting = new Set<() => void>()

const callAll = debounce(() => {
  const callbacks = [...waiting]
  waiting.clear()
  startTransition(() => callbacks.forEach((callback) => callback()))
}, REST)

/** Calls back once no other card has come in for a moment. Returns what calls it off. */
export function whenCardsRest(callback: () => void): () => void {
  waiting.add(callback)
  callAll()
  return () => void waiting.delete(callback)
}
