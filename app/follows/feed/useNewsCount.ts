import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useLatestRequest } from '../../common/loading/useLatestRequest'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { countNews } from './countNews'
import type { FeedCriteria } from './feedCriteria'
import { type NewsList, newsLists, useSeenUntil } from './seenNews'

const NOTHING: Record<NewsList, number> = { transaction: 0, rental: 0, sale: 0 }

/** While the user goes to and fro between the feed and its listings, a count stays good for this long. */
const LIFETIME = 5 * 60_000

/** Counts the news in each list, wherever the user is in the app. Without criteria there is nothing to count. */
export function useNewsCount(criteria: FeedCriteria | null, isInBackground: boolean, isFocused: boolean) {
  const seenUntil = useSeenUntil()
  const latest = useLatestRequest()
  const [counted, setCounted] = useState({ since: seenUntil, counts: NOTHING })
  const countedAt = useRef(0)
  // Back from a rest, the phone is often not connected yet.
  const [load] = useState(() =>
    loadAgainWhenConnected(async (wanted: FeedCriteria | null, since: Record<NewsList, number>) => {
      const { counts, failure } = await latest(
        wanted ? countNews(wanted, since) : Promise.resolve({ counts: NOTHING, failure: undefined }),
      )
      setCounted({ since, counts })
      if (failure) throw failure
    }),
  )
  const count = useEffectEvent(() => {
    countedAt.current = Date.now()
    return load(criteria, seenUntil).catch(() => {})
  })
  const question = JSON.stringify([criteria, seenUntil])
  useEffect(() => {
    if (!isInBackground) void count()
  }, [question, isInBackground])
  useEffect(() => {
    if (isFocused && Date.now() - countedAt.current > LIFETIME) void count()
  }, [isFocused])

  /** What was seen since it was counted is no news, also before the next count. */
  const newsIn = (list: NewsList) => (counted.since[list] === seenUntil[list] ? counted.counts[list] : 0)
  return {
    total: newsLists.reduce((sum, list) => sum + newsIn(list), 0),
    /** The lists of which there is more than a feed that ends at that time shows, and not just what the user hasn't seen. */
    after: (end: number) => newsLists.filter((list) => seenUntil[list] >= end && newsIn(list) > 0),
  }
}
