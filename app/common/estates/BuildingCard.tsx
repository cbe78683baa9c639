/*
 * Lays out a building's card: the name to tap, an optional subtitle and the figures, with a side
 * part that the caller supplies. Whether that part stands beside the figures or below them comes
 * with the figures, so the card measures nothing itself. The two sizes exported here are also used
 * where the columns are calculated, and have to agree with the styles.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { ColumnRow } from '../blocks/columns/figureColumns'
import { TitledFigures } from '../blocks/columns/TitledFigures'
import { Touchable } from '../blocks/buttons/Touchable'
import { Icon } from '../blocks/pictures/Icon'

type Props = {
  name: string
  onPress: () => void
  /** Right below the name. */
  subtitle?: ReactNode
  figures: ColumnRow
  /** At the right, beside the name and the figures; below them where they need the whole width. */
  side: ReactNode
}

/**
 * CardPages reserves this width, scaled with the font, and ListingCountBox takes it as its least
 * width.
 */
export const SIDE_WIDTH = 64
/**
 * From the card's outer edge to its content, the border of 1 included; the style therefore pads by
 * one less. CardPages takes it off twice, for left and right.
 */
export const CARD_PADDING = Spacings.M + 1

/** A card in `CardPages`: a building's name, which leads to its page, over its figures. */
export function BuildingCard({ name, onPress, subtitle, figures, side }: Props) {
  const { isBeside } = figures.columns
  return (
    <View style={[styles.card, !isBeside && styles.stacked]}>
      <View style={isBeside ? styles.main : styles.whole}>
        <Touchable hitSlop={Spacings.S} onPress={onPress} style={styles.heading}>
          <Text style={styles.name}>{name}</Text>
          <Icon name="chevron-forward" size={14} />
        </Touchable>
        {subtitle}
        <TitledFigures row={figures} />
      </View>
      <View style={isBeside ? styles.side : styles.below}>{side}</View>
    </View>
  )
}

/**
 * Only beside a side part does the main part stretch; stacked, it is as high as its content. The
 * heading is no wider than the name and its arrow, so the space after them doesn't open the page,
 * and a long name shrinks to leave the arrow in view.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacings.S,
    padding: CARD_PADDING - 1,
    borderWidth: 1,
    borderColor: AppColors.LIGHT_GRAY_SEPARATOR,
    borderRadius: Spacings.CORNER,
    backgroundColor: AppColors.WHITE,
  },
  stacked: { flexDirection: 'column' },
  main: { flex: 1, gap: Spacings.S },
  whole: { gap: Spacings.S },
  heading: { alignSelf: 'flex-start', maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  name: { ...TextStyles.strong, flexShrink: 1, fontWeight: '700' },
  below: { flexDirection: 'row', gap: Spacings.XL },
  side: { minWidth: SIDE_WIDTH, justifyContent: 'center', gap: Spacings.S },
})
