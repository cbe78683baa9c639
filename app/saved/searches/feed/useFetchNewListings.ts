import { useEffect, useState, useSyncExternalStore } from 'react'

import { type ListingSearch, timeOf } from '../../../core/records'
import { createFeedLoader, fetchFeedPage } from './createFeedLoader'
import { heldSearch } from './heldSearch'

export function useFetchNewListings(search: ListingSearch) {
  const [loader] = useState(() => createFeedLoader((request) => fetchFeedPage(search.id, request)))
  const feed = useSyncExternalStore(loader.subscribe, loader.getFeed, loader.getFeed)
  useEffect(() => {
    // An older feed of the search, which this one replaces, has only now noted how far it was read.
    const { last_seen_listings_logical_posted_at } = heldSearch(search.id) ?? search
    void loader.start(timeOf(last_seen_listings_logical_posted_at))
    return loader.stop
  }, [loader, search])

  return {
    ...feed,
    fetchNew: loader.fetchNew,
    fetchOld: loader.fetchOld,
    /** From the newest listing down, all of them seen. */
    fetchFirst: () => void loader.start(Date.now()),
  }
}
