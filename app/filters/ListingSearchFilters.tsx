import { useWindowDimensions } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

import { FilterButton } from '../common/blocks/buttons/FilterButton'
import { useCityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { Building, City, ListingSearchFilter, ListingSortValue, Neighbourhood } from '../core/records'
import { useTextRoom } from '../core/style/useTextRoom'
import { FilterBar, ROOM_FOR_WIDE_BUTTONS } from './bar/FilterBar'
import { useFilterBar } from './bar/useFilterBar'
import { BlockFilter } from './block/BlockFilter'
import { fetchListingCountData } from './fetchListingCountData'
import { LocationFilter } from './location/LocationFilter'
import { chosenPlace } from './location/locationRecord'
import { isLocationSubcategory, type LocationSubcategory } from './location/LocationSubcategories'
import { useLocationAlert } from './location/useLocationAlert'
import { MoreFilter } from './more/MoreFilter'
import { countMoreFilters } from './more/moreFilterKeys'
import type { FilterSetter } from './options/filterOptions'
import { AreaFilter } from './price/AreaFilter'
import { PriceFilter } from './price/PriceFilter'
import { SortMenu } from './SortMenu'

export type ListingFilterMenu = 'location' | 'block' | 'price' | 'area' | 'more' | 'sort' | LocationSubcategory

type Props = {
  city: City | null
  /** The search of the current section when left out. */
  selectedFilter?: ListingSearchFilter
  setSelectedFilter?: FilterSetter<ListingSearchFilter>
  /** The page's building or neighbourhood, which settles the location. */
  building?: Building | null
  neighbourhood?: Neighbourhood | null
  sortValue: ListingSortValue
  setSortValue: (value: ListingSortValue) => void
  currentFilter: ListingFilterMenu | null
  setCurrentFilter: (menu: ListingFilterMenu) => void
  closeCurrentFilter: () => void
  hideSortMenu: boolean
  scrollClamp: SharedValue<number>
  filterBarOffset: number
  setIsSwipeable?: (isSwipeable: boolean) => void
  filterButtonMinWidth: number
  maxMenuHeight: number
  tutorialKeys?: readonly string[]
  setShowLocationAlert?: (isShown: boolean) => void
}

/** The filter bar of listings for rent and sale. */
export function ListingSearchFilters({
  city,
  selectedFilter: givenFilter,
  setSelectedFilter: givenSetter,
  building,
  neighbourhood,
  sortValue,
  setSortValue,
  currentFilter,
  setCurrentFilter,
  closeCurrentFilter,
  hideSortMenu,
  scrollClamp,
  filterBarOffset,
  setIsSwipeable,
  filterButtonMinWidth,
  maxMenuHeight,
  tutorialKeys,
  setShowLocationAlert,
}: Props) {
  const { t } = useLocalizationContext()
  const { width } = useWindowDimensions()
  const isTight = useTextRoom() < ROOM_FOR_WIDE_BUTTONS
  const globalFilter = useCityContext((city) => city.globalFilter)
  const setGlobalFilter = useCityContext((city) => city.setGlobalFilter)
  const isMapShown = useCityContext((city) => city.showMapViewConsolidated)
  const selectedFilter = givenFilter ?? globalFilter
  const setSelectedFilter = givenSetter ?? setGlobalFilter

  const { bar, panel, menu, button } = useFilterBar<ListingSearchFilter, ListingFilterMenu>({
    city,
    filter: selectedFilter,
    setFilter: setSelectedFilter,
    fetchCount: (filter) => fetchListingCountData(filter, city?.id),
    countedIn: String(city?.id),
    currentFilter,
    openMenu: isLocationSubcategory(currentFilter) ? 'location' : currentFilter,
    setCurrentFilter,
    closeCurrentFilter,
    scrollClamp,
    filterBarOffset,
  })
  useLocationAlert(selectedFilter, currentFilter, setShowLocationAlert)

  const hasLocation = !building && !neighbourhood
  const hasBlocks = Boolean(
    building?.housing_estate_phase_level_children_buildings?.length ||
    building?.housing_estate_block_level_children_buildings?.length,
  )
  const { price_min, price_max, gross_min, gross_max } = selectedFilter
  const isLocationApplied =
    chosenPlace(selectedFilter) !== null ||
    selectedFilter.neighbourhood_ids.length > 0 ||
    selectedFilter.public_transport_stop_ids.length > 0 ||
    selectedFilter.city_school_catchment_area_ids.length > 0
  const moreCount = countMoreFilters(selectedFilter)
  const wideButton = width < ROOM_FOR_WIDE_BUTTONS ? {} : { minWidth: filterButtonMinWidth }

  const hasTutorial = tutorialKeys?.includes('search_filter_2')

  return (
    <FilterBar
      tutorialKey={hasTutorial ? 'search_filter_2' : undefined}
      {...bar}
      isMapShown={isMapShown}
      setIsSwipeable={setIsSwipeable}
      menus={
        <>
          {hasBlocks && building ? (
            <BlockFilter {...menu('block')} building={building} customFilterHeight={maxMenuHeight} />
          ) : null}
          {hasLocation ? (
            <LocationFilter
              {...menu('location')}
              currentFilter={currentFilter}
              setCurrentFilter={setCurrentFilter}
              customFilterHeight={maxMenuHeight}
            />
          ) : null}
          <PriceFilter {...menu('price')} isRental={selectedFilter.is_rental} />
          <AreaFilter {...menu('area')} />
          <MoreFilter
            {...menu('more')}
            building={building}
            neighbourhood={neighbourhood}
            customFilterHeight={maxMenuHeight}
          />
          <SortMenu
            {...panel('sort')}
            sortValue={sortValue}
            setSortValue={setSortValue}
            maxMenuHeight={maxMenuHeight}
          />
        </>
      }
    >
      {hasLocation ? (
        <FilterButton
          isTight={isTight}
          {...button('location')}
          {...wideButton}
          label={t('commons.location')}
          isApplied={isLocationApplied}
        />
      ) : null}
      {hasBlocks ? (
        <FilterButton
          isTight={isTight}
          {...button('block')}
          label={t('commons.block')}
          isApplied={selectedFilter.building_ids.length > 0}
        />
      ) : null}
      <FilterButton
        isTight={isTight}
        {...button('price')}
        label={t('filters.prices.price')}
        isApplied={Boolean(price_min || price_max)}
      />
      <FilterButton
        isTight={isTight}
        {...button('area')}
        label={t('filters.areas.area')}
        isApplied={Boolean(gross_min || gross_max)}
      />
      <FilterButton
        isTight={isTight}
        {...button('more')}
        {...wideButton}
        label={t('more.more_filters') + (moreCount ? `(${moreCount})` : '')}
        isApplied={moreCount > 0}
        lines={2}
      />
      {hideSortMenu ? null : (
        <FilterButton
          isTight={isTight}
          {...button('sort')}
          label={t('list_views.sort')}
          tutorialKey={hasTutorial ? 'search_filter_3' : undefined}
        />
      )}
    </FilterBar>
  )
}
