import { startTransition, useEffect, useState } from 'react'

/** A little longer than the menu slides down. */
const OPENING_TIME = 400

/** Turns true once the menu has opened: what can't be seen before is built then, so that the slide stays smooth. */
export function useAfterOpening(): boolean {
  const [isAfter, setIsAfter] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsAfter(true)), OPENING_TIME)
    return () => clearTimeout(timer)
  }, [])
  return isAfter
}
