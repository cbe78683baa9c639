/*
 * Puts each title of a card above its figure, using the texts and widths that figureColumns has
 * already fitted. Titles with a hint can be tapped.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { TextStyles } from '../../../core/style/TextStyles'
import { ColumnCells } from './ColumnCells'
import { ColumnFigure } from './ColumnFigure'
import type { ColumnRow } from './figureColumns'
import { HintedTitle } from './HintedTitle'

/** The figures of a card, each below its title. */
export function TitledFigures({ row }: { row: ColumnRow }) {
  const { fontScale } = useWindowDimensions()
  const { titles, titleLines } = row.columns
  return (
    <ColumnCells
      isTop
      columns={row.columns}
      cellOf={(column) => {
        const { text, hint } = titles[column]!
        // Reserves the lines of the longest title on the same line, so that the figures below
        // start level. Two lines of 16 at a font scale of 1.5 make 48.
        const minHeight = titleLines[column]! * TextStyles.note.lineHeight * fontScale
        return (
          <>
            <View style={[styles.title, { minHeight }]}>
              {hint ? <HintedTitle label={text} hint={hint} /> : <Text style={TextStyles.note}>{text}</Text>}
            </View>
            <ColumnFigure isStrong row={row} column={column} />
          </>
        )
      }}
    />
  )
}

const styles = StyleSheet.create({ title: { justifyContent: 'flex-end', marginBottom: 2 } })
