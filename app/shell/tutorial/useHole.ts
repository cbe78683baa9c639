import { isEqual } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import type { View } from 'react-native'

import { findHole, type Hole } from '../../common/tutorial/highlightTargets'

/** The place of a step's element in the overlay, frame by frame: steps scroll pages and turn tabs as they begin. */
export function useHole(id: string) {
  const overlay = useRef<View>(null)
  const [hole, setHole] = useState<Hole | null>(null)
  useEffect(() => {
    let frame = 0
    const follow = () => {
      const next = overlay.current && findHole(id, overlay.current)
      setHole((current) => (isEqual(current, next) ? current : next))
      frame = requestAnimationFrame(follow)
    }
    follow()
    return () => cancelAnimationFrame(frame)
  }, [id])
  return [overlay, hole] as const
}
