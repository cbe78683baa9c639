import { omit } from 'es-toolkit'
import type { SharedValue } from 'react-native-reanimated'

import { FilterButton } from '../../common/blocks/buttons/FilterButton'
import { useCityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { AppInitializers } from '../../core/start/AppInitializers'
import { FILTER_BAR_HEIGHT, FilterBar } from '../../filters/bar/FilterBar'
import { menuButton } from '../../filters/bar/menuButton'
import { PriceFilter } from '../../filters/price/PriceFilter'
import { useLiveCount } from '../../filters/useLiveCount'
import { useWorkingCopy } from '../../filters/useWorkingCopy'
import { CityFilter } from './CityFilter'
import { CountryFilter } from './CountryFilter'
import { fetchOverseasCount } from './fetchOverseasCount'
import type { OverseasChoice } from './OverseasChoice'
import { OverseasMoreFilter } from './OverseasMoreFilter'

export type OverseasMenu = 'country' | 'city' | 'price' | 'area'

/** How far the list is scrolled when the buttons make room. */
const HIDES_FROM = 21

type Props = {
  isSecondHand: boolean
  setIsSecondHand: (isSecondHand: boolean) => void
  currentFilter: OverseasMenu | null
  setCurrentFilter: (menu: OverseasMenu) => void
  closeCurrentFilter: () => void
  scrollClamp: SharedValue<number>
  maxMenuHeight: number
}

export function OverseasFilterBar({
  isSecondHand,
  setIsSecondHand,
  currentFilter,
  setCurrentFilter,
  closeCurrentFilter,
  scrollClamp,
  maxMenuHeight,
}: Props) {
  const { t } = useLocalizationContext()
  const filter = useCityContext((state) => state.overseasFilter)
  const setFilter = useCityContext((state) => state.setOverseasFilter)
  const [choice, setChoice] = useWorkingCopy<OverseasChoice>(
    { ...filter, second_hand_listings_mode: isSecondHand },
    currentFilter,
  )
  const count = useLiveCount(choice, '', fetchOverseasCount, currentFilter)

  const apply = (chosen: OverseasChoice) => {
    setFilter(omit(chosen, ['second_hand_listings_mode']))
    setIsSecondHand(chosen.second_hand_listings_mode)
    closeCurrentFilter()
  }
  const panel = (menu: OverseasMenu) => ({
    ...count,
    opened: currentFilter === menu,
    customFilterTopOffset: FILTER_BAR_HEIGHT,
    scrollClamp,
  })
  const choiceMenu = (menu: OverseasMenu) => ({
    ...panel(menu),
    choice,
    setChoice,
    apply,
    customFilterHeight: maxMenuHeight,
  })
  // The menus offer what the start brings: the city with its price steps.
  const openWhenReady = (menu: OverseasMenu) =>
    void AppInitializers.run_initializers_promise().then(
      () => setCurrentFilter(menu),
      () => undefined,
    )
  const button = (menu: OverseasMenu) =>
    menuButton({ setCurrentFilter: openWhenReady, closeCurrentFilter, scrollClamp }, menu, currentFilter === menu)

  return (
    <FilterBar
      isMenuOpen={currentFilter !== null}
      closeCurrentFilter={closeCurrentFilter}
      filterBarOffset={FILTER_BAR_HEIGHT}
      hidesFrom={HIDES_FROM}
      scrollClamp={scrollClamp}
      menus={
        <>
          <CountryFilter {...choiceMenu('country')} />
          <CityFilter {...choiceMenu('city')} />
          <PriceFilter
            {...panel('price')}
            closeCallback={closeCurrentFilter}
            selectedFilter={filter}
            setSelectedFilter={setFilter}
            setTempFilter={(change) => setChoice((current) => ({ ...current, ...change(current) }))}
            filterValuesInHKD
            showResultLabel
          />
          <OverseasMoreFilter {...choiceMenu('area')} />
        </>
      }
    >
      <FilterButton
        {...button('country')}
        label={t('filters.countries.country')}
        isApplied={filter.country_names_en.length > 0}
      />
      <FilterButton {...button('city')} label={t('filters.cities.city')} isApplied={filter.city_ids.length > 0} />
      <FilterButton
        {...button('price')}
        label={t('filters.prices.price')}
        isApplied={Boolean(filter.price_min || filter.price_max)}
      />
      <FilterButton
        {...button('area')}
        label={t('filters.others.other')}
        isApplied={Boolean(filter.area_min || filter.area_max)}
      />
    </FilterBar>
  )
}
