/*
 * Turns the criteria of a saved search into labelled chips in a row that scrolls sideways. The
 * texts depend on the city and on the reader's language, currency and unit, so they are worked out
 * anew at each render. The chips lie in one pressable inside the scroller, so a tap on them and a
 * drag along them both work.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { Pressable } from '../../../common/blocks/buttons/Pressable'
import { Icon, type IconName } from '../../../common/blocks/pictures/Icon'
import type { CriteriaChip } from '../../../common/criteria/criteria_to_item'
import { SearchCriteriaHelpers } from '../../../common/criteria/SearchCriteriaHelpers'
import { useReading } from '../../../common/format/useReading'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import type { City, ListingSearch } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'

/**
 * The record type asks for a glyph for each icon a chip can have, so a new kind does not compile
 * until it is added here.
 */
const ICONS: Record<NonNullable<CriteriaChip['icon']>, IconName> = {
  area: 'expand-outline',
  bed: 'bed-outline',
  bath: 'water-outline',
  price: 'cash-outline',
}

/**
 * The inset pads the scrolled content, not the scroller, so chips can run to the very edge while
 * they move. Without onPress the row still scrolls but takes no taps.
 */
type Props = { search: ListingSearch; city?: City | null; inset?: number; onPress?: () => void }

/** What a saved search asks for, in a row that scrolls sideways. */
export function CriteriaChips({ search, city, inset = Spacings.L, onPress }: Props) {
  const { t } = useLocalizationContext()
  const { locale, currency, unit, rates } = useReading()
  // An empty result is shown as a dash. Icon and label together are the key of a chip, so no two
  // chips may share both.
  const chips = SearchCriteriaHelpers.criteria_to_item(search, city, t, unit, currency, locale, rates)
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={{ paddingHorizontal: inset }}
    >
      {/* What lies around it opens the same for a screen reader. */}
      <Pressable focusable={false} accessible={false} disabled={!onPress} onPress={onPress} style={styles.row}>
        {chips.length ? null : <Text style={TextStyles.caption}>-</Text>}
        {chips.map(({ icon, label }) => (
          <View key={`${icon} ${label}`} style={styles.chip}>
            {icon ? <Icon name={ICONS[icon]} size={16} color={AppColors.NAV_BAR_COLOR} /> : null}
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </Pressable>
    </ScrollView>
  )
}

/**
 * The row's least height equals a chip's, so a lone dash takes as much room as chips do. Without
 * flexGrow 0 the scroller would take up free height in its parent.
 */
const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  row: { minHeight: 28, flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  chip: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.S,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2,
  },
  label: { ...TextStyles.caption, color: AppColors.GRAY_FOR_TEXT_DEFAULT },
})
