/*
 * Shows a title over a boxed number, and opens the listings when tapped. Whether there is a count
 * decides everything at once: the colours, the text and whether it can be tapped.
 */
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Touchable } from '../blocks/buttons/Touchable'
import { Icon } from '../blocks/pictures/Icon'
import { NumberFormat } from '../format/NumberFormat'
import { SIDE_WIDTH } from './BuildingCard'

type Props = { title: string; count: number | null | undefined; onPress: () => void }

/** How many listings a building has, as a way to them; nothing to tap where it has none. */
export function ListingCountBox({ title, count, onPress }: Props) {
  // Zero, null and undefined are treated alike, so a count that is unknown looks the same as none.
  const color = count ? AppColors.GRAY_FOR_TEXT_DEFAULT : AppColors.GRAY_FOR_INACTIVE_COMPONENT
  const text = count ? NumberFormat.number_to_delimited(count) : '-'
  // The label joins title and number, so a screen reader says them as one, such as "Sale: 12",
  // rather than piece by piece.
  return (
    <Touchable disabled={!count} aria-label={`${title}: ${text}`} onPress={onPress} style={styles.touch}>
      <View style={styles.heading}>
        <Text style={[TextStyles.note, { color }]}>{title}</Text>
        <Icon name="chevron-forward" size={10} color={color} />
      </View>
      <View style={[styles.box, count ? styles.filled : null]}>
        <Text style={[styles.count, { color: count ? AppColors.WHITE : color }]}>{text}</Text>
      </View>
    </Touchable>
  )
}

/**
 * The least width is the one CardPages reserves for the side part; the least height keeps a small
 * box easy to tap.
 */
const styles = StyleSheet.create({
  touch: { minWidth: SIDE_WIDTH, minHeight: Spacings.TOUCH_TARGET, gap: Spacings.XXS },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 1 },
  box: {
    minHeight: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.GRAY_CIRCLE,
  },
  filled: { backgroundColor: AppColors.NAV_BAR_COLOR },
  count: { ...TextStyles.strong, fontSize: 14, lineHeight: 18, fontWeight: '700' },
})
