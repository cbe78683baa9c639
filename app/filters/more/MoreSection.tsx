/*
 * Draws one section of the menu: a frame for each category, and in it a view for each group of
 * questions. It keeps no state, as the selection goes down to the group views and their changes go
 * straight to the setter it was given. The building age is the exception: its finished element
 * comes from the menu and is put in the group's place.
 */
import { Fragment, type ReactNode } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'

import type { FilterSetter } from '../options/filterOptions'
import { CategoryFrame } from './CategoryFrame'
import { MoreGroupView } from './MoreGroupView'
import type { MoreCategory } from './moreSections'
import type { MoreSelection } from './MoreSelection'

type Props = {
  categories: MoreCategory[]
  isComplete: boolean
  onLayout?: (event: LayoutChangeEvent) => void
  selection: MoreSelection
  setSelection: FilterSetter<MoreSelection>
  buildingAgeFilter: ReactNode
  onBuildingAgeLayout?: (y: number) => void
}

export function MoreSection({
  categories,
  isComplete,
  onLayout,
  selection,
  setSelection,
  buildingAgeFilter,
  onBuildingAgeLayout,
}: Props) {
  return (
    <View onLayout={onLayout}>
      {categories.map(({ title, groups }, place) => {
        // Only this category reports its position, which useSectionTabs adds to the heights of the
        // sections above in order to scroll to the age filter.
        const holdsBuildingAge = groups.some(({ kind }) => kind === 'building_age')
        return (
          <CategoryFrame
            // A title may carry a count.
            key={place}
            title={title}
            onLayout={holdsBuildingAge ? ({ nativeEvent }) => onBuildingAgeLayout?.(nativeEvent.layout.y) : undefined}
          >
            {groups.map((group, index) =>
              group.kind === 'building_age' ? (
                <Fragment key={index}>{buildingAgeFilter}</Fragment>
              ) : (
                <MoreGroupView
                  key={index}
                  group={group}
                  isComplete={isComplete}
                  selection={selection}
                  setSelection={setSelection}
                />
              ),
            )}
          </CategoryFrame>
        )
      })}
    </View>
  )
}
