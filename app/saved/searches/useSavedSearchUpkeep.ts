import { isEqual, sumBy } from 'es-toolkit'
import { useEffect } from 'react'

import { CityContext, useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { UserContext, useUserContext } from '../../core/stores/UserContext'
import { getDataLocale } from '../../core/i18n'
import type { ListingSearch, ListingSearchItem } from '../../core/records'
import { loadAgainWhenConnected } from '../../core/start/loadAgainWhenConnected'
import { loadGuard } from '../../core/start/loadGuard'
import { carouselRoom } from './carouselRoom'
import { fetchListingSearchItems } from './fetchListingSearchItems'

const lookUpPlaces = loadAgainWhenConnected(async (searches: ListingSearch[]) => {
  const isSameLanguage = loadGuard(getDataLocale)
  const listingSearchItems = await fetchListingSearchItems(searches)
  if (UserContext.getState().savedListingSearches !== searches || !isSameLanguage()) return
  UserContext.setState({ listingSearchItems })
})

const placesOf = ({ building_id, neighbourhoods, city_id }: ListingSearch) => ({ building_id, neighbourhoods, city_id })

/** A card can be used without the names of its places. Those looked up before stay, unless the search was changed. */
function showWithoutLookUp(searches: ListingSearch[]): void {
  const { savedListingSearches, listingSearchItems: held } = UserContext.getState()
  if (savedListingSearches !== searches) return
  const { currentCity } = CityContext.getState()
  const listingSearchItems = searches.map((listing_search): ListingSearchItem => {
    const { id, city_id } = listing_search
    const known = held.find(
      (item) => item.id === id && isEqual(placesOf(item.listing_search), placesOf(listing_search)),
    )
    const city = currentCity?.id === city_id ? currentCity : undefined
    return known ? { ...known, listing_search } : { id, listing_search, neighbourhoods: [], city }
  })
  UserContext.setState({ listingSearchItems })
}

/** Keeps the places and the number of new listings in step with the saved searches. */
export function useSavedSearchUpkeep(): void {
  const searches = useUserContext((user) => user.savedListingSearches)
  const { dataLocale } = useLocalizationContext()
  // The stored city may still have its name in a language that was left just before the app ended.
  const cityName = useCityContext((state) => state.currentCity?.name)

  useEffect(() => {
    const savedSearchUnreadCount = sumBy(searches ?? [], ({ new_listing_count }) => new_listing_count ?? 0)
    UserContext.setState({ savedSearchUnreadCount })
    if (searches) carouselRoom.keepFor(searches)
  }, [searches])

  useEffect(() => {
    if (searches?.length) lookUpPlaces(searches).catch(() => showWithoutLookUp(searches))
    else UserContext.setState({ listingSearchItems: [] })
  }, [searches, dataLocale, cityName])
}
