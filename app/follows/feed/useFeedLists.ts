/*
 * Runs the three loaders of the feed over the same time window, which ends where the shown news
 * ends and starts 30 days before. Transactions go through the paged loader, rentals and sales
 * through the common listings hook. All three pause together while the screen isn't focused or
 * nothing is shown yet.
 */
import { useFetchListingsData } from '../../common/listings/useFetchListingsData'
import { usePagedLoader } from '../../common/loading/usePagedLoader'
import type { TransactionRecord } from '../../core/records'
import { feedStart, type PlaceIds, postedBetween, transactedBetween } from './feedCriteria'
import { fetchTransactionSearchData } from './fetchTransactionSearchData'
import { type NewsList, newsLists } from './seenNews'
import type { ShownNews } from './useUpdates'

const PAGE_SIZE = 20

/**
 * Stands in until there are criteria; with it fetchTransactionSearchData answers without a
 * request.
 */
const NO_PLACES: PlaceIds = {
  residential_neighbourhood_ids: [],
  commercial_neighbourhood_ids: [],
  residential_building_ids: [],
  commercial_building_ids: [],
}

export type FeedLists = ReturnType<typeof useFeedLists>

/** The feed's three lists. They load while the screen is in front and it is known what to ask for. */
export function useFeedLists(shown: ShownNews | null, isFocused: boolean) {
  const isPaused = !isFocused || !shown
  // Without shown news the end is 0 and the window lies around the start of 1970. These are valid
  // dates, and isPaused is true at the same time.
  const { criteria, end: to = 0 } = shown ?? {}
  const from = feedStart(to)
  const ofListings = { page_size: PAGE_SIZE, sort: 'time_desc', is_not_focused: isPaused, ...postedBetween(from, to) }

  const places = criteria?.transaction ?? NO_PLACES
  // The pause reaches this loader as an option, so the member stays false and the loader's key is
  // the same whether the screen is focused or not.
  const limits = { page_size: PAGE_SIZE, is_not_focused: false, ...transactedBetween(from, to) }
  const transaction = usePagedLoader<TransactionRecord>(
    [places, limits],
    (page) => fetchTransactionSearchData(places, { page, ...limits }),
    { isPaused },
  )
  const rental = useFetchListingsData({ ...ofListings, ...criteria?.rental })
  const sale = useFetchListingsData({ ...ofListings, ...criteria?.sale })
  const lists = { transaction, rental, sale }
  // False for all lists during a pause, even with items at hand; areEmpty is then false as well.
  const isShown = (list: NewsList) => !isPaused && lists[list].pagination !== null
  return {
    ...lists,
    /** Whether at least the list's beginning is there. */
    isShown,
    hasNews: newsLists.some((list) => lists[list].items.length > 0),
    areEmpty: newsLists.every((list) => isShown(list) && lists[list].items.length === 0),
  }
}
