/*
 * Connects the shared filter bar with the new development filter kept in the city store.
 * useFilterBar receives that filter, its setter and a way to count results, and returns the props
 * for the bar, for each menu and for each button. Which menu is open is not held here but comes in
 * through the props, so the screen around it can close a menu too. A button shows itself as
 * applied by looking at the stored filter.
 */
import { useWindowDimensions } from 'react-native'

import { FilterButton } from '../../common/blocks/buttons/FilterButton'
import { withCount } from '../../common/format/withCount'
import { openWhenReady } from '../../common/opening/openWhenReady'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { NewDevelopmentFilter } from '../../core/records'
import { useTextRoom } from '../../core/style/useTextRoom'
import { FilterBar, ROOM_FOR_WIDE_BUTTONS } from '../../filters/bar/FilterBar'
import { type BarMenus, useFilterBar } from '../../filters/bar/useFilterBar'
import { NeighbourhoodFilter } from '../../filters/location/NeighbourhoodFilter'
import { AreaFilter } from '../../filters/price/AreaFilter'
import { PriceFilter } from '../../filters/price/PriceFilter'
import { fetchBuildingCountData } from './fetchBuildingCountData'
import { moreFilterCount, NewDevelopmentMoreFilter } from './NewDevelopmentMoreFilter'

/**
 * These names tie a button to its menu: the same one has to be passed to button() and menu().
 */
export type NewDevelopmentMenu = 'neighbourhood' | 'price' | 'area' | 'more'

type Props = BarMenus<NewDevelopmentMenu> & { maxMenuHeight: number }

export function NewDevelopmentFilters({ maxMenuHeight, ...menus }: Props) {
  const { t, locale } = useLocalizationContext()
  // The raw window width, used only for the minimum width of the last button; isTight goes by
  // useTextRoom instead.
  const { width } = useWindowDimensions()
  const city = useCityContext((state) => state.currentCity)
  const selectedFilter = useCityContext((state) => state.newDevelopmentFilter)
  const setSelectedFilter = useCityContext((state) => state.setNewDevelopmentFilter)

  const { bar, menu, button } = useFilterBar<NewDevelopmentFilter, NewDevelopmentMenu>({
    ...menus,
    city,
    filter: selectedFilter,
    setFilter: setSelectedFilter,
    // Without a city there is nothing to ask for, so the count is 0 and no request is made.
    fetchCount: async (filter) => (city ? fetchBuildingCountData(filter, city.id) : 0),
    countedIn: String(city?.id),
  })
  // The neighbourhoods are there before the list is; the other menus need the city's steps.
  const openWithSteps = (name: NewDevelopmentMenu) => openWhenReady(() => menus.setCurrentFilter(name))

  // The neighbourhoods are a list and count as applied once it has an entry. For price and area
  // one bound is enough, and a bound of null or 0 counts as not set.
  const { neighbourhood_ids, price_min, price_max, gross_min, gross_max } = selectedFilter
  const moreCount = moreFilterCount(selectedFilter)
  const isTight = useTextRoom() < ROOM_FOR_WIDE_BUTTONS
  // Drops the minimum width of 80 from the last button, on narrow windows and for locales such as
  // zh-HK.
  const isEven = width < ROOM_FOR_WIDE_BUTTONS || locale.startsWith('zh')
  // The height for the last menu follows the spread of menu('more') so that it wins over a value
  // from there. It is capped at 380: with a maxMenuHeight of 600 the menu gets 380, with 300 it
  // gets 300.
  return (
    <FilterBar
      {...bar}
      menus={
        <>
          <NeighbourhoodFilter {...menu('neighbourhood')} showResultLabel customFilterHeight={maxMenuHeight} />
          <PriceFilter {...menu('price')} showResultLabel isRental={false} />
          <AreaFilter {...menu('area')} showResultLabel />
          <NewDevelopmentMoreFilter
            {...menu('more')}

            customFilterHeight={Math.min(maxMenuHeight, 380)}
          />
        </>
      }
    >
      <FilterButton
        isTight={isTight}
        {...button('neighbourhood')}
        label={t('commons.district')}
        isApplied={neighbourhood_ids.length > 0}
      />
      <FilterButton
        isTight={isTight}
        {...button('price', openWithSteps)}
        label={t('filters.prices.price')}
        isApplied={Boolean(price_min || price_max)}
      />
      <FilterButton
        isTight={isTight}
        {...button('area', openWithSteps)}
        label={t('filters.areas.area')}
        isApplied={Boolean(gross_min || gross_max)}
      />
      <FilterButton
        isTight={isTight}
        {...button('more', openWithSteps)}
        label={withCount(t('more.more_filters'), moreCount)}
        isApplied={moreCount > 0}
        minWidth={isEven ? undefined : 80}
        lines={2}
      />
    </FilterBar>
  )
}
