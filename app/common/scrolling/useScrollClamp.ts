import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { nextScrollClamp } from './nextScrollClamp'

/** How far the list's scrolling has pushed the bar above it away, kept apart from the logic thread. */
export function useScrollClamp(barHeight: number, isBarFixed = false) {
  const scrollClamp = useSharedValue(0)
  const previousY = useSharedValue<number | null>(null)
  const onScroll = useAnimatedScrollHandler(
    {
      onBeginDrag: ({ contentOffset }) => previousY.set(contentOffset.y),
      onScroll: ({ contentOffset: { y } }) => {
        const from = previousY.get()
        previousY.set(y)
        if (from === null) return
        const next = isBarFixed ? 0 : nextScrollClamp(scrollClamp.get(), from, y, barHeight)
        if (next !== scrollClamp.get()) scrollClamp.set(next)
      },
    },
    [barHeight, isBarFixed],
  )
  return { scrollClamp, onScroll }
}
