/*
 * Loads second-hand homes page by page and shows them in the shared OverseasList. Each home
 * arrives with its building, neighbourhood and city; its card adds the country from the store, by
 * looking for the one that lists the city.
 */
import { ListingCardItem } from '../../common/listings/ListingCardItem'
import { usePagedLoader } from '../../common/loading/usePagedLoader'
import { useCityContext } from '../../core/stores/CityContext'
import { fetchSecondHandListingsData, type HomeInPlace } from './fetchSecondHandListingsData'
import { OverseasList, type OverseasListProps, PAGE_SIZE } from './OverseasList'

const renderItem = ({ item }: { item: HomeInPlace }) => <SecondHandCard {...item} />

/** The second-hand homes that answer to the criteria. */
export function SecondHandListView({ search_criteria_set, ...scroll }: OverseasListProps) {
  // The criteria go in twice: as the loader's first argument, and inside the function that fetches
  // a page.
  const { items, isLoading, hasFailed, fetchMore, retry } = usePagedLoader<HomeInPlace>(search_criteria_set, (page) =>
    fetchSecondHandListingsData(page, PAGE_SIZE, search_criteria_set),
  )
  return (
    <OverseasList
      {...scroll}
      items={items}
      renderItem={renderItem}
      isLoading={isLoading}
      hasFailed={hasFailed}
      fetchMore={fetchMore}
      retry={retry}
    />
  )
}

/** Finds the country itself, as the countries may come after the homes. */
function SecondHandCard({ listing, building, neighbourhood, city }: HomeInPlace) {
  // Stays undefined until the entries with this city are in the store; the card subscribes to them
  // and renders again once the country is found. Entries without cities are passed over.
  const country = useCityContext((state) =>
    state.countryEntries.find(({ cities }) => cities?.some(({ id }) => id === city.id)),
  )
  return (
    <ListingCardItem
      opens="listing"
      listing={listing}
      building={building}
      neighbourhood={neighbourhood}
      city={city}
      country={country}
    />
  )
}
