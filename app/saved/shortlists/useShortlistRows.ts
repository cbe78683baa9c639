import { useEffect, useState } from 'react'

import { isAdvertisementItem, useFetchListingsData } from '../../common/listings/useFetchListingsData'
import { useFetchOverseasProperties } from '../../common/listings/useFetchOverseasProperties'
import { useLoader } from '../../common/loading/useLoader'
import { usePagedLoader } from '../../common/loading/usePagedLoader'
import { readAllShortlists, readMissingShortlists } from '../../common/shortlists/readShortlists'
import { notLoaded } from '../../core/stores/UserContext'
import type { Id } from '../../core/records'
import { fetchServicedRows } from './fetchServicedApartments'
import { type ServicedRow, type ShortlistIds, shortlistRows } from './shortlistRows'

/** The ids to ask for. They stay while the list only shrinks: the rows left need not be loaded again. */
function useAskedIds(ids: Id[] = []): Id[] {
  const [asked, setAsked] = useState(ids)
  if (asked === ids || ids.every((id) => asked.includes(id))) return asked
  setAsked(ids)
  return ids
}

/** Asks again for ids that the start of the app couldn't load: without them the shortlist isn't empty but unknown. */
function useMissingIds(ids: ShortlistIds) {
  const isMissing = Object.values(ids).includes(notLoaded)
  const { isLoading, retry } = useLoader(isMissing, readMissingShortlists)
  return { isLoading: isMissing && isLoading, hasFailed: isMissing && !isLoading, retry }
}

/** What has been shortlisted: serviced projects, then projects overseas, then listings. */
export function useShortlistRows(ids: ShortlistIds) {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const missing = useMissingIds(ids)
  const servicedIds = {
    sa: useAskedIds(ids.sa),
    cls: useAskedIds(ids.cls),
    so: useAskedIds(ids.so),
    cws: useAskedIds(ids.cws),
  }
  const serviced = usePagedLoader<ServicedRow>(servicedIds, async () => ({
    items: await fetchServicedRows(servicedIds),
  }))
  const overseas = useFetchOverseasProperties({
    search_criteria_set: { building_ids: useAskedIds(ids.overseas_project) },
  })
  const listings = useFetchListingsData({ ids: useAskedIds(ids.listings), page_size: 20 })

  // They stand above the listings, so all of them come before anyone scrolls.
  const { shouldFetch: isLoadingOverseas, fetchMore: fetchMoreOverseas } = overseas
  useEffect(() => {
    if (!isLoadingOverseas) fetchMoreOverseas()
  }, [isLoadingOverseas, fetchMoreOverseas])

  const parts = [missing, serviced, overseas, listings]
  const retry = () => parts.forEach((part) => part.retry())
  const loaded = {
    serviced: serviced.items,
    projects: overseas.projects,
    listings: listings.items.filter((item) => !isAdvertisementItem(item)),
  }
  return {
    rows: shortlistRows(loaded, ids),
    isLoading: missing.isLoading || serviced.isLoading || overseas.shouldFetch || listings.shouldFetch,
    hasFailed: parts.some(({ hasFailed }) => hasFailed),
    isRefreshing,
    fetchMore: listings.fetchMore,
    retry,
    async refresh() {
      setIsRefreshing(true)
      await readAllShortlists()
        .then(serviced.refresh)
        .catch(() => {})
      retry()
      setIsRefreshing(false)
    },
  }
}
