/*
 * Draws a line with a title and a filter button. It keeps no state: whether the filter is open or
 * applied comes in as props, and a press goes out through onFilter.
 */
import { StyleSheet, Text, View } from 'react-native'

import { FilterButton } from '../../common/blocks/buttons/FilterButton'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'

type Props = { title: string; isFilterOpen: boolean; isFiltered: boolean; onFilter: () => void }

/** Above the entries of each of the feed's lists. */
export function FeedHeader({ title, isFilterOpen, isFiltered, onFilter }: Props) {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <FilterButton
        label={t('filters.following.property_area.title')}
        isOpen={isFilterOpen}
        isApplied={isFiltered}
        onPress={onFilter}
        minWidth={72}
      />
    </View>
  )
}

/**
 * Also places the update pill of FeedTabs below this line, so a change moves both. The line takes
 * it as a minimum and can grow taller with large text, while the pill's place stays fixed.
 */
export const FEED_HEADER_HEIGHT = 52

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    minHeight: FEED_HEADER_HEIGHT,
    paddingHorizontal: Spacings.L,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  title: { ...TextStyles.strong, flex: 1 },
})
