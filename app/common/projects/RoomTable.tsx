/*
 * Renders one row of titles and then a row for each room, with columns and cell contents prepared
 * by useRoomColumns.
 */
import { StyleSheet, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { ColumnFigures } from '../blocks/columns/ColumnFigures'
import { ColumnTitles } from '../blocks/columns/ColumnTitles'
import { type Room, useRoomColumns } from './useRoomColumns'

/** The kinds of room or unit that a project offers, a line each. */
export function RoomTable({ priceHeader, rooms }: { priceHeader: string; rooms: readonly Room[] }) {
  // The width lost on both sides: the page's padding L plus the row's own padding M, twice. Change
  // it along with either padding. Rows are matched to rooms by index, so both must keep the same
  // order and length.
  const { columns, rows } = useRoomColumns(rooms, priceHeader, 2 * (Spacings.L + Spacings.M))
  return (
    <View role="table">
      <View role="row" style={[styles.row, styles.header]}>
        <ColumnTitles columns={columns} />
      </View>
      {rooms.map(({ id }, index) => (
        <View key={id} role="row" style={styles.row}>
          <ColumnFigures row={rows[index]!} />
        </View>
      ))}
    </View>
  )
}

/**
 * The header style comes after the row style in the array, so its height and missing border win.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.LIGHT_GRAY_SEPARATOR,
  },
  header: { minHeight: 36, borderTopWidth: 0, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
})
