/*
 * Lays pages out in a row and slides the row sideways to the one shown, while the frame around it
 * grows or shrinks to that page's height. Each page reports its height through `onLayout`, and the
 * height stored for `shown` sets the frame.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'

const DURATION = { duration: 250 }

/** Pages side by side, as wide as the window; as high as the one shown. */
export function SlidingPages({ pages, shown }: { pages: readonly ReactNode[]; shown: number }) {
  const { width } = useWindowDimensions()
  const [heights, setHeights] = useState<Partial<Record<number, number>>>({})
  const height = heights[shown]
  // Until the shown page is measured no height is set, so the frame takes its natural one.
  const frame = useAnimatedStyle(() => (height ? { height: withTiming(height, DURATION) } : {}), [height])
  // With a window 390 wide, page 1 puts the strip at -390.
  const strip = useAnimatedStyle(
    () => ({ transform: [{ translateX: withTiming(-shown * width, DURATION) }] }),
    [shown, width],
  )
  // An unchanged height returns the same object, which spares a render. The updater form keeps the
  // reports of several pages in one batch from overwriting each other.
  return (
    <Animated.View style={[styles.frame, frame]}>
      <Animated.View style={[styles.strip, strip]}>
        {pages.map((page, index) => (
          <View
            key={index}
            aria-hidden={index !== shown}
            importantForAccessibility={index === shown ? 'auto' : 'no-hide-descendants'}
            onLayout={({ nativeEvent: { layout } }) =>
              setHeights((known) => (known[index] === layout.height ? known : { ...known, [index]: layout.height }))
            }
            style={{ width }}
          >
            {page}
          </View>
        ))}
      </Animated.View>
    </Animated.View>
  )
}

/**
 * Without `flex-start` the pages would stretch to the tallest one and report its height as their
 * own.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  strip: { flexDirection: 'row', alignItems: 'flex-start' },
})
