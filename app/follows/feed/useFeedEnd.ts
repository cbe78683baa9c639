import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { currentTab } from '../../core/navigation/navigationRef'

const MINUTE = 60_000
/** After a look at a listing the lists go on where they were; after this long they start over. */
const LONG_ABSENCE = 5 * MINUTE

type Options = {
  criteria: unknown
  isFocused: boolean
  /** Whether there is news after the given time. */
  hasNewsAfter: (end: number) => boolean
}

/**
 * The time up to which the lists tell of news: that of their loading, which they start when the criteria change and when
 * the user comes back to later news from another tab. Null before the first.
 */
export function useFeedEnd({ criteria, isFocused, hasNewsAfter }: Options): number | null {
  const wanted = criteria ? JSON.stringify(criteria) : null
  const [feed, setFeed] = useState<{ criteria: string; end: number }>()
  const left = useRef({ at: 0, forOtherTab: false })

  const arrive = useEffectEvent(() => {
    const { at, forOtherTab } = left.current
    const isOutdated =
      feed?.criteria !== wanted || Date.now() - at > LONG_ABSENCE || (forOtherTab && hasNewsAfter(feed.end))
    if (wanted !== null && isOutdated) setFeed({ criteria: wanted, end: Date.now() })
  })
  useEffect(() => {
    if (!isFocused) return
    arrive()
    return () => {
      left.current = { at: Date.now(), forOtherTab: currentTab() !== 'FollowStack' }
    }
  }, [isFocused, wanted])

  return feed && feed.criteria === wanted ? feed.end : null
}
