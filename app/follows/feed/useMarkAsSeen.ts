import { useEffect } from 'react'

import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { getSeenUntil, type NewsList, setSeenUntil } from './seenNews'

const GLANCE = 3000

/**
 * A list's news counts as seen after a moment on the screen, and when the user goes on before.
 * `shownUntil` is the time up to which the list tells of news; null while it doesn't.
 */
export function useMarkAsSeen(list: NewsList, shownUntil: number | null): void {
  useEffect(() => {
    if (shownUntil === null) return
    const mark = () => {
      // The phone has forgotten what a user saw who signs out.
      if (UserSessionAuthenticationData.has_auth_info() && shownUntil > getSeenUntil(list))
        setSeenUntil(list, shownUntil)
    }
    const timer = setTimeout(mark, GLANCE)
    return () => {
      clearTimeout(timer)
      mark()
    }
  }, [list, shownUntil])
}
