/*
 * Lets the user pick neighbourhoods, either in a dropdown of its own or as the content of the
 * location menu. NeighbourhoodMenu gets the selection from useLocationSelection and shares it
 * through context, so that lists at any depth work on the same ids. Reset and confirm go to the
 * surrounding MenuFrame. The neighbourhoods on offer decide the layout: tabs if some territory
 * holds one of them, otherwise a single flat list.
 */
import { ScrollView } from 'react-native'

import { useCityContext } from '../../core/stores/CityContext'
import type { Id } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { AnimatedMenu } from '../menu/AnimatedMenu'
import { MenuFrame } from '../menu/MenuFrame'
import { CityListFrame } from './CityListFrame'
import { regionsHolding, territoriesAmong } from './cityRegions'
import type { LocationRecord } from './locationRecord'
import { NeighbourhoodButtonList } from './NeighbourhoodButtonList'
import { NeighbourhoodSelectionContext } from './NeighbourhoodSelectionContext'
import { neighbourhoodsOnOffer } from './neighbourhoodsOnOffer'
import { NeighbourhoodTabView } from './NeighbourhoodTabView'
import { useLocationSelection } from './useLocationSelection'

type Props<Filter> = FilterMenuProps<Filter> & {
  /** Offers exactly these, whatever the section. */
  customNeighbourhoodIds?: readonly Id[] | null
  showResultLabel?: boolean
  /** Fills the location menu in place of dropping down by itself. */
  isPartOfLocationFilter?: boolean
  /**
   * Matters only for the standalone dropdown; inside the location menu the host sets the height.
   */
  customFilterHeight?: number
}

export function NeighbourhoodFilter<Filter extends LocationRecord>({
  isPartOfLocationFilter = false,
  scrollClamp,
  customFilterTopOffset,
  customFilterHeight,
  ...menu
}: Props<Filter>) {
  // The host already supplies an AnimatedMenu, so a second one here would nest two animated
  // containers. The scroll and height props are dropped for the same reason.
  if (isPartOfLocationFilter) return <NeighbourhoodMenu {...menu} />
  return (
    <AnimatedMenu
      opened={menu.opened}
      scrollClamp={scrollClamp}
      customFilterTopOffset={customFilterTopOffset}
      customFilterHeight={customFilterHeight}
    >
      <NeighbourhoodMenu {...menu} />
    </AnimatedMenu>
  )
}

function NeighbourhoodMenu<Filter extends LocationRecord>({
  customNeighbourhoodIds,
  resultCount,
  resultCountLoading,
  showResultLabel,
  ...menu
}: Props<Filter>) {
  // The key names the field of the filter record that this selection stands for; the menu props
  // carry the record itself.
  const { selectedIds, setSelectedIds, reset, confirm } = useLocationSelection('neighbourhood_ids', menu)
  const cityNeighbourhoods = useCityContext((city) => city.currentCityNeighbourhoods)
  const cityRegions = useCityContext((city) => city.currentCityTerritories)
  const section = useCityContext((city) => city.currentSearchSection)
  const neighbourhoods = neighbourhoodsOnOffer(cityNeighbourhoods, section, customNeighbourhoodIds)
  // Only top-level regions can become tabs, and one without any offered neighbourhood is left out,
  // so no tab opens onto an empty page. If none remains, the flat list below takes over.
  const territories = regionsHolding(neighbourhoods, territoriesAmong(cityRegions))
  return (
    <NeighbourhoodSelectionContext
      value={{ selectedNeighbourhoodIds: selectedIds, setSelectedNeighbourhoodIds: setSelectedIds }}
    >
      <MenuFrame
        onReset={reset}
        onConfirm={confirm}
        resultCount={resultCount}
        resultCountLoading={resultCountLoading}
        showResultLabel={showResultLabel}
      >
        <CityListFrame list="currentCityNeighbourhoods">
          {territories.length > 0 ? (
            <NeighbourhoodTabView territories={territories} allApplicableNeighbourhoods={neighbourhoods} />
          ) : (
            <ScrollView>
              <NeighbourhoodButtonList applicableNeighbourhoods={neighbourhoods} />
            </ScrollView>
          )}
        </CityListFrame>
      </MenuFrame>
    </NeighbourhoodSelectionContext>
  )
}
