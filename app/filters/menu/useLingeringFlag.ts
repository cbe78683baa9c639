import { useEffect, useRef, useState } from 'react'

/** Follows `flag`, but once up stays up for at least `leastTime` ms, counted from the start of a burst. */
export function useLingeringFlag(flag: boolean, leastTime: number): boolean {
  const [lingers, setLingers] = useState(flag)
  if (flag && !lingers) setLingers(true)

  const startedAt = useRef<number | null>(null)
  useEffect(() => {
    if (flag) {
      if (startedAt.current === null) startedAt.current = performance.now()
      return
    }
    if (startedAt.current === null) return
    const timer = setTimeout(
      () => {
        startedAt.current = null
        setLingers(false)
      },
      Math.max(0, startedAt.current + leastTime - performance.now()),
    )
    return () => clearTimeout(timer)
  }, [flag, leastTime])

  return flag || lingers
}
