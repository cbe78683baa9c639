import { useEffect, useEffectEvent, useRef, useState } from 'react'

const MINUTE = 60_000
/** After a look at a listing the lists go on where they were; after this long they start over. */
const LONG_ABSENCE = 5 * MINUTE

type Options = { criteria: unknown; isFocused: boolean; hasNews: boolean }

/**
 * The time up to which the lists tell of news: that of their loading, which they start when the criteria change and when
 * the user comes back to news. Null before the first.
 */
export function useFeedEnd({ criteria, isFocused, hasNews }: Options): number | null {
  const wanted = criteria ? JSON.stringify(criteria) : null
  const [feed, setFeed] = useState<{ criteria: string; end: number }>()
  const leftAt = useRef(0)

  const arrive = useEffectEvent(() => {
    const isOutdated = feed?.criteria !== wanted || hasNews || Date.now() - leftAt.current > LONG_ABSENCE
    if (wanted !== null && isOutdated) setFeed({ criteria: wanted, end: Date.now() })
  })
  useEffect(() => {
    if (!isFocused) return
    arrive()
    return () => {
      leftAt.current = Date.now()
    }
  }, [isFocused, wanted])

  return feed && feed.criteria === wanted ? feed.end : null
}
