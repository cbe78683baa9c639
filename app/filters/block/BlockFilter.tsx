/*
 * Lets the user pick phases and blocks of one estate in a sliding menu. Each change goes both to a
 * pending selection, which the lists display, and to the caller's temporary filter. The applied
 * filter changes only on confirm, which also closes the menu. Estates with phases get a folding
 * list of them, others a plain list of blocks.
 */
import { ScrollView } from 'react-native'

import type { Setter } from '../../core/stores/createSharedState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, Id, ListingSearchFilter } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { AnimatedMenu } from '../menu/AnimatedMenu'
import { MenuFrame } from '../menu/MenuFrame'
import { usePendingSelection } from '../usePendingSelection'
import { BlockButtonList } from './BlockButtonList'
import { BlockPhaseList } from './BlockPhaseList'

type Props = FilterMenuProps<ListingSearchFilter> & {
  /** The estate whose listings are shown. */
  building: Building
  showResultLabel?: boolean
  customFilterHeight?: number
}

/** Narrows an estate's listings to some of its phases and blocks. */
export const BlockFilter = ({ scrollClamp, customFilterTopOffset, customFilterHeight, ...menu }: Props) => (
  <AnimatedMenu
    opened={menu.opened}
    scrollClamp={scrollClamp}
    customFilterTopOffset={customFilterTopOffset}
    customFilterHeight={customFilterHeight}
  >
    <BlockMenu {...menu} />
  </AnimatedMenu>
)

/**
 * The props not named here, such as the result count and its loading flag, are gathered in count
 * and handed to the frame.
 */
function BlockMenu({
  building,
  opened,
  closeCallback,
  selectedFilter,
  setSelectedFilter,
  setTempFilter,
  ...count
}: Props) {
  const { t } = useLocalizationContext()
  const [selectedBuildingIds, setSelection] = usePendingSelection(opened, selectedFilter.building_ids ?? [])
  const phases = building.housing_estate_phase_level_children_buildings ?? []
  const blocks = building.housing_estate_block_level_children_buildings ?? []

  // Accepts a new list or an updater, like a state setter. An updater runs once on the pending ids
  // and once on those of the temporary filter, so it must be free of side effects. For example,
  // one that adds 5 turns [3] into [3, 5] in both places. Callers without a temporary filter get
  // the pending change alone.
  const setSelectedBuildingIds: Setter<Id[]> = (change) => {
    const changed = (ids: Id[]) => (typeof change === 'function' ? change(ids) : change)
    setSelection(changed)
    setTempFilter?.((filter) => ({ ...filter, building_ids: changed(filter.building_ids) }))
  }
  // Replaces only building_ids and keeps the other criteria as they are in the filter at that
  // moment.
  const confirm = () => {
    setSelectedFilter((filter) => ({ ...filter, building_ids: selectedBuildingIds }))
    closeCallback()
  }

  // Phases take precedence: blocks attached directly to the estate are listed only when it has no
  // phases. With neither, the scroll area stays empty. Reset clears the selection but leaves the
  // applied filter alone until confirm.
  return (
    <MenuFrame onReset={() => setSelectedBuildingIds([])} onConfirm={confirm} {...count}>
      <ScrollView>
        {phases.length > 0 ? (
          <BlockPhaseList
            applicablePhaseBuildings={phases}
            selectedBuildingIds={selectedBuildingIds}
            setSelectedBuildingIds={setSelectedBuildingIds}
          />
        ) : blocks.length > 0 ? (
          <BlockButtonList
            applicableBlockBuildings={blocks}
            selectedBuildingIds={selectedBuildingIds}
            setSelectedBuildingIds={setSelectedBuildingIds}
            allLabel={t('filters.neighbourhoods.all_territory', { territory_name: building.name })}
          />
        ) : null}
      </ScrollView>
    </MenuFrame>
  )
}
