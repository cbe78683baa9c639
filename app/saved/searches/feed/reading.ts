import { type ListingSearch, timeOf } from '../../../core/records'
import { PAGE_SIZE } from './createFeedLoader'

/** How far up the user has read. */
export interface Reading {
  /** Of the newest listing seen in this feed, in milliseconds; 0 for none. It only rises. */
  lastSeenTime: number
  /** Unseen listings above it. It only falls. */
  remainingUnseenCount: number
  hasReachedNewest: boolean
}

type Counted = Pick<ListingSearch, 'new_listing_count' | 'last_seen_listings_logical_posted_at'>

/** What is unseen shows in the feed itself: the saved search may have been counted before the newest listings came. */
export const nothingRead: Reading = { lastSeenTime: 0, remainingUnseenCount: Infinity, hasReachedNewest: false }

/** After a row with so many unseen listings above it has come into view. */
export function readUpTo(reading: Reading, unseenAbove: number, postedAt: string | null | undefined): Reading {
  const next = {
    lastSeenTime: Math.max(reading.lastSeenTime, timeOf(postedAt)),
    remainingUnseenCount: Math.min(reading.remainingUnseenCount, unseenAbove),
    hasReachedNewest: reading.hasReachedNewest || unseenAbove === 0,
  }
  const isSame = (Object.keys(next) as (keyof Reading)[]).every((key) => next[key] === reading[key])
  return isSame ? reading : next
}

/** After a jump to the newest listings, which counts all up to now as seen. */
export const readAll = (reading: Reading, now: number): Reading => ({
  ...reading,
  lastSeenTime: Math.max(reading.lastSeenTime, now),
  remainingUnseenCount: 0,
})

/**
 * The saved search as it is left. It may have been loaded anew while its listings were read: only who has read further
 * than it says knows better how many are left.
 */
export function withReading<Search extends Counted>(search: Search, reading: Reading): Search {
  if (reading.lastSeenTime <= timeOf(search.last_seen_listings_logical_posted_at)) return search
  return {
    ...search,
    new_listing_count: reading.remainingUnseenCount,
    last_seen_listings_logical_posted_at: new Date(reading.lastSeenTime).toISOString(),
  }
}

export type Separator = { kind: 'seenBelow' } | { kind: 'unseenAbove'; count: number }

/**
 * What stands above a row: where the seen ones begin, and every ten rows above that, how many unseen ones are left.
 * Counted from below, it stays the same for a row when others come in above.
 */
export function separatorAbove(index: number, unseenCount: number, notLoadedCount: number): Separator | undefined {
  const firstSeen = unseenCount - notLoadedCount
  if (!unseenCount || index > firstSeen) return undefined
  if (index === firstSeen) return { kind: 'seenBelow' }
  const count = notLoadedCount + index
  return count && (firstSeen - index) % PAGE_SIZE === 0 ? { kind: 'unseenAbove', count } : undefined
}

export interface Row {
  top: number
  height: number
}

const MOSTLY = 0.9

/** The first row of which nearly all is in view. */
export const firstRowInView = (rows: readonly (Row | undefined)[], windowHeight: number): number =>
  rows.findIndex((row) => {
    if (!row) return false
    const visible = Math.min(row.top + row.height, windowHeight) - Math.max(row.top, 0)
    return visible >= row.height * MOSTLY
  })

/** Content that is put in or measured above the reader jumps by more than a finger moves it in one frame. */
const MOST_MOVED = 80

/**
 * How far the header is pushed up. While newer listings come in above, only the reader's own small steps up bring it
 * back.
 */
export function nextHeaderClamp(clamp: number, moved: number, height: number, isPrepending: boolean): number {
  'worklet'
  if (isPrepending && (moved > 0 || moved < -MOST_MOVED)) return clamp
  const step = Math.min(Math.max(moved, -MOST_MOVED), MOST_MOVED)
  return Math.min(Math.max(clamp + step, 0), height)
}
