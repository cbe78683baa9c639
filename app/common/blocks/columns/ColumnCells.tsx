/*
 * Sets one cell per column side by side, each as wide as figureColumns worked out. Where the
 * columns take several lines, the cells wrap within the line width.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Spacings } from '../../../core/style/Spacings'
import { COLUMN_GAP, type Columns } from './figureColumns'

type Props = { columns: Columns; cellOf: (column: number) => ReactNode; isTop?: boolean }

/** What stands in one row of all columns. */
export const ColumnCells = ({ columns: { widths, width: lineWidth }, cellOf, isTop = false }: Props) => (
  <View style={[styles.cells, isTop && styles.top, { width: lineWidth }]}>
    {widths.map((width, column) => (
      <View key={column} style={{ width }}>
        {cellOf(column)}
      </View>
    ))}
  </View>
)

/**
 * The column gap has to be the one figureColumns reckoned with, or the last cell of a full line
 * would wrap.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: COLUMN_GAP, rowGap: Spacings.XS },
  top: { alignItems: 'flex-start', rowGap: Spacings.S },
})
