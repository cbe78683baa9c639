import type { SharedValue } from 'react-native-reanimated'

import { FilterButton } from '../common/blocks/buttons/FilterButton'
import { useCityContext } from '../core/contexts/CityContext'
import { useLocalizationContext } from '../core/contexts/LocalizationContext'
import type { Id, ListingSortValue, ServicedApartmentFilter } from '../core/records'
import { FILTER_BAR_HEIGHT, FilterBar } from './bar/FilterBar'
import { menuButton } from './bar/menuButton'
import { fetchServicedListingCountData } from './fetchServicedListingCountData'
import { NeighbourhoodFilter } from './location/NeighbourhoodFilter'
import type { FilterSetter } from './options/filterOptions'
import { AreaFilter } from './price/AreaFilter'
import { PriceFilter } from './price/PriceFilter'
import { ServicedApartmentMoreFilter } from './ServicedApartmentMoreFilter'
import { type OfferedSortValue, SortMenu } from './SortMenu'
import { useLiveCount } from './useLiveCount'
import { useWorkingCopy } from './useWorkingCopy'

const SORT_TYPES: readonly OfferedSortValue[] = ['score_desc', 'price_asc', 'price_desc']

export type ServicedFilterMenu = 'neighbourhood' | 'price' | 'area' | 'more' | 'sort'

type Props = {
  selectedFilter: ServicedApartmentFilter
  setSelectedFilter: FilterSetter<ServicedApartmentFilter>
  /** Given by a provider's page, which shows that provider's offices alone. */
  servicedOfficeProviderIds?: readonly (Id | string)[]
  /** The neighbourhoods to offer there. */
  customNeighbourhoodIds?: readonly Id[] | null
  sortValue: ListingSortValue
  setSortValue: (value: ListingSortValue) => void
  currentFilter: ServicedFilterMenu | null
  setCurrentFilter: (menu: ServicedFilterMenu) => void
  closeCurrentFilter: () => void
  scrollClamp: SharedValue<number>
  filterBarOffset?: number
  maxMenuHeight: number
}

/** The filter bar of serviced apartments, co-living spaces, serviced offices and co-working spaces. */
export function ServicedApartmentFilters({
  selectedFilter,
  setSelectedFilter,
  servicedOfficeProviderIds,
  customNeighbourhoodIds,
  sortValue,
  setSortValue,
  currentFilter,
  setCurrentFilter,
  closeCurrentFilter,
  scrollClamp,
  filterBarOffset = FILTER_BAR_HEIGHT,
  maxMenuHeight,
}: Props) {
  const { t } = useLocalizationContext()
  const cityId = useCityContext((city) => city.currentCity?.id)
  const currentSection = useCityContext((city) => city.currentSearchSection)
  const section = servicedOfficeProviderIds ? 'so' : currentSection
  const isMapShown = useCityContext((city) => city.showMapViewConsolidated)

  const [workingCopy, setTempFilter] = useWorkingCopy(selectedFilter, currentFilter)
  const count = useLiveCount(
    workingCopy,
    [section, cityId, servicedOfficeProviderIds].join(),
    async (filter) => (cityId ? fetchServicedListingCountData(filter, servicedOfficeProviderIds, cityId, section) : 0),
    currentFilter,
  )

  const panel = (menu: ServicedFilterMenu) => ({
    opened: currentFilter === menu,
    closeCallback: closeCurrentFilter,
    customFilterTopOffset: filterBarOffset,
    scrollClamp,
  })
  const filterMenu = (menu: ServicedFilterMenu) => ({
    ...panel(menu),
    ...count,
    selectedFilter,
    setSelectedFilter,
    setTempFilter,
    showResultLabel: true,
  })
  const button = (menu: ServicedFilterMenu) =>
    menuButton({ setCurrentFilter, closeCurrentFilter, scrollClamp }, menu, currentFilter === menu)

  const { neighbourhood_ids, price_min, price_max, area_min, area_max } = selectedFilter
  const isOneKindOnly = selectedFilter.include_serviced_apartment !== selectedFilter.include_coliving_space
  return (
    <FilterBar
      isMenuOpen={currentFilter !== null}
      closeCurrentFilter={closeCurrentFilter}
      filterBarOffset={filterBarOffset}
      scrollClamp={scrollClamp}
      isMapShown={isMapShown}
      menus={
        <>
          <NeighbourhoodFilter
            {...filterMenu('neighbourhood')}
            customFilterHeight={maxMenuHeight}
            customNeighbourhoodIds={customNeighbourhoodIds}
          />
          <PriceFilter {...filterMenu('price')} isRental />
          <AreaFilter {...filterMenu('area')} />
          <ServicedApartmentMoreFilter {...filterMenu('more')} />
          <SortMenu
            {...panel('sort')}
            sortValue={sortValue}
            setSortValue={setSortValue}
            custom_sort_types={SORT_TYPES}
            maxMenuHeight={maxMenuHeight}
          />
        </>
      }
    >
      <FilterButton
        {...button('neighbourhood')}
        label={t('commons.district')}
        isApplied={neighbourhood_ids.length > 0}
      />
      <FilterButton
        {...button('price')}
        label={t('filters.prices.price')}
        isApplied={Boolean(price_min || price_max)}
      />
      {servicedOfficeProviderIds?.length ? (
        <FilterButton {...button('area')} label={t('filters.areas.area')} isApplied={Boolean(area_min || area_max)} />
      ) : null}
      {section === 'sa' ? <FilterButton {...button('more')} label={t('more.more')} isApplied={isOneKindOnly} /> : null}
      <FilterButton {...button('sort')} label={t('list_views.sort')} />
    </FilterBar>
  )
}
