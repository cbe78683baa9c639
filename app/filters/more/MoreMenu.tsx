/*
 * Draws the menu for the filter's remaining questions and keeps the answers as a draft until they
 * are confirmed. The confirmed filter decides which categories are asked, and these are built in
 * steps and handed to their sections. Answers live in two pending values, one for the building
 * ages and one for the rest; each edit goes to its pending value and, where the caller gave a
 * setter, to the temporary filter. Only confirming writes to the selected filter, and then the
 * menu closes.
 */
import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'

import { useBuiltParts } from '../../common/blocks/lists/useBuiltParts'
import { AppConfig } from '../../core/config/AppConfig'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ListingSearchFilter } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { MenuFrame } from '../menu/MenuFrame'
import type { FilterSetter } from '../options/filterOptions'
import { BuildingAgeFilter, type BuildingAgeHandle } from '../price/BuildingAgeFilter'
import { agesOf, type BuildingAges } from '../price/buildingAgeRules'
import { usePendingSelection } from '../usePendingSelection'
import { MoreFilterTabBar } from './MoreFilterTabBar'
import { MoreSection } from './MoreSection'
import { moreCategories, moreSectionKeys, type MoreSectionKey } from './moreSections'
import { type MoreSelection, moreSelectionOf, withoutUnaskedItems } from './MoreSelection'
import { useSectionTabs } from './useSectionTabs'

/** So many categories of a search for homes fill the menu by themselves. */
const FILLING = 2

/**
 * Without a building the menu has three sections; with one, the building section is left out, and
 * the age filter with it.
 */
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
  const sectionList = useRef<ScrollView>(null)
  const categories = useMoreCategories(sectionKeys, selectedFilter)
  // A commercial search passes its full number of categories as the first argument too, six
  // without a building. A search for homes passes 2, out of twelve where the city has developers.
  const builtCount = useBuiltParts(
    selectedFilter.is_commercial_listing ? categories.length : FILLING,
    categories.length,
  )
  // Until this is true the sections can still grow, so useSectionTabs puts off scrolling to one.
  const isComplete = builtCount === categories.length
  const tabs = useSectionTabs(sectionKeys, sectionList, isComplete)
  const buildingAgeFilter = useRef<BuildingAgeHandle>(null)
  const [scrollEnabled, setScrollEnabled] = useState(true)

  const [selection, setSelection] = usePendingSelection(opened, moreSelectionOf(selectedFilter))
  const [ages, setAges] = usePendingSelection(opened, agesOf(selectedFilter))

  // Cleaning up is part of the change itself: going from included furniture with a sofa listed to
  // no furniture empties the list in the same edit.
  const edit: FilterSetter<MoreSelection> = (change) => {
    const next = (previous: MoreSelection) => withoutUnaskedItems(change(previous))
    setSelection(next)
    // The change is worked out anew from the temporary filter's own state, and members that the
    // result lacks, such as the price after a reset, stay as they were.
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
    // Where the age filter isn't mounted, as on a building's page, the ref is null and the pending
    // ages are taken.
    const typedAges = buildingAgeFilter.current?.currentAges() ?? ages
    setSelectedFilter((filter) => ({ ...filter, ...selection, ...typedAges }))
    closeCallback()
  }

  // Made once and handed to every section, but placed only by the one whose category has the
  // building age group, so the ref has a single owner.
  const buildingAge = (
    <BuildingAgeFilter
      ref={buildingAgeFilter}
      filterObj={ages}
      setFilterObj={editAges}
      opened={opened}
      scrollEnabled={scrollEnabled}
      setScrollEnabled={setScrollEnabled}
      scrollToBuildingAge={tabs.scrollToBuildingAge}
    />
  )
  return (
    <MenuFrame onReset={reset} onConfirm={confirm} resultCount={resultCount} resultCountLoading={resultCountLoading}>
      <MoreFilterTabBar sectionKeys={sectionKeys} selectedKey={tabs.selectedKey} onSelect={tabs.select} />
      <ScrollView ref={sectionList} keyboardShouldPersistTaps="handled" {...tabs.listProps}>
        {sectionKeys.map((key) => (
          <MoreSection
            key={key}
            categories={categories.slice(0, builtCount).filter(({ section }) => section === key)}
            isComplete={isComplete}
            onLayout={tabs.measure(key)}
            selection={selection}
            setSelection={edit}
            buildingAgeFilter={buildingAge}
            onBuildingAgeLayout={tabs.measureBuildingAge}
          />
        ))}
      </ScrollView>
    </MenuFrame>
  )
}

/** Apart from the menu, so that an answer doesn't make all questions anew. */
function useMoreCategories(sectionKeys: MoreSectionKey[], filter: ListingSearchFilter) {
  const { t } = useLocalizationContext()
  const developers = useCityContext((city) => city.realEstateDeveloperEntities)
  // The order of the sections is kept, so cutting the list at the built count fills the menu from
  // the top.
  return sectionKeys.flatMap((section) =>
    moreCategories(section, { t, filter, developers }).map((category) => ({ section, ...category })),
  )
}
