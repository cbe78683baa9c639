/*
 * Wraps the standard bottom tab bar in an animated view. One shared value runs from 0, in place,
 * to 1, gone, and drives both opacity and downward shift, so fading and sliding stay together.
 */
import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { Spacings } from '../../core/style/Spacings'

const DURATION_MS = 300

interface Props extends BottomTabBarProps {
  /** Lies over the screen instead of beside it, so that it can slide away. */
  isOverScreen: boolean
  isHidden: boolean
}

export function SlidingTabBar({ isOverScreen, isHidden, ...bar }: Props) {
  // The bottom inset counts too, so that the bar clears the edge; with the value at 0.5 it has
  // moved by half this height.
  const height = Spacings.TAB_BAR + bar.insets.bottom
  const hidden = useSharedValue(0)

  useEffect(() => {
    // On every other tab the bar is simply in place.
    hidden.value = isOverScreen ? withTiming(isHidden ? 1 : 0, { duration: DURATION_MS }) : 0
  }, [hidden, isHidden, isOverScreen])

  const slide = useAnimatedStyle(() => ({
    opacity: 1 - hidden.value,
    transform: [{ translateY: hidden.value * height }],
  }))

  // A hidden bar stays mounted, so it has to let touches through.
  return (
    <Animated.View
      style={[isOverScreen && styles.overScreen, slide, { pointerEvents: isOverScreen && isHidden ? 'none' : 'auto' }]}
    >
      <BottomTabBar {...bar} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({ overScreen: { position: 'absolute', left: 0, right: 0, bottom: 0 } })
