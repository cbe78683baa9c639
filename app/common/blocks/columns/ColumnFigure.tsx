/*
 * Writes a single figure, with its smaller note below if it has one, in the size figureColumns
 * chose for the whole table.
 */
import { StyleSheet, Text } from 'react-native'

import { TextStyles } from '../../../core/style/TextStyles'
import { type ColumnRow, FIGURE_SIZE, SMALL_SIZE } from './figureColumns'

type Props = { row: ColumnRow; column: number; isStrong?: boolean }

/** One figure as large as its columns have room for. */
export function ColumnFigure({ row: { columns, figures }, column, isStrong = false }: Props) {
  // Figures and titles share the column's index, so a row needs a figure for every column.
  const { text, style, note, noteStyle } = figures[column]!
  // A note is 12 beside figures of 14, but shrinks along with figures of 11, just as it was
  // measured.
  const { fontSize } = columns
  const side = columns.titles[column]!.isRight && styles.right
  return (
    <>
      <Text style={[styles.figure, isStrong && styles.strong, side, { fontSize }, style]}>{text}</Text>
      {note ? (
        <Text style={[styles.note, side, { fontSize: Math.min(fontSize, SMALL_SIZE) }, noteStyle]}>{note}</Text>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  figure: { ...TextStyles.body, fontSize: FIGURE_SIZE, lineHeight: 20, fontVariant: ['tabular-nums'] },
  strong: { fontWeight: '600' },
  note: { ...TextStyles.note, fontVariant: ['tabular-nums'] },
  right: { textAlign: 'right' },
})
