import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { UserContext } from '../../../core/stores/UserContext'
import { ListingSearchModel } from '../../../core/models/ListingSearchModel'
import type { Id, ListingSearch } from '../../../core/records'
import { inTurn } from '../../../core/web/inTurn'
import { type Reading, readAll, readUpTo, startReading, timeOf, withReading } from './reading'

/**
 * Only what is new to the service: another phone may have read further. In turn, so that an earlier time never arrives
 * last. Whoever reads isn't bothered with a failure.
 */
const report = (id: Id, { lastSeenTime }: Reading) => {
  const known = UserContext.getState().savedListingSearches?.find((search) => search.id === id)
  if (lastSeenTime <= timeOf(known?.last_seen_listings_logical_posted_at)) return
  inTurn(`last seen ${id}`, () => ListingSearchModel.update_last_seen_timestamp(id, lastSeenTime)).catch(() => {})
}

function leave(id: Id, reading: Reading): void {
  report(id, reading)
  UserContext.getState().setSavedListingSearches(
    (searches) => searches?.map((search) => (search.id === id ? withReading(search, reading) : search)) ?? null,
  )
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
    report: () => report(id, reading.current),
    readUpTo(unseenAbove: number, postedAt: string | null | undefined) {
      const { hasReachedNewest: hadReachedIt } = reading.current
      reading.current = readUpTo(reading.current, unseenAbove, postedAt)
      if (hadReachedIt || !reading.current.hasReachedNewest) return
      setHasReachedNewest(true)
      report(id, reading.current)
    },
    readAll() {
      reading.current = readAll(reading.current, Date.now())
    },
  }
}
