import { useRef, useState } from 'react'
import { FlatList } from 'react-native'

import type { FilterSetter } from '../../common/blocks/filterOptions'
import { AppConfig } from '../../core/config/AppConfig'
import type { ListingSearchFilter } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { MenuFrame } from '../MenuFrame'
import { BuildingAgeFilter, type BuildingAgeHandle } from '../price/BuildingAgeFilter'
import { agesOf, type BuildingAges } from '../price/buildingAgeRules'
import { usePendingSelection } from '../usePendingSelection'
import { MoreFilterTabBar } from './MoreFilterTabBar'
import { MoreSection } from './MoreSection'
import { moreSectionKeys, type MoreSectionKey } from './moreSections'
import { type MoreSelection, moreSelectionOf, withoutUnaskedItems } from './MoreSelection'
import { useAfterOpening } from './useAfterOpening'
import { useSectionTabs } from './useSectionTabs'

type Props = Omit<FilterMenuProps<ListingSearchFilter>, 'scrollClamp' | 'customFilterTopOffset'> & {
  hasBuilding: boolean
}

export function MoreMenu({
  opened,
  closeCallback,
  selectedFilter,
  setSelectedFilter,
  setTempFilter,
  resultCount,
  resultCountLoading,
  hasBuilding,
}: Props) {
  const sectionKeys = moreSectionKeys(hasBuilding)
  const sectionList = useRef<FlatList<MoreSectionKey>>(null)
  // The first questions of a search for homes fill the menu by themselves.
  const isComplete = useAfterOpening() || selectedFilter.is_commercial_listing
  const tabs = useSectionTabs(sectionKeys, sectionList, isComplete)
  const buildingAgeFilter = useRef<BuildingAgeHandle>(null)
  const buildingAgeOffset = useRef(0)
  const [scrollEnabled, setScrollEnabled] = useState(true)

  const [selection, setSelection] = usePendingSelection(opened, moreSelectionOf(selectedFilter))
  const [ages, setAges] = usePendingSelection(opened, agesOf(selectedFilter))

  const edit: FilterSetter<MoreSelection> = (change) => {
    const next = (previous: MoreSelection) => withoutUnaskedItems(change(previous))
    setSelection(next)
    setTempFilter?.((filter) => ({ ...filter, ...next(filter) }))
  }
  const editAges: FilterSetter<BuildingAges> = (change) => {
    setAges(change)
    setTempFilter?.((filter) => ({ ...filter, ...change(agesOf(filter)) }))
  }
  const reset = () => {
    edit(() => moreSelectionOf(AppConfig.pristineFilters))
    editAges(() => agesOf(AppConfig.pristineFilters))
  }
  const confirm = () => {
    const typedAges = buildingAgeFilter.current?.currentAges() ?? ages
    setSelectedFilter((filter) => ({ ...filter, ...selection, ...typedAges }))
    closeCallback()
  }

  return (
    <MenuFrame onReset={reset} onConfirm={confirm} resultCount={resultCount} resultCountLoading={resultCountLoading}>
      <MoreFilterTabBar sectionKeys={sectionKeys} selectedKey={tabs.selectedKey} onSelect={tabs.select} />
      <FlatList
        ref={sectionList}
        data={isComplete ? sectionKeys : sectionKeys.slice(0, 1)}
        keyExtractor={(key) => key}
        renderItem={({ item }) => (
          <MoreSection
            section={item}
            isComplete={isComplete}
            onLayout={tabs.measure(item)}
            searchType={selectedFilter}
            selection={selection}
            setSelection={edit}
            buildingAgeFilter={
              <BuildingAgeFilter
                ref={buildingAgeFilter}
                filterObj={ages}
                setFilterObj={editAges}
                opened={opened}
                scrollEnabled={scrollEnabled}
                setScrollEnabled={setScrollEnabled}
                scrollToBuildingAge={() => tabs.scrollTo('building_features', buildingAgeOffset.current)}
              />
            }
            onBuildingAgeLayout={(y) => {
              buildingAgeOffset.current = y
            }}
          />
        )}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        keyboardShouldPersistTaps="handled"
        {...tabs.listProps}
      />
    </MenuFrame>
  )
}
