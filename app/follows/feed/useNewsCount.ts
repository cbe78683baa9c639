import { useEffect, useEffectEvent } from 'react'

import { useLatestRequest } from '../../common/loading/useLatestRequest'
import { countNews } from './countNews'
import type { FeedCriteria } from './feedCriteria'
import { useSeenUntil } from './seenNews'

/** Keeps the tab's badge right, wherever the user is in the app. Without criteria there is nothing to count. */
export function useNewsCount(
  criteria: FeedCriteria | null,
  isInBackground: boolean,
  setCount: (count: number) => void,
): void {
  const seenUntil = useSeenUntil()
  const latest = useLatestRequest()
  const count = useEffectEvent(async () => {
    setCount(await latest(criteria ? countNews(criteria, seenUntil) : Promise.resolve(0)))
  })
  const question = JSON.stringify([criteria, seenUntil])
  useEffect(() => {
    if (!isInBackground) void count()
  }, [question, isInBackground])
}
