/*
 * Shows the sort orders as a radio list in a sliding panel whose height is worked out from the
 * number of entries. The caller owns the selected value and the open state; pressing an entry
 * reports the value and then asks to close, with no confirm step between. The remaining props pass
 * straight on to the panel.
 */
import { ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

import { RadioButtonItem } from '../common/blocks/fields/RadioButtonItem'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import type { ListingSortValue } from '../core/records'
import { AppColors } from '../core/style/AppColors'
import { TextStyles } from '../core/style/TextStyles'
import { AnimatedMenu } from './menu/AnimatedMenu'

/**
 * A search may still hold 'time_asc', since sortValue has the wider type; no entry is then marked
 * as selected.
 */
export type OfferedSortValue = Exclude<ListingSortValue, 'time_asc'>

const DEFAULT_SORT_TYPES: readonly OfferedSortValue[] = [
  'score_desc',
  'time_desc',
  'price_asc',
  'price_desc',
  'gross_asc',
  'gross_desc',
  'price_area_asc',
  'price_area_desc',
]

/**
 * Serves both as the minimum height of an entry and in the estimate of the panel's height, so the
 * two stay in step.
 */
const ENTRY_HEIGHT = 40
const AROUND_ENTRIES = 100

type Props = {
  opened: boolean
  sortValue: ListingSortValue
  setSortValue: (value: ListingSortValue) => void
  closeCallback: () => void
  /** In place of the eight orders of listings. */
  custom_sort_types?: readonly OfferedSortValue[]
  customFilterTopOffset?: number
  maxMenuHeight: number
  scrollClamp?: SharedValue<number>
}

/** A choice holds at once and closes the menu. */
export function SortMenu({
  sortValue,
  setSortValue,
  closeCallback,
  custom_sort_types: sortTypes = DEFAULT_SORT_TYPES,
  maxMenuHeight,
  ...panel
}: Props) {
  const { t } = useLocalizationContext()
  const { fontScale } = useWindowDimensions()
  // Eight entries give 8 * 40 + 100 = 420, and a font scale of 1.5 raises that to 630. A scale
  // below 1 doesn't shrink the panel, because entries keep their minimum height. The result is
  // capped at maxMenuHeight, and the scroll view keeps the entries beyond it within reach.
  const height = (sortTypes.length * ENTRY_HEIGHT + AROUND_ENTRIES) * Math.max(1, fontScale)
  return (
    <AnimatedMenu {...panel} customFilterHeight={Math.min(height, maxMenuHeight)}>
      <Text role="heading" style={styles.title}>
        {t('list_views.sort')}
      </Text>
      <ScrollView role="radiogroup" aria-label={t('list_views.sort')}>
        {sortTypes.map((value) => (
          <RadioButtonItem
            key={value}
            displayText={t(`list_views.${value}`)}
            isSelected={value === sortValue}
            onPress={() => {
              setSortValue(value)
              closeCallback()
            }}
            container_style={styles.entry}
          />
        ))}
      </ScrollView>
    </AnimatedMenu>
  )
}

const styles = StyleSheet.create({
  title: {
    ...TextStyles.title,
    paddingTop: 28,
    paddingBottom: 14,
    paddingHorizontal: 30,
    color: AppColors.NAV_BAR_COLOR,
  },
  entry: { minHeight: ENTRY_HEIGHT },
})
