import { useEffect, useEffectEvent } from 'react'

import { loadGuard, presentSession } from '../../core/session/loadGuard'
import { getSeenUntil, setSeenUntil } from './seenNews'

const GLANCE = 3000

type Options = {
  /** The time up to which the lists on the screen tell of news; null while they don't. */
  shownUntil: number | null
  onSeen: () => void
}

/** News counts as seen after a moment on the screen, and when the user goes on before. */
export function useMarkAsSeen({ shownUntil, onSeen }: Options): void {
  const tell = useEffectEvent(onSeen)
  useEffect(() => {
    if (shownUntil === null) return
    const sameSession = loadGuard(presentSession)
    const mark = () => {
      if (!sameSession() || shownUntil <= getSeenUntil()) return
      setSeenUntil(shownUntil)
      tell()
    }
    const timer = setTimeout(mark, GLANCE)
    return () => {
      clearTimeout(timer)
      mark()
    }
  }, [shownUntil])
}
