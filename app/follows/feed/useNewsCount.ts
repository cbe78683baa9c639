import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useLatestRequest } from '../../common/loading/useLatestRequest'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { countNews } from './countNews'
import type { FeedCriteria } from './feedCriteria'
import { useNewsAnnouncements } from './newsAnnouncements'
import { type NewsList, newsLists, useSeenUntil } from './seenNews'

interface Question {
  criteria: FeedCriteria | null
  since: Record<NewsList, number>
  /** What an earlier count found. */
  known: Record<NewsList, number>
}

const NOTHING: Record<NewsList, number> = { transaction: 0, rental: 0, sale: 0 }

/** While the user is in the feed, or goes to and fro between it and its listings, a count stays good for this long. */
const LIFETIME = 5 * 60_000
const LOOK_EVERY = 60_000

/** Counts the news in each list, wherever the user is in the app. Without criteria there is nothing to count. */
export function useNewsCount(criteria: FeedCriteria | null, isInBackground: boolean, isFocused: boolean) {
  const seenUntil = useSeenUntil()
  const announcements = useNewsAnnouncements((news) => news.announcements)
  const wanted = JSON.stringify(criteria)
  const question = JSON.stringify([wanted, seenUntil])
  const latest = useLatestRequest()
  const [counted, setCounted] = useState({ wanted, since: seenUntil, counts: NOTHING })
  const countedAt = useRef(0)
  // Back from a rest, the phone is often not connected yet.
  const [load] = useState(() =>
    loadAgainWhenConnected(async (asked: Question) => {
      const { counts, failure } = await latest(
        asked.criteria
          ? countNews(asked.criteria, asked.since, asked.known)
          : Promise.resolve({ counts: NOTHING, failure: undefined }),
      )
      setCounted({ wanted: JSON.stringify(asked.criteria), since: asked.since, counts })
      if (failure) throw failure
    }),
  )
  /** What was seen since it was counted is no news, also before the next count. */
  const newsIn = (list: NewsList) => (counted.since[list] === seenUntil[list] ? counted.counts[list] : 0)
  const count = useEffectEvent(() => {
    countedAt.current = Date.now()
    const known =
      counted.wanted === wanted
        ? { transaction: newsIn('transaction'), rental: newsIn('rental'), sale: newsIn('sale') }
        : NOTHING
    load({ criteria, since: seenUntil, known }).catch(() => {})
  })
  useEffect(() => {
    if (isInBackground) return
    count()
    // Else it would go on trying after the user has left the app or signed out.
    return load.stop
  }, [question, isInBackground, announcements, load])

  const countWhenOld = useEffectEvent(() => {
    if (Date.now() - countedAt.current > LIFETIME) count()
  })
  const isOpen = isFocused && criteria !== null
  useEffect(() => {
    if (!isOpen) return
    countWhenOld()
    const timer = setInterval(countWhenOld, LOOK_EVERY)
    return () => clearInterval(timer)
  }, [isOpen])

  return {
    total: newsLists.reduce((sum, list) => sum + newsIn(list), 0),
    /** The lists of which there is more than a feed that ends at that time shows, and not just what the user hasn't seen. */
    after: (end: number) => newsLists.filter((list) => seenUntil[list] >= end && newsIn(list) > 0),
  }
}
