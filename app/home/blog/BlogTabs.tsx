/*
 * Draws a horizontally scrolling row of category pills, with one more pill for all articles placed
 * before the given categories. The component keeps no selection itself: the parent passes
 * selectedId in and hears of a press through onSelect, so the highlight moves only once the parent
 * passes a new id back.
 */
import { ScrollView, StyleSheet, Text } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { BlogCategory } from './blogFeed'

type Props = {
  categories: readonly BlogCategory[]
  /** Null for all. */
  selectedId: Id | null
  /**
   * Gets null when the pill for all articles is pressed. It is called even when the pressed pill
   * is already the selected one.
   */
  onSelect: (id: Id | null) => void
}

export function BlogTabs({ categories, selectedId, onSelect }: Props) {
  const { t } = useLocalizationContext()
  return (
    <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
      {[{ id: null, name: t('commons.all_article') }, ...categories].map(({ id, name }) => {
        // The pill for all has the id null, so a selectedId of null picks it out by the same
        // strict comparison as a category. An id that is not in the list highlights nothing.
        const isSelected = id === selectedId
        return (
          <Touchable
            key={id}
            role="tab"
            aria-selected={isSelected}
            hitSlop={Spacings.XS}
            onPress={() => onSelect(id)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
          </Touchable>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  tabs: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  tab: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: Spacings.M,
    borderRadius: 18,
    backgroundColor: '#EEF2F7',
  },
  selected: { backgroundColor: AppColors.NAV_BAR_COLOR },
  name: { ...TextStyles.caption, fontWeight: '500', color: AppColors.NAV_BAR_COLOR },
  selectedName: { color: AppColors.WHITE },
})
