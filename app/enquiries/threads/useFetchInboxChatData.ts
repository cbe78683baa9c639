import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'

import { useInboxContext } from '../../core/contexts/InboxContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { useUserContext } from '../../core/contexts/UserContext'
import type { ListingContactRequest } from '../../core/records'
import { createThreadLoader, type SetThreads } from './createThreadLoader'
import type { ThreadCriteria } from './fetchInboxChatsData'
import { useMissingThreadListings } from './threadListings'

interface Options extends ThreadCriteria {
  /** The list that is filled, and its setter. */
  listingContactRequests: ListingContactRequest[]
  setListingContactRequests: SetThreads
}

/** Keeps a list of the user's threads loaded: starts over with the search text, language, sign-in and `refreshInbox`. */
export function useFetchInboxChatData({ listingContactRequests, setListingContactRequests, ...criteria }: Options) {
  const locale = useLocalizationContext((state) => state.locale)
  const loggedIn = useUserContext((state) => state.loggedIn)
  const refreshedCount = useInboxContext((state) => state.inboxRefreshedCount)
  const wanted = JSON.stringify([locale, loggedIn, refreshedCount, criteria])
  const [loader] = useState(createThreadLoader)
  const load = useSyncExternalStore(loader.subscribe, loader.getState, loader.getState)

  const start = useEffectEvent(() => loader.start(wanted, loggedIn, criteria, setListingContactRequests))
  useEffect(() => start(), [wanted])
  useEffect(() => loader.stop, [loader])
  useMissingThreadListings(listingContactRequests, load.shouldFetch)

  return { ...load, fetchMore: loader.fetchMore, retry: loader.retry }
}
