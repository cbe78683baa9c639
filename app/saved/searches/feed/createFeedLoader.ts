/*
 * Loads the listings of a saved search in pages on both sides of a split time and keeps them as
 * one list. start asks for the first page of either side; fetchNew and fetchOld then add pages at
 * their own end, with separate page numbers and loading flags. All three replace the feed through
 * change, which tells the subscribers. The generation ties a reply to the start it was asked
 * under, so late replies are dropped.
 */
import { ListingHelpers } from '../../../common/listings/ListingHelpers'
import { joinPlaces, type ListingItem } from '../../../common/listings/useFetchListingsData'
import { requireList } from '../../../core/models/requireMember'
import type { Id, Listing, Pagination } from '../../../core/records'
import { AppInitializers } from '../../../core/start/AppInitializers'
import { ajax_with_promise } from '../../../core/web/ajax_with_promise'
import type { Reply } from '../../../core/web/Reply'
import { serviceAddress } from '../../../core/web/serviceAddress'

/**
 * separatorAbove spaces its lines by this number too, so a change here moves them as well.
 */
export const PAGE_SIZE = 10

/** The web service takes no 0. */
const FIRST_TIME = 1

export interface FeedPageRequest {
  page: number
  /** Away from the time that divides the feed. */
  sort: 'time_asc' | 'time_desc'
  earliest?: number
  latest: number
}

export interface FeedPage {
  items: ListingItem[]
  pagination: Partial<Pagination>
}

/**
 * An absent earliest and one of 0 both end up as FIRST_TIME; the parameter default alone would let
 * 0 through. A reply without pagination counts as the last page.
 */
export async function fetchFeedPage(
  listing_search_id: Id,
  { page, sort, earliest = FIRST_TIME, latest }: FeedPageRequest,
): Promise<FeedPage> {
  await AppInitializers.run_initializers_promise()
  const reply: Reply<{ listings?: Listing[] }> = await ajax_with_promise({
    url: serviceAddress(['searches', 'listings']),
    method: 'POST',
    data: {
      listing_search_id,
      page,
      page_size: PAGE_SIZE,
      sort,
      earliest_posted_time_limit: new Date(earliest || FIRST_TIME).toISOString(),
      latest_posted_time_limit: new Date(latest).toISOString(),
    },
  })
  const listings = requireList(reply?.data?.listings, 'fetchFeedPage error', { data: reply })
  return { items: await joinPlaces(listings), pagination: reply?.pagination ?? {} }
}

export interface Feed {
  /** Newest first. */
  items: ListingItem[]
  isLoading: boolean
  hasFailed: boolean
  isLoadingNew: boolean
  isLoadingOld: boolean
  hasOldFailed: boolean
  /** Unseen when the feed was opened. */
  unseenCount: number
  /** Of those, the ones newer than all that is loaded. */
  notLoadedCount: number
  /** Told apart by it, each start is a list of its own. */
  generation: number
}

/**
 * With isLoading true from the outset, fetchNew and fetchOld return at once until a start has
 * finished.
 */
const emptyFeed: Feed = {
  items: [],
  isLoading: true,
  hasFailed: false,
  isLoadingNew: false,
  isLoadingOld: false,
  hasOldFailed: false,
  unseenCount: 0,
  notLoadedCount: 0,
  generation: 0,
}

/**
 * With 26 found and page 2 read, 26 - 20 leaves 6; without a next page it is 0, whatever the total
 * says.
 */
const notLoadedAfter = ({ total_record_count = 0, current_page_number = 1, next_page_number }: Partial<Pagination>) =>
  next_page_number ? Math.max(total_record_count - current_page_number * PAGE_SIZE, 0) : 0

const reportImpressions = (items: ListingItem[]) =>
  ListingHelpers.track_listing_impressions(items.map(({ id }) => id).filter((id) => typeof id === 'number'))

