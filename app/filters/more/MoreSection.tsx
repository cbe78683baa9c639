import { Fragment, type ReactNode } from 'react'
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { FilterSetter } from '../options/filterOptions'
import { MoreGroupView } from './MoreGroupView'
import type { MoreCategory } from './moreSections'
import type { MoreSelection } from './MoreSelection'

type Props = {
  categories: MoreCategory[]
  isComplete: boolean
  onLayout: (event: LayoutChangeEvent) => void
  selection: MoreSelection
  setSelection: FilterSetter<MoreSelection>
  buildingAgeFilter: ReactNode
  onBuildingAgeLayout: (y: number) => void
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
      {categories.map(({ title, groups }) => {
        const holdsBuildingAge = groups.some(({ kind }) => kind === 'building_age')
        return (
          <View
            key={title}
            onLayout={holdsBuildingAge ? ({ nativeEvent }) => onBuildingAgeLayout(nativeEvent.layout.y) : undefined}
            style={styles.category}
          >
            <Text role="heading" aria-level={2} style={styles.heading}>
              {title}
            </Text>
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
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  category: {
    paddingVertical: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  heading: {
    ...TextStyles.title,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.S,
    color: AppColors.NAV_BAR_COLOR,
  },
})
