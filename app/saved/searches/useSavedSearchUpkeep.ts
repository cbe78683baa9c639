import { sumBy } from 'es-toolkit'
import { useEffect } from 'react'

import { useCityContext } from '../../core/stores/CityContext'
import { UserContext, useUserContext } from '../../core/stores/UserContext'
import type { ListingSearch } from '../../core/records'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { carouselRoom } from './carouselRoom'
import { fetchListingSearchItems } from './fetchListingSearchItems'

const lookUpPlaces = loadAgainWhenConnected(async (searches: ListingSearch[]) => {
  const listingSearchItems = await fetchListingSearchItems(searches)
  if (UserContext.getState().savedListingSearches === searches) UserContext.setState({ listingSearchItems })
})

/** Keeps the places and the number of new listings in step with the saved searches. */
export function useSavedSearchUpkeep(): void {
  const searches = useUserContext((user) => user.savedListingSearches)
  // They come anew with another language, in which the places are then named.
  const neighbourhoods = useCityContext((state) => state.currentCityNeighbourhoods)

  useEffect(() => {
    const savedSearchUnreadCount = sumBy(searches ?? [], ({ new_listing_count }) => new_listing_count ?? 0)
    UserContext.setState({ savedSearchUnreadCount })
    if (searches) carouselRoom.keepFor(searches)
  }, [searches])

  useEffect(() => {
    if (searches?.length) lookUpPlaces(searches).catch(() => {})
    else UserContext.setState({ listingSearchItems: [] })
  }, [searches, neighbourhoods])
}
