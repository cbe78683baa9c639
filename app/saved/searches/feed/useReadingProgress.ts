import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { refreshSavedSearches } from '../../../common/criteria/refreshSavedSearches'
import { UserContext } from '../../../core/stores/UserContext'
import { ListingSearchModel } from '../../../core/models/ListingSearchModel'
import type { Id, ListingSearch } from '../../../core/records'
import { inTurn } from '../../../core/web/inTurn'
import { type Reading, readAll, readUpTo, startReading, timeOf, withReading } from './reading'

function isNew(id: Id, lastSeenTime: number): boolean {
  const known = UserContext.getState().savedListingSearches?.find((search) => search.id === id)
  return lastSeenTime > timeOf(known?.last_seen_listings_logical_posted_at)
}

/**
 * Only what is new to the service: another phone may have read further. In turn, so that an earlier time never arrives
 * last. Whoever reads isn't bothered with a failure.
 */
async function report(id: Id, { lastSeenTime }: Reading): Promise<void> {
  if (!isNew(id, lastSeenTime)) return
  await inTurn('savedSearches', `last seen ${id}`, () =>
    ListingSearchModel.update_last_seen_timestamp(id, lastSeenTime),
  ).catch(() => {})
}

function leave(id: Id, reading: Reading): void {
  const reported = report(id, reading)
  UserContext.getState().setSavedListingSearches(
    (searches) => searches?.map((search) => (search.id === id ? withReading(search, reading) : search)) ?? null,
  )
  // A list that was read before the service knew has brought the old count back.
  void reported.then(() => (isNew(id, reading.lastSeenTime) ? refreshSavedSearches() : undefined)).catch(() => {})
}

/** Follows how far up the user has read, and tells the service: at the newest listing, now and then, and on leaving. */
export function useReadingProgress(search: ListingSearch) {
  const { id } = search
  const [start] = useState(() => startReading(search))
  const reading = useRef(start)
  const [hasReachedNewest, setHasReachedNewest] = useState(start.hasReachedNewest)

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
