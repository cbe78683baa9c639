import { useEffect, useState } from 'react'
import { useAnimatedReaction, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import type { Feed } from './createFeedLoader'
import { nextHeaderClamp } from './reading'

/** From here on there is something to go back up for. */
const AWAY = 300

/** Rows are still measured for a moment after they have come in. */
export const SETTLING = 800

/** What the list's scrolling moves, kept apart from the logic thread. */
export function useFeedScroll(headerHeight: number, { generation, isLoadingNew }: Feed) {
  const scrollClamp = useSharedValue(0)
  const y = useSharedValue(0)
  /** The list scrolls itself until it stands where it opens. */
  const isPlaced = useSharedValue(false)
  const isPrepending = useSharedValue(false)
  const [isAway, setIsAway] = useState(false)

  const onScroll = useAnimatedScrollHandler(
    ({ contentOffset }) => {
      const moved = contentOffset.y - y.get()
      y.set(contentOffset.y)
      if (!isPlaced.get()) return
      const next =
        contentOffset.y <= 0 ? 0 : nextHeaderClamp(scrollClamp.get(), moved, headerHeight, isPrepending.get())
      if (next !== scrollClamp.get()) scrollClamp.set(next)
    },
    [headerHeight],
  )
  useAnimatedReaction(
    () => y.get() > AWAY,
    (isNow, wasBefore) => {
      if (isNow !== wasBefore) scheduleOnRN(setIsAway, isNow)
    },
  )
  // A new list begins at its top, and scrolls itself to where it opens.
  useEffect(() => {
    scrollClamp.set(0)
    y.set(0)
    isPlaced.set(false)
  }, [generation, scrollClamp, y, isPlaced])
  useEffect(() => {
    if (isLoadingNew) {
      isPrepending.set(true)
      return
    }
    const timer = setTimeout(() => isPrepending.set(false), SETTLING)
    return () => clearTimeout(timer)
  }, [isLoadingNew, isPrepending])

  return {
    scrollClamp,
    onScroll,
    isAway,
    isPrepending,
    /** From now on it scrolls under the user's hand. */
    endPlacing: () => isPlaced.set(true),
  }
}
