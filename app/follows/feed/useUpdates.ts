import { isEqual, isEqualWith, xor } from 'es-toolkit'
import { useEffect, useEffectEvent, useRef } from 'react'

import { currentTab } from '../../core/navigation/navigationRef'
import type { FeedCriteria } from './feedCriteria'
import type { FollowingFilter } from './followingFilter'
import { type NewsList, newsLists } from './seenNews'

/** After this long in another tab the feed starts over, whatever is known of later news. */
const LONG_ABSENCE = 5 * 60_000

/** What the lists tell of, up to the time at which they were started. */
export interface ShownNews {
  criteria: FeedCriteria
  filter: FollowingFilter
  end: number
}

type Options = {
  /** Null while it isn't known what the user follows. */
  criteria: FeedCriteria | null
  filter: FollowingFilter
  isFocused: boolean
  /** Whether the user has news before him, and so a place to lose. */
  isReading: boolean
  /** The lists with news after the given time. */
  newsAfter: (end: number) => NewsList[]
}

export interface Updates {
  /** Those of which there is more. */
  lists: readonly NewsList[]
  show: () => void
}

/** What was unfollowed and followed again has another place in the lists of ids. */
const asksForTheSame = (one: FeedCriteria | undefined, other: FeedCriteria | null): boolean =>
  isEqualWith(one, other, (a: unknown, b: unknown) =>
    Array.isArray(a) && Array.isArray(b) ? xor(a, b).length === 0 : undefined,
  )

/**
 * Starts the feed over when there is more than it shows: at once for a changed filter and for whoever comes from another
 * tab. Whoever is reading keeps his place, and is shown the rest when he wants it.
 */
export function useUpdates(
  shown: ShownNews | null,
  show: (news: ShownNews) => void,
  { criteria, filter, isFocused, isReading, newsAfter }: Options,
): Updates | undefined {
  const start = () => criteria && show({ criteria, filter, end: Date.now() })
  const lists = shown && asksForTheSame(shown.criteria, criteria) ? newsAfter(shown.end) : newsLists
  const isOutdated = lists.length > 0
  const isDue = criteria !== null && isOutdated && (!shown || !isReading || !isEqual(shown.filter, filter))
  const leftForOtherTabAt = useRef<number>(undefined)

  const arrive = useEffectEvent(() => {
    const leftAt = leftForOtherTabAt.current
    if (leftAt !== undefined && (isOutdated || Date.now() - leftAt > LONG_ABSENCE)) start()
  })
  useEffect(() => {
    if (!isFocused) return
    arrive()
    return () => {
      leftForOtherTabAt.current = currentTab() === 'FollowStack' ? undefined : Date.now()
    }
  }, [isFocused])

  const startDue = useEffectEvent(start)
  useEffect(() => {
    if (isFocused && isDue) startDue()
  }, [isFocused, isDue])

  return criteria && isOutdated && !isDue ? { lists, show: start } : undefined
}
