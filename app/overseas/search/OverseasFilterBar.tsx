/*
 * Shows the four filter buttons and their menus, and links them to the applied filter. The store's
 * filter and the screen's second-hand switch are joined into one record, which useFilterBar takes
 * along with fetchOverseasCount and gives back as a working copy for the menus to edit. Confirming
 * sends the choice through apply, which splits it again and closes the menu.
 */
import { omit } from 'es-toolkit'

import { FilterButton } from '../../common/blocks/buttons/FilterButton'
import { openWhenReady } from '../../common/opening/openWhenReady'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { FilterBar } from '../../filters/bar/FilterBar'
import { type BarMenus, useFilterBar } from '../../filters/bar/useFilterBar'
import { PriceFilter } from '../../filters/price/PriceFilter'
import { CityFilter } from './CityFilter'
import { CountryFilter } from './CountryFilter'
import { fetchOverseasCount } from './fetchOverseasCount'
import type { OverseasChoice } from './OverseasChoice'
import { OverseasMoreFilter } from './OverseasMoreFilter'

/**
 * The 'area' menu is OverseasMoreFilter, so it holds the kind of home as well as the size.
 */
export type OverseasMenu = 'country' | 'city' | 'price' | 'area'

/** How far the list is scrolled when the buttons make room. */
const HIDES_FROM = 21

type Props = BarMenus<OverseasMenu> & {
  isSecondHand: boolean
  setIsSecondHand: (isSecondHand: boolean) => void
  maxMenuHeight: number
}

export function OverseasFilterBar({ isSecondHand, setIsSecondHand, maxMenuHeight, ...menus }: Props) {
  const { t } = useLocalizationContext()
  // Homes abroad are priced by the steps that the user knows from home.
  const city = useCityContext((state) => state.currentCity)
  // The buttons are marked by this applied filter, not by the working copy, so they change only
  // after a choice is applied. A price or area bound of null or 0 doesn't mark its button.
  const filter = useCityContext((state) => state.overseasFilter)
  const setFilter = useCityContext((state) => state.setOverseasFilter)
  const apply = (chosen: OverseasChoice) => {
    // The switch between new and second-hand lives in the screen's state, so it is taken out
    // before the rest goes to the store.
    setFilter(omit(chosen, ['second_hand_listings_mode']))
    setIsSecondHand(chosen.second_hand_listings_mode)
    menus.closeCurrentFilter()
  }
  // Must have the full shape of OverseasChoice, because the working copy and the result count both
  // need the kind of home next to the criteria.
  const record = { ...filter, second_hand_listings_mode: isSecondHand }
  const { bar, panel, menu, button, count, workingCopy, setWorkingCopy } = useFilterBar<OverseasChoice, OverseasMenu>({
    ...menus,
    city,
    // The menus offer what the start brings: the city with its price steps.
    setCurrentFilter: (name) => openWhenReady(() => menus.setCurrentFilter(name)),
    filter: record,
    // A change is worked out on the joined record and then takes the same path as a confirmed
    // menu, so it also updates both places and closes the menu.
    setFilter: (change) => apply(change(record)),
    fetchCount: fetchOverseasCount,
    countedIn: '',
  })
  // Gives the country, city and area menus one shared working copy. The price menu gets its props
  // from the hook's menu instead.
  const choiceMenu = (name: OverseasMenu) => ({
    ...panel(name),
    ...count,
    choice: workingCopy,
    setChoice: setWorkingCopy,
    apply,
    customFilterHeight: maxMenuHeight,
  })

  return (
    <FilterBar
      {...bar}
      hidesFrom={HIDES_FROM}
      menus={
        <>
          <CountryFilter {...choiceMenu('country')} />
          <CityFilter {...choiceMenu('city')} />
          <PriceFilter {...menu('price')} filterValuesInHKD showResultLabel />
          <OverseasMoreFilter {...choiceMenu('area')} city={city} />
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
