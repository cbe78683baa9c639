import { startTransition, useEffect, useState } from 'react'

/** A little longer than a menu slides down or a screen comes in. */
const OPENING_TIME = 400

/**
 * How many of a page's parts to build: at first those that show, then, once the page has opened, the others one by one,
 * so that neither the opening nor a finger has to wait for all of them.
 */
export function useBuiltParts(first: number, total: number): number {
  const [count, setCount] = useState(first)
  useEffect(() => {
    if (count >= total) return
    const buildNext = () => startTransition(() => setCount(count + 1))
    const timer = setTimeout(buildNext, count === first ? OPENING_TIME : 0)
    return () => clearTimeout(timer)
  }, [count, first, total])
  return Math.min(Math.max(count, first), total)
}
