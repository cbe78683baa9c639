import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { lastSeenCalls, refreshSavedSearches } from '../../../common/criteria/refreshSavedSearches'
import { UserContext } from '../../../core/stores/UserContext'
import { ListingSearchModel } from '../../../core/models/ListingSearchModel'
import { type Id, timeOf } from '../../../core/records'
import { inTurn } from '../../../core/web/inTurn'
import { heldSearch } from './heldSearch'
import { nothingRead, type Reading, readAll, readUpTo, withReading } from './reading'

/**
 * Only what is new to the service: another phone may have read further. In turn, so that an earlier time never arrives
 * last. Whoever reads isn't bothered with a failure. Resolves with whether the service has learned something.
 */
async function report(id: Id, { lastSeenTime }: Reading): Promise<boolean> {
  if (lastSeenTime <= timeOf(heldSearch(id)?.last_seen_listings_logical_posted_at)) return false
  return inTurn('savedSearches', lastSeenCalls(id), () =>
    ListingSearchModel.update_last_seen_timestamp(id, lastSeenTime),
  ).then(
    () => true,
    () => false,
  )
}

function leave(id: Id, reading: Reading): void {
  // Only the service counts what came while the user read, and a list read before it knew brings the old count back.
  void report(id, reading).then((isNews) => (isNews ? refreshSavedSearches().catch(() => {}) : undefined))
  UserContext.getState().setSavedListingSearches(
    (searches) => searches?.map((search) => (search.id === id ? withReading(search, reading) : search)) ?? null,
  )
}

/** Follows how far up the user has read, and tells the service: at the newest listing, now and then, and on leaving. */
export function useReadingProgress(id: Id) {
  const reading = useRef(nothingRead)
  const [hasReachedNewest, setHasReachedNewest] = useState(false)

  const leaveFeed = useEffectEvent(() => leave(id, reading.current))
  useEffect(() => () => leaveFeed(), [])

  return {
    hasReachedNewest,
    report: () => void report(id, reading.current),
    readUpTo(unseenAbove: number, postedAt: string | null | undefined) {
      const { hasReachedNewest: hadReachedIt } = reading.current
      reading.current = readUpTo(reading.current, unseenAbove, postedAt)
      if (hadReachedIt || !reading.current.hasReachedNewest) return
      setHasReachedNewest(true)
      void report(id, reading.current)
    },
    readAll() {
      reading.current = readAll(reading.current, Date.now())
    },
  }
}
