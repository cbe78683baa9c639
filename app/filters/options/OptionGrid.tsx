/*
 * Lays options out in rows of equal cells and leaves the drawing of each option to the caller's
 * `renderOption`. The display texts serve as keys, so they must differ within a table.
 */
import { chunk } from 'es-toolkit'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Spacings } from '../../core/style/Spacings'
import { useIsTextStacked } from '../../core/style/useTextRoom'

type Props<Option> = { options: readonly Option[]; renderOption: (option: Option) => ReactNode }

/** Two options to a row, or one where large texts need all of it. */
export function OptionGrid<Option extends { displayText: string }>({ options, renderOption }: Props<Option>) {
  // At two per row, five options make rows of 2, 2 and 1; an empty item then fills the last row,
  // so that its option keeps the width of the others.
  const perRow = useIsTextStacked() ? 1 : 2
  return chunk([...options], perRow).map((row) => (
    <View key={row[0]!.displayText} style={styles.row}>
      {row.map((option) => (
        <View key={option.displayText} style={styles.item}>
          {renderOption(option)}
        </View>
      ))}
      {row.length < perRow ? <View style={styles.item} /> : null}
    </View>
  ))
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.L },
  item: { flex: 1, justifyContent: 'center' },
})
