import { useEffect } from 'react'
import { type SharedValue, withSpring } from 'react-native-reanimated'

import { useSlideAway } from '../../common/scrolling/useSlideAway'

/** Makes the list count as not scrolled, so that its bar comes back into view. */
export const bringBarBack = (scrollClamp: SharedValue<number>) =>
  scrollClamp.set(withSpring(0, { duration: 350, dampingRatio: 1, overshootClamping: true }))

/** Slides the bar away while the list is scrolled down. */
export function useSlidingBar(
  scrollClamp: SharedValue<number>,
  hidesFrom: number,
  distance: number,
  isMapShown: boolean,
) {
  // The map doesn't scroll, so nothing there would bring the bar back.
  useEffect(() => {
    if (isMapShown) bringBarBack(scrollClamp)
  }, [isMapShown, scrollClamp])
  return useSlideAway(scrollClamp, hidesFrom, distance)
}
