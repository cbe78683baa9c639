/*
 * Draws the column titles above a ranking, and should get the same columns value as the rows
 * beneath so that both line up.
 */
import { StyleSheet, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { ColumnTitles } from '../blocks/columns/ColumnTitles'
import type { Columns } from '../blocks/columns/figureColumns'

/** Stands over the columns of `CityRegionStatisticsCard`. */
export const CityRegionStatisticsHeading = ({ columns }: { columns: Columns }) => (
  <View style={styles.row}>
    <ColumnTitles columns={columns} />
  </View>
)

/**
 * The side padding has to equal that of the card's row; flex-end puts the titles at the right,
 * where the figures of a card stand beside its name.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: Spacings.TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.XS,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
    backgroundColor: AppColors.WHITE,
  },
})
