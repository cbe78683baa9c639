/*
 * Draws a row of dots for pages counted from 0, cut to a window around the current one when there
 * are too many.
 */
import { StyleSheet, View } from 'react-native'

import { AppColors } from '../../../core/style/AppColors'

type Props = {
  count: number
  current: number
  color?: string
  /** How many dots of a long row keep their size. */
  fullDots?: number
}

/** Which page of how many; a long row moves along and shrinks towards its ends. */
export function PageDots({ count, current, color = AppColors.NAV_BAR_COLOR, fullDots = 3 }: Props) {
  if (count < 2) return null
  // Two shrinking dots at either end come on top of the full ones: 7 by default.
  const mostDots = fullDots + 4
  // Centres the window on the current page, then holds it within the row. With 12 pages and page 5
  // it runs from 2 to 8; at page 0, from 0 to 6.
  const first = Math.min(Math.max(current - Math.floor(mostDots / 2), 0), Math.max(count - mostDots, 0))
  const last = Math.min(first + mostDots, count) - 1

  // An end shrinks only where pages lie beyond it, so a row that fits keeps full dots.
  const scaleOf = (page: number): number => {
    const hasMore = (page === first && first > 0) || (page === last && last < count - 1)
    const isNext = (page === first + 1 && first > 0) || (page === last - 1 && last < count - 1)
    return hasMore ? 0.5 : isNext ? 0.75 : 1
  }
  const pages = Array.from({ length: last - first + 1 }, (_, index) => first + index)
  return (
    <View style={styles.row} aria-hidden>
      {pages.map((page) => (
        <View
          key={page}
          style={[
            styles.dot,
            { backgroundColor: color, opacity: page === current ? 1 : 0.5, transform: [{ scale: scaleOf(page) }] },
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: 6, pointerEvents: 'none' },
  dot: { width: 8, height: 8, borderRadius: 4 },
})
