import { FilterButton } from '../common/blocks/buttons/FilterButton'
import { useCityContext } from '../core/stores/CityContext'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { City, Id, ListingSortValue, ServicedApartmentFilter } from '../core/records'
import { FilterBar } from './bar/FilterBar'
import { type BarMenus, useFilterBar } from './bar/useFilterBar'
import { fetchServicedListingCountData } from './fetchServicedListingCountData'
import { NeighbourhoodFilter } from './location/NeighbourhoodFilter'
import type { FilterSetter } from './options/filterOptions'
import { AreaFilter } from './price/AreaFilter'
import { PriceFilter } from './price/PriceFilter'
import { ServicedApartmentMoreFilter } from './ServicedApartmentMoreFilter'
import { type OfferedSortValue, SortMenu } from './SortMenu'

const SORT_TYPES: readonly OfferedSortValue[] = ['score_desc', 'price_asc', 'price_desc']

export type ServicedFilterMenu = 'neighbourhood' | 'price' | 'area' | 'more' | 'sort'

type Props = BarMenus<ServicedFilterMenu> & {
  city: City | null
  selectedFilter: ServicedApartmentFilter
  setSelectedFilter: FilterSetter<ServicedApartmentFilter>
  /** Given by a provider's page, which shows that provider's offices alone. */
  servicedOfficeProviderIds?: readonly (Id | string)[]
  /** The neighbourhoods to offer there. */
  customNeighbourhoodIds?: readonly Id[] | null
  sortValue: ListingSortValue
  setSortValue: (value: ListingSortValue) => void
  maxMenuHeight: number
}

/** The filter bar of serviced apartments, co-living spaces, serviced offices and co-working spaces. */
export function ServicedApartmentFilters({
  city,
  selectedFilter,
  setSelectedFilter,
  servicedOfficeProviderIds,
  customNeighbourhoodIds,
  sortValue,
  setSortValue,
  maxMenuHeight,
  ...menus
}: Props) {
  const { t } = useLocalizationContext()
  const currentSection = useCityContext((city) => city.currentSearchSection)
  const section = servicedOfficeProviderIds ? 'so' : currentSection
  const isMapShown = useCityContext((city) => city.showMapViewConsolidated)

  const { bar, panel, menu, button } = useFilterBar<ServicedApartmentFilter, ServicedFilterMenu>({
    ...menus,
    city,
    filter: selectedFilter,
    setFilter: setSelectedFilter,
    fetchCount: async (filter) =>
      city ? fetchServicedListingCountData(filter, servicedOfficeProviderIds, city.id, section) : 0,
    countedIn: [section, city?.id, servicedOfficeProviderIds].join(),
  })

  const { neighbourhood_ids, price_min, price_max, area_min, area_max } = selectedFilter
  const isOneKindOnly = selectedFilter.include_serviced_apartment !== selectedFilter.include_coliving_space
  return (
    <FilterBar
      {...bar}
      isMapShown={isMapShown}
      menus={
        <>
          <NeighbourhoodFilter
            {...menu('neighbourhood')}
            showResultLabel
            customFilterHeight={maxMenuHeight}
            customNeighbourhoodIds={customNeighbourhoodIds}
          />
          <PriceFilter {...menu('price')} showResultLabel isRental />
          <AreaFilter {...menu('area')} showResultLabel />
          <ServicedApartmentMoreFilter {...menu('more')} />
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
