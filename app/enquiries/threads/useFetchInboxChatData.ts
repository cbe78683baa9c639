import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'

import { useInboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import type { ListingContactRequest } from '../../core/records'
import { createThreadLoader, type FilledList } from './createThreadLoader'
import type { ThreadCriteria } from './fetchInboxChatsData'
import { useMissingThreadListings } from './threadListings'

interface Options extends ThreadCriteria {
  /** The list that is filled, and its setter. */
  listingContactRequests: ListingContactRequest[]
  setListingContactRequests: FilledList['setThreads']
  /** How many pages are read without being asked for. */
  pagesAtOnce?: number
}

/** Keeps a list of the user's threads loaded: reads it anew with the search text, language, sign-in and `refreshInbox`. */
export function useFetchInboxChatData({
  listingContactRequests: threads,
  setListingContactRequests: setThreads,
  pagesAtOnce,
  ...criteria
}: Options) {
  const locale = useLocalizationContext((state) => state.locale)
  const loggedIn = useUserContext((state) => state.loggedIn)
  const refreshedCount = useInboxContext((state) => state.inboxRefreshedCount)
  const wanted = JSON.stringify([locale, loggedIn, refreshedCount, criteria])
  const [loader] = useState(() => createThreadLoader(pagesAtOnce))
  const load = useSyncExternalStore(loader.subscribe, loader.getState, loader.getState)

  const start = useEffectEvent(() => loader.start(wanted, { isSignedIn: loggedIn, criteria, threads, setThreads }))
  useEffect(() => start(), [wanted])
  useEffect(() => loader.stop, [loader])
  useMissingThreadListings(threads, load.shouldFetch)

  return { ...load, fetchMore: loader.fetchMore, retry: loader.retry }
}
