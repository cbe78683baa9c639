import { uniq } from 'es-toolkit'
import { useEffect } from 'react'
import { create } from 'zustand'

import { joinPlaces, type ListingItem } from '../../common/listings/useFetchListingsData'
import { getDataLocale } from '../../core/i18n'
import { ListingModel } from '../../core/models/ListingModel'
import type { Id, ListingContactRequest } from '../../core/records'
import { loadGuard } from '../../core/start/loadGuard'

/** What the threads are about, by listing id, for every list and chat. */
const useThreadListings = create<Record<Id, ListingItem>>()(() => ({}))

const listingIdsOf = (threads: ListingContactRequest[]) => uniq(threads.flatMap(({ listing }) => listing?.id ?? []))

async function loadListings(ids: Id[]): Promise<void> {
  if (!ids.length) return
  const isSameLanguage = loadGuard(getDataLocale)
  const items = await joinPlaces(await ListingModel.find_all_by_ids(ids))
  // Each list is read anew in the language chosen since.
  if (!isSameLanguage()) return
  useThreadListings.setState(Object.fromEntries(items.map((item) => [item.id, item])))
}

/** Reads them anew, also those already held. */
export const loadThreadListings = (threads: ListingContactRequest[]): Promise<void> =>
  loadListings(listingIdsOf(threads))

/** The listing of a thread with its building, neighbourhood and city, once they are loaded. */
export const useThreadListing = (thread: ListingContactRequest): ListingItem | undefined =>
  useThreadListings((items) => items[thread.listing.id])

export const getThreadListing = (thread: ListingContactRequest): ListingItem | undefined =>
  useThreadListings.getState()[thread.listing.id]

/** Loads what is still unknown of threads that came into a list by another way than a page. */
export function useMissingThreadListings(threads: ListingContactRequest[], isLoading: boolean): void {
  const missing = useThreadListings((items) =>
    listingIdsOf(threads)
      .filter((id) => !items[id])
      .join(),
  )
  useEffect(() => {
    if (missing && !isLoading) loadListings(missing.split(',').map(Number)).catch(() => {})
  }, [missing, isLoading])
}
