import {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

/** Moves a bar up by `distance` while its list is scrolled down by at least `from`. */
export function useSlideAway(scrollClamp: SharedValue<number>, from: number, distance: number) {
  const barOffset = useSharedValue(0)
  useAnimatedReaction(
    () => scrollClamp.get() >= from,
    (isAway, wasAway) => {
      if (isAway === wasAway) return
      barOffset.set(withTiming(isAway ? -distance : 0, { duration: 500, easing: Easing.out(Easing.exp) }))
    },
    [scrollClamp, from, distance],
  )
  return useAnimatedStyle(() => ({ transform: [{ translateY: barOffset.get() }] }))
}
