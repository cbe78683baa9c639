/*
 * Picks the filter bar that fits the current section and connects it to the city store. Serviced
 * sections get their own filter and its setter from the store here; the listing bar is handed
 * neither. Which menu is open, the sort order and the scroll position belong to the search screen
 * and pass through as props.
 */
import { useWindowDimensions } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

import { isServicedSection } from '../common/criteria/searchSections'
import { useCityContext } from '../core/stores/CityContext'
import type { ListingSortValue } from '../core/records'
import { FILTER_BAR_HEIGHT } from '../filters/bar/FilterBar'
import { type ListingFilterMenu, ListingSearchFilters } from '../filters/ListingSearchFilters'
import { type ServicedFilterMenu, ServicedApartmentFilters } from '../filters/ServicedApartmentFilters'
import { filterButtonMinWidth } from './filterButtonMinWidth'
import { filterTutorialKeys } from './tutorials/tutorialItems'

/**
 * One state in the search screen holds the open menu of either bar, hence the union and the casts
 * below.
 */
export type FilterMenu = ListingFilterMenu | ServicedFilterMenu

type Props = {
  sortValue: ListingSortValue
  setSortValue: (value: ListingSortValue) => void
  currentFilter: FilterMenu | null
  setCurrentFilter: (menu: FilterMenu) => void
  closeCurrentFilter: () => void
  scrollClamp: SharedValue<number>
  maxMenuHeight: number
  setShowLocationAlert: (isShown: boolean) => void
}

/** The filter bar of the section. */
export function SearchFilterBar({ currentFilter, setShowLocationAlert, ...bar }: Props) {
  const { width } = useWindowDimensions()
  const city = useCityContext((state) => state.currentCity)
  const isServiced = useCityContext((state) => isServicedSection(state.currentSearchSection))
  const isMapShown = useCityContext((state) => state.showMapViewConsolidated)
  const servicedFilter = useCityContext((state) => state.servicedApartmentFilter)
  const setServicedFilter = useCityContext((state) => state.setServicedApartmentFilter)

  // The cast holds because the search screen closes the open menu whenever the section changes, so
  // no menu of the listing bar is left over here. The location alert's setter isn't passed on to
  // this bar.
  if (isServiced)
    return (
      <ServicedApartmentFilters
        {...bar}
        city={city}
        currentFilter={currentFilter as ServicedFilterMenu | null}
        selectedFilter={servicedFilter}
        setSelectedFilter={setServicedFilter}
      />
    )
  // The sort menu is hidden on the map, so the width is shared among 4 buttons there and 5 on the
  // list. Count and hidden menu must change together.
  return (
    <ListingSearchFilters
      {...bar}
      city={city}
      currentFilter={currentFilter as ListingFilterMenu | null}
      hideSortMenu={isMapShown}
      filterBarOffset={FILTER_BAR_HEIGHT}
      filterButtonMinWidth={filterButtonMinWidth(width, isMapShown ? 4 : 5)}
      tutorialKeys={filterTutorialKeys(isMapShown)}
      setShowLocationAlert={setShowLocationAlert}
    />
  )
}
