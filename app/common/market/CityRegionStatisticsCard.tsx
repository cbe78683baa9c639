/*
 * Draws one row of a ranking, a name with its figures. The columns inside figures settle the
 * layout, so the row measures nothing itself: name and figures either share a line or stand one
 * above the other. Whether onPress is given settles if the row can be pressed.
 */
import { StyleSheet, Text, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { Touchable } from '../blocks/buttons/Touchable'
import { ColumnFigures } from '../blocks/columns/ColumnFigures'
import type { ColumnRow } from '../blocks/columns/figureColumns'
import { Icon } from '../blocks/pictures/Icon'
import type { RankingRow } from './rankingRow'

type Props = {
  /**
   * Asks for the name alone, so a caller needs no complete ranking row.
   */
  city_region: Pick<RankingRow, 'name'>
  /** Of `useRankingColumns`. */
  figures: ColumnRow
  /** Heads the rows that follow. */
  shouldHighlight?: boolean
  /**
   * Also brings the chevron after the name.
   */
  onPress?: () => void
}

/** What was paid, how often and in all, in one region or estate. */
export function CityRegionStatisticsCard({ city_region, figures, shouldHighlight = false, onPress }: Props) {
  const { isBeside } = figures.columns
  // Later styles win: stacked replaces the direction, alignment and gap of row, and highlighted
  // its white background. Entries that are false are ignored.
  const row = [styles.row, !isBeside && styles.stacked, shouldHighlight && styles.highlighted]
  const content = (
    <>
      <View style={[styles.name, isBeside && styles.beside]}>
        <Text numberOfLines={3} style={styles.nameText}>
          {city_region.name}
        </Text>
        {onPress ? <Icon name="chevron-forward" size={14} color={AppColors.GRAY_FOR_INACTIVE_COMPONENT} /> : null}
      </View>
      <ColumnFigures row={figures} />
    </>
  )
  // Without an action there is no Touchable, so the row doesn't answer to a press.
  if (!onPress) return <View style={row}>{content}</View>
  return (
    <Touchable onPress={onPress} style={row}>
      {content}
    </Touchable>
  )
}

/**
 * flexShrink lets a long name wrap, up to its three lines, instead of pushing the chevron out of
 * the row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
  stacked: { flexDirection: 'column', alignItems: 'stretch', gap: Spacings.XS },
  highlighted: { backgroundColor: AppColors.GRAY_CIRCLE },
  name: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  beside: { flex: 1 },
  nameText: { ...TextStyles.strong, flexShrink: 1, fontSize: 14, lineHeight: 18 },
})
