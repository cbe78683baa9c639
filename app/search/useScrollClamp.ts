/*
 * Turns scroll events into a shared value by passing the distance between two offsets to
 * nextScrollClamp. The start of a drag sets the offset to measure from.
 */
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { FILTER_BAR_HEIGHT } from '../filters/bar/FilterBar'
import { nextScrollClamp } from './nextScrollClamp'

/** How far the list's scrolling has pushed the filter bar away, kept apart from the logic thread. */
export function useScrollClamp(isMapShown: boolean) {
  const scrollClamp = useSharedValue(0)
  const previousY = useSharedValue<number | null>(null)
  const onScroll = useAnimatedScrollHandler(
    {
      onBeginDrag: ({ contentOffset }) => previousY.set(contentOffset.y),
      onScroll: ({ contentOffset: { y } }) => {
        const from = previousY.get()
        previousY.set(y)
        // Without an earlier offset there is no distance to measure, so the first event just
        // leaves its own.
        if (from === null) return
        const next = isMapShown ? 0 : nextScrollClamp(scrollClamp.get(), from, y, FILTER_BAR_HEIGHT)
        if (next !== scrollClamp.get()) scrollClamp.set(next)
      },
    },
    [isMapShown],
  )
  return { scrollClamp, onScroll }
}
