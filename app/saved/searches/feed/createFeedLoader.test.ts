/*
 * Runs the feed loader against loadPage, which serves pages from ids held in memory, and checks
 * which listings the feed holds and how many it counts. The tests set ids and failing between
 * calls to choose what the next request brings.
 */
import { beforeEach, expect, test, vi } from 'vitest'

import { ListingHelpers } from '../../../common/listings/ListingHelpers'
import type { ListingItem } from '../../../common/listings/useFetchListingsData'
import { createFeedLoader, type FeedPageRequest, PAGE_SIZE } from './createFeedLoader'

/** Ids are posting times. */
const SPLIT = 100
let ids: number[]
let failing: boolean

const item = (id: number) => ({ id, listing: { id } }) as ListingItem

async function loadPage({ page, sort, earliest = 0, latest }: FeedPageRequest) {
  if (failing) throw new Error('lost')
  // Both limits are inclusive, so id 100 is found on either side of a split at 100.
  const found = ids.filter((id) => id >= earliest && id <= latest).sort((a, b) => (sort === 'time_asc' ? a - b : b - a))
  const end = page * PAGE_SIZE
  const pagination = {
    total_record_count: found.length,
    current_page_number: page,
    next_page_number: end < found.length ? page + 1 : null,
  }
  return { items: found.slice(end - PAGE_SIZE, end).map(item), pagination }
}

/**
 * Counts down, as the feed does: range(91, 109) runs from 109 to 91.
 */
const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => last - index)
const heldIds = ({ getFeed }: ReturnType<typeof createFeedLoader>) => getFeed().items.map(({ id }) => id)

beforeEach(() => {
  failing = false
  ids = range(60, 125)
  vi.spyOn(ListingHelpers, 'track_listing_impressions').mockImplementation(() => undefined)
})

test('opens around the last-seen time and grows at both ends, holding every listing once', async () => {
  const loader = createFeedLoader(loadPage)
  await loader.start(SPLIT)
  // The listing posted at that very time comes with both first pages.
  expect(heldIds(loader)).toEqual(range(91, 109))
  // From 100 up there are 26 ids; the first page holds 10, which leaves 16. Without 100 itself, 9
  // of those loaded are unseen, and 9 + 16 makes 25.
  expect(loader.getFeed()).toMatchObject({ unseenCount: 25, notLoadedCount: 16, isLoading: false })

  await loader.fetchNew()
  expect(loader.getFeed().notLoadedCount).toBe(6)
  // The second fetchOld comes while the first is loading and is dropped, so a single page of older
  // ids, 90 to 81, is added.
  await Promise.all([loader.fetchNew(), loader.fetchOld(), loader.fetchOld()])
  expect(heldIds(loader)).toEqual(range(81, 125))
  expect(loader.getFeed()).toMatchObject({ unseenCount: 25, notLoadedCount: 0 })
})

test('only the listing last seen at that time is nothing new', async () => {
  ids = range(60, SPLIT)
  const loader = createFeedLoader(loadPage)
  await loader.start(SPLIT)
  expect(loader.getFeed()).toMatchObject({ unseenCount: 0, notLoadedCount: 0 })
})

test('asks again for a page that failed, and drops one that a new start has overtaken', async () => {
  const loader = createFeedLoader(loadPage)
  await loader.start(SPLIT)
  failing = true
  await Promise.all([loader.fetchNew(), loader.fetchOld()])
  expect(loader.getFeed()).toMatchObject({ isLoadingNew: false, isLoadingOld: false, hasOldFailed: true })
  failing = false
  await loader.fetchOld()
  expect(heldIds(loader).at(-1)).toBe(81)

  // This asks for the third older page, but start raises the generation before the reply is
  // handled, so 80 to 71 never enter the feed.
  const late = loader.fetchOld()
  await Promise.all([loader.start(125), late])
  expect(heldIds(loader)).toEqual(range(116, 125))
  failing = true
  await loader.start(SPLIT)
  expect(loader.getFeed()).toMatchObject({ items: [], hasFailed: true, isLoading: false })
})
