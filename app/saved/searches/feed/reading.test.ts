/*
 * Checks the plain functions that work out reading progress, separators, rows in view and the
 * header's shift, from their arguments alone.
 */
import { expect, test } from 'vitest'

import { firstRowInView, nothingRead, nextHeaderClamp, readAll, readUpTo, separatorAbove, withReading } from './reading'

const at = (hour: number) => `2026-05-01T0${hour}:00:00.000Z`

test('the last-seen time only rises and the unseen count only falls, however the user scrolls', () => {
  let reading = readUpTo(nothingRead, 12, at(2))
  reading = readUpTo(reading, 7, at(5))
  reading = readUpTo(reading, 15, at(1))
  reading = readUpTo(reading, 9, 'no time')
  // The 15 and the 9 lie below the row already reached and change nothing. Nor does the unreadable
  // time, though a NaN from timeOf would spread through Math.max.
  expect(reading).toEqual({ lastSeenTime: Date.parse(at(5)), remainingUnseenCount: 7, hasReachedNewest: false })
  expect(readUpTo(reading, 0, at(8))).toEqual({
    lastSeenTime: Date.parse(at(8)),
    remainingUnseenCount: 0,
    hasReachedNewest: true,
  })
  expect(readAll(reading, Date.parse(at(4))).lastSeenTime).toBe(Date.parse(at(5)))
})

test('leaving never takes back what a newer record of the search says', () => {
  const reading = readUpTo(nothingRead, 7, at(5))
  const search = (new_listing_count: number, hour: number) => ({
    new_listing_count,
    last_seen_listings_logical_posted_at: at(hour),
  })
  expect(withReading(search(3, 7), reading)).toEqual(search(3, 7))
  // Counted again since the service was told how far the user has read.
  expect(withReading(search(9, 5), reading)).toEqual(search(9, 5))
  // Counted before the listings came of which some have been read.
  expect(withReading(search(0, 2), reading)).toEqual(search(7, 5))
  // With nothing read, the search comes back as it is, so the Infinity of nothingRead does not
  // land in its count.
  expect(withReading({ new_listing_count: 2 }, nothingRead)).toEqual({ new_listing_count: 2 })
})

test('separators count the unseen listings left and keep to their rows as more come in above', () => {
  const separators = (unseen: number, notLoaded: number, rows: number) =>
    Array.from({ length: rows }, (_, index) => separatorAbove(index, unseen, notLoaded)).flatMap((separator, index) =>
      separator ? [[index, separator.kind === 'seenBelow' ? 'seen' : separator.count]] : [],
    )
  expect(separators(0, 0, 10)).toEqual([])
  expect(separators(10, 0, 20)).toEqual([[10, 'seen']])
  // The first seen row is 25 - 5 = 20, and row 10 stands ten above it with 5 + 10 = 15 unseen.
  // Once the 5 are loaded, that row is row 15 and still says 15.
  expect(separators(25, 5, 30)).toEqual([
    [0, 5],
    [10, 15],
    [20, 'seen'],
  ])
  expect(separators(25, 0, 35)).toEqual([
    [5, 5],
    [15, 15],
    [25, 'seen'],
  ])
})

test('a row counts as in view when nearly all of it is', () => {
  // Of a height of 300, 270 must show. In a window of 700 the first row shows 200 and the second
  // all 300; a row at -20 shows 280, which is enough.
  const rows = [-100, 200, 500].map((top) => ({ top, height: 300 }))
  expect(firstRowInView(rows, 700)).toBe(1)
  expect(firstRowInView([{ top: -20, height: 300 }, ...rows], 700)).toBe(0)
  expect(firstRowInView([undefined, { top: 600, height: 300 }], 700)).toBe(-1)
})

test('listings that come in above leave the header alone', () => {
  expect(nextHeaderClamp(50, 30, 100, false)).toBe(80)
  // While rows come in above, a move down is ignored, and so is a jump up of more than 80; 20 up
  // still counts.
  expect(nextHeaderClamp(50, 2000, 100, true)).toBe(50)
  expect(nextHeaderClamp(50, -20, 100, true)).toBe(30)
  expect(nextHeaderClamp(50, -500, 100, true)).toBe(50)
})