/** The listings around the point up to which the user has seen them, growing page by page at both ends. */
export function createFeedLoader(loadPage: (request: FeedPageRequest) => Promise<FeedPage>) {
  let feed = emptyFeed
  let splitTime = 0
  let newPage: number | null = null
  let oldPage: number | null = null
  const listeners = new Set<() => void>()

  function change(changes: Partial<Feed>): void {
    feed = { ...feed, ...changes }
    // Goes through a copy, so listeners may be added or removed while they are being told.
    for (const listener of [...listeners]) listener()
  }

  // Oldest first from the split time on, so listings posted later join at the far end and do not
  // shift the pages already read.
  const loadNewer = (page: number) => loadPage({ page, sort: 'time_asc', earliest: splitTime, latest: Date.now() })
  const loadOlder = (page: number) => loadPage({ page, sort: 'time_desc', latest: splitTime })

  // Call it once per page, before the new items are put into the feed: it compares with what is
  // held and reports impressions for the rest.
  function notHeld(items: ListingItem[]): ListingItem[] {
    const held = new Set(feed.items.map(({ id }) => id))
    const added = items.filter(({ id }) => !held.has(id))
    reportImpressions(added)
    return added
  }

  return {
    getFeed: () => feed,
    subscribe(listener: () => void): () => void {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },

    async start(time: number): Promise<void> {
      splitTime = time
      newPage = oldPage = null
      const generation = feed.generation + 1
      change({ ...emptyFeed, generation })
      try {
        // If either side fails, the whole start fails and the feed stays empty.
        const [newer, older] = await Promise.all([loadNewer(1), loadOlder(1)])
        if (feed.generation !== generation) return
        // A listing of the very time that divides them comes on both sides; it has been seen.
        const seenIds = new Set(older.items.map(({ id }) => id))
        const unseen = newer.items.filter(({ id }) => !seenIds.has(id))
        // Newer listings arrive oldest first and are turned round; reverse works in place on the
        // array that filter has just made.
        const items = [...unseen.reverse(), ...older.items]
        newPage = newer.pagination.next_page_number ?? null
        oldPage = older.pagination.next_page_number ?? null
        const notLoadedCount = notLoadedAfter(newer.pagination)
        change({ items, isLoading: false, unseenCount: unseen.length + notLoadedCount, notLoadedCount })
        reportImpressions(items)
      } catch {
        if (feed.generation === generation) change({ isLoading: false, hasFailed: true })
      }
    },

    /** A failure leaves the page to be asked for once more. */
    async fetchNew(): Promise<void> {
      // A second call while one is loading would ask for the same page. newPage is null once the
      // last page is in, which ends loading upwards until a new start.
      if (feed.isLoading || feed.isLoadingNew || !newPage) return
      const { generation } = feed
      change({ isLoadingNew: true })
      try {
        const { items, pagination } = await loadNewer(newPage)
        if (feed.generation !== generation) return
        newPage = pagination.next_page_number ?? null
        change({
          items: [...notHeld(items).reverse(), ...feed.items],
          notLoadedCount: notLoadedAfter(pagination),
          isLoadingNew: false,
        })
      } catch {
        if (feed.generation === generation) change({ isLoadingNew: false })
      }
    },

    async fetchOld(): Promise<void> {
      if (feed.isLoading || feed.isLoadingOld || !oldPage) return
      const { generation } = feed
      change({ isLoadingOld: true, hasOldFailed: false })
      try {
        const { items, pagination } = await loadOlder(oldPage)
        if (feed.generation !== generation) return
        oldPage = pagination.next_page_number ?? null
        change({ items: [...feed.items, ...notHeld(items)], isLoadingOld: false })
      } catch {
        if (feed.generation === generation) change({ isLoadingOld: false, hasOldFailed: true })
      }
    },

    /** Drops what is still on its way. */
    stop(): void {
      // Set directly and not through change, so the listeners are not told; the raised generation
      // makes pending replies fail their check.
      feed = { ...emptyFeed, generation: feed.generation + 1 }
    },
  }
}
