/*
 * Animates the height of a clipping frame between nothing and the measured height of its content.
 * Two shared values drive it: `openness` runs from 0 to 1 whenever `isExpanded` changes, and
 * `contentHeight` follows the layout. The children stay mounted while folded, but are hidden from
 * screen readers.
 */
import { type ReactNode, useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

type Props = {
  isExpanded: boolean
  duration?: number
  shouldAnimateOpacity?: boolean
  containerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Folds its content away and out again; what is expanded from the start shows at once. */
export function AnimatedCollapsibleContent({
  isExpanded,
  duration = 300,
  shouldAnimateOpacity = false,
  containerStyle,
  children,
}: Props) {
  const openness = useSharedValue(isExpanded ? 1 : 0)
  const contentHeight = useSharedValue(0)

  useEffect(() => {
    openness.set(withTiming(isExpanded ? 1 : 0, { duration }))
  }, [isExpanded, duration, openness])

  // Content 200 high at an openness of 0.5 gives a frame of 100. When open content changes its
  // height, the frame follows at once, without animation.
  const place = useAnimatedStyle(() => ({
    height: openness.get() * contentHeight.get(),
    opacity: shouldAnimateOpacity ? openness.get() : 1,
  }))

  return (
    <Animated.View
      aria-hidden={!isExpanded}
      importantForAccessibility={isExpanded ? 'auto' : 'no-hide-descendants'}
      style={[styles.clip, place]}
    >
      <View
        onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
        style={[styles.content, containerStyle]}
      >
        {children}
      </View>
    </Animated.View>
  )
}

/**
 * Positioned absolutely, the content keeps its natural height inside a frame of height 0; in the
 * normal flow, the frame could limit what is measured.
 */
const styles = StyleSheet.create({
  clip: { width: '100%', overflow: 'hidden' },
  content: { position: 'absolute', width: '100%' },
})
