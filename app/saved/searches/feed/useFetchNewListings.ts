import { useEffect, useState, useSyncExternalStore } from 'react'

import type { Id } from '../../../core/records'
import { createFeedLoader, fetchFeedPage } from './createFeedLoader'

type Input = {
  listing_search_id: Id
  /** Up to when the user has seen the listings. */
  last_accessed_time: number
}

export function useFetchNewListings({ listing_search_id, last_accessed_time }: Input) {
  const [loader] = useState(() => createFeedLoader((request) => fetchFeedPage(listing_search_id, request)))
  const feed = useSyncExternalStore(loader.subscribe, loader.getFeed, loader.getFeed)
  useEffect(() => {
    void loader.start(last_accessed_time)
    return loader.stop
  }, [loader, last_accessed_time])

  return {
    ...feed,
    fetchNew: loader.fetchNew,
    fetchOld: loader.fetchOld,
    /** From the newest listing down, all of them seen. */
    fetchFirst: () => void loader.start(Date.now()),
  }
}
