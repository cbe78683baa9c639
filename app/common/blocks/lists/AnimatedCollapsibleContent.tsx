import { type ReactNode, useEffect, useRef } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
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
  const contentHeight = useRef(0)
  const animatedHeight = useSharedValue(0)
  const animatedOpacity = useSharedValue(0)

  useEffect(() => {
    if (contentHeight.current === 0) return
    animatedHeight.set(withTiming(isExpanded ? contentHeight.current : 0, { duration }))
    if (shouldAnimateOpacity) animatedOpacity.set(withTiming(isExpanded ? 1 : 0, { duration }))
  }, [isExpanded, shouldAnimateOpacity, duration, animatedHeight, animatedOpacity])

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout
    if (height <= 0 || Math.abs(height - contentHeight.current) <= 1) return
    if (contentHeight.current === 0) {
      animatedHeight.set(isExpanded ? height : 0)
      animatedOpacity.set(isExpanded ? 1 : 0)
    }
    contentHeight.current = height
  }

  const place = useAnimatedStyle(() => ({
    height: animatedHeight.get(),
    opacity: shouldAnimateOpacity ? animatedOpacity.get() : 1,
  }))

  return (
    <Animated.View
      aria-hidden={!isExpanded}
      importantForAccessibility={isExpanded ? 'auto' : 'no-hide-descendants'}
      style={[styles.clip, place]}
    >
      <View onLayout={measure} style={[styles.content, containerStyle]}>
        {children}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  clip: { width: '100%', overflow: 'hidden' },
  content: { position: 'absolute', width: '100%' },
})
