import { useEffect } from 'react'
import {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'

import { FILTER_BUTTON_HEIGHT } from '../../common/blocks/buttons/FilterButton'

const MARGIN_TOP = 17

/** Makes the list count as not scrolled, so that its bar comes back into view. */
export const bringBarBack = (scrollClamp: SharedValue<number>) =>
  scrollClamp.set(withSpring(0, { duration: 350, dampingRatio: 1, overshootClamping: true }))

/** Slides the bar away while the list is scrolled down. */
export function useSlidingBar(scrollClamp: SharedValue<number>, filterBarOffset: number, isMapShown: boolean) {
  // The map doesn't scroll, so nothing there would bring the bar back.
  useEffect(() => {
    if (isMapShown) bringBarBack(scrollClamp)
  }, [isMapShown, scrollClamp])

  const barOffset = useSharedValue(0)
  useAnimatedReaction(
    () => scrollClamp.get() >= filterBarOffset * 0.75,
    (isAway, wasAway) => {
      if (isAway === wasAway) return
      const target = isAway ? -FILTER_BUTTON_HEIGHT - MARGIN_TOP : 0
      barOffset.set(withTiming(target, { duration: 500, easing: Easing.out(Easing.exp) }))
    },
    [scrollClamp, filterBarOffset],
  )
  return useAnimatedStyle(() => ({ transform: [{ translateY: barOffset.get() }] }))
}
