/*
 * Arranges a name and three figures, while the caller draws each figure in the style handed to it.
 * Two measures of the text room choose between fixed widths beside the name, shares of the width
 * below it, and a line for each figure.
 */
import type { ReactNode } from 'react'
import { StyleSheet, type TextStyle, View } from 'react-native'

import { Spacings } from '../../core/style/Spacings'
import { useAreFiguresStacked, useTextRoom } from '../../core/style/useTextRoom'

/**
 * At 349 the name moves above the figures, at 350 it stays beside them. The fixed columns alone
 * take 86 + 52 + 80 = 218, without the gaps.
 */
const ROOM_FOR_ALL = 350

type Column = 'price' | 'count' | 'turnover'
/**
 * figure has to apply the style it receives, or its column loses its width.
 */
type Props = { name?: ReactNode; figure: (column: Column, style: TextStyle) => ReactNode }

/**
 * Lines up the heading and the rows of a ranking; where there is little room, the names stand above the figures, and
 * with very large letters every figure has a line of its own.
 */
export function RankingColumns({ name, figure }: Props) {
  const isStacked = useTextRoom() < ROOM_FOR_ALL
  const isLined = useAreFiguresStacked()
  // isLined is asked first, so it wins whether or not the name is stacked.
  const columns = isLined ? lines : isStacked ? wideColumns : narrowColumns
  // A missing name is left out when stacked, which saves its gap; beside the figures its empty
  // view stays, since its flex pushes them to the right.
  return (
    <View style={isStacked ? styles.stack : styles.line}>
      {name || !isStacked ? <View style={!isStacked && styles.name}>{name}</View> : null}
      <View style={!isLined && styles.figures}>
        {figure('price', columns.price)}
        {figure('count', columns.count)}
        {figure('turnover', columns.turnover)}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  stack: { flex: 1, gap: Spacings.XS, paddingVertical: Spacings.S },
  name: { flex: 1 },
  figures: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
})

const narrowColumns = StyleSheet.create({
  price: { width: 86, textAlign: 'right' },
  count: { width: 52, textAlign: 'right' },
  turnover: { width: 80, textAlign: 'right' },
})

const line = {
  flexDirection: 'row',
  alignItems: 'baseline',
  justifyContent: 'flex-end',
  columnGap: Spacings.M,
  textAlign: 'right',
} as const
const lines = StyleSheet.create({ price: line, count: line, turnover: line })

/**
 * The shares are 4 : 3 : 4, so 330 left after the gaps become 120, 90 and 120.
 */
const wideColumns = StyleSheet.create({
  price: { flex: 4, textAlign: 'right' },
  count: { flex: 3, textAlign: 'right' },
  turnover: { flex: 4, textAlign: 'right' },
})
