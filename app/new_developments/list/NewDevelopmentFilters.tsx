import { useWindowDimensions } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

import { FilterButton } from '../../common/blocks/buttons/FilterButton'
import { withCount } from '../../common/format/withCount'
import { useCityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { AppInitializers } from '../../core/start/AppInitializers'
import { FILTER_BAR_HEIGHT, FilterBar } from '../../filters/bar/FilterBar'
import { menuButton } from '../../filters/bar/menuButton'
import { NeighbourhoodFilter } from '../../filters/location/NeighbourhoodFilter'
import { AreaFilter } from '../../filters/price/AreaFilter'
import { PriceFilter } from '../../filters/price/PriceFilter'
import { useLiveCount } from '../../filters/useLiveCount'
import { useWorkingCopy } from '../../filters/useWorkingCopy'
import { fetchBuildingCountData } from './fetchBuildingCountData'
import { moreFilterCount, NewDevelopmentMoreFilter } from './NewDevelopmentMoreFilter'

export type NewDevelopmentMenu = 'neighbourhood' | 'price' | 'area' | 'more'

type Props = {
  currentFilter: NewDevelopmentMenu | null
  setCurrentFilter: (menu: NewDevelopmentMenu) => void
  closeCallback: () => void
  scrollClamp: SharedValue<number>
  maxMenuHeight: number
}

export function NewDevelopmentFilters({
  currentFilter,
  setCurrentFilter,
  closeCallback,
  scrollClamp,
  maxMenuHeight,
}: Props) {
  const { t, locale } = useLocalizationContext()
  const { width } = useWindowDimensions()
  const cityId = useCityContext((state) => state.currentCity?.id)
  const selectedFilter = useCityContext((state) => state.newDevelopmentFilter)
  const setSelectedFilter = useCityContext((state) => state.setNewDevelopmentFilter)

  const [workingCopy, setTempFilter] = useWorkingCopy(selectedFilter, currentFilter)
  const count = useLiveCount(
    workingCopy,
    String(cityId),
    async (filter) => (cityId ? fetchBuildingCountData(filter, cityId) : 0),
    currentFilter,
  )

  const menu = (name: NewDevelopmentMenu) => ({
    opened: currentFilter === name,
    closeCallback,
    customFilterTopOffset: FILTER_BAR_HEIGHT,
    scrollClamp,
    ...count,
    selectedFilter,
    setSelectedFilter,
    setTempFilter,
    showResultLabel: true,
  })
  const openWhenReady = (name: NewDevelopmentMenu) =>
    AppInitializers.run_initializers_promise().then(
      () => setCurrentFilter(name),
      () => undefined,
    )
  const button = (name: NewDevelopmentMenu) => {
    // The neighbourhoods are there before the list is; the other menus need the city's steps.
    const open = name === 'neighbourhood' ? setCurrentFilter : openWhenReady
    const menus = { setCurrentFilter: open, closeCurrentFilter: closeCallback, scrollClamp }
    return menuButton(menus, name, currentFilter === name)
  }

  const { neighbourhood_ids, price_min, price_max, gross_min, gross_max } = selectedFilter
  const moreCount = moreFilterCount(selectedFilter)
  const isEven = width < 343 || locale.startsWith('zh')
  return (
    <FilterBar
      isMenuOpen={currentFilter !== null}
      closeCurrentFilter={closeCallback}
      filterBarOffset={FILTER_BAR_HEIGHT}
      scrollClamp={scrollClamp}
      isMapShown={false}
      menus={
        <>
          <NeighbourhoodFilter {...menu('neighbourhood')} customFilterHeight={maxMenuHeight} />
          <PriceFilter {...menu('price')} isRental={false} />
          <AreaFilter {...menu('area')} />
          <NewDevelopmentMoreFilter {...menu('more')} customFilterHeight={Math.min(maxMenuHeight, 380)} />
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
      <FilterButton {...button('area')} label={t('filters.areas.area')} isApplied={Boolean(gross_min || gross_max)} />
      <FilterButton
        {...button('more')}
        label={withCount(t('more.more_filters'), moreCount)}
        isApplied={moreCount > 0}
        minWidth={isEven ? undefined : 80}
        lines={2}
      />
    </FilterBar>
  )
}
