import { type ReactNode, useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { useBuiltParts } from '../common/blocks/lists/useBuiltParts'

type Props = {
  list: ReactNode
  map: ReactNode
  isMapShown: boolean
  /** What lies over the lower end of both; the map ends above it. */
  bottomOffset: number
}

const TURN = { duration: 280, easing: Easing.out(Easing.cubic) }

/**
 * The list, with the map beside it, which slides over it. Both stay alive while the other is shown, but the screen
 * opens without a map that isn't.
 */
export function SearchPanes({ list, map, isMapShown, bottomOffset }: Props) {
  const { width } = useWindowDimensions()
  const position = useSharedValue(isMapShown ? 1 : 0)
  useEffect(() => position.set(withTiming(isMapShown ? 1 : 0, TURN)), [isMapShown, position])
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: (1 - position.get()) * width }] }))

  const isMapBuilt = useBuiltParts(isMapShown ? 1 : 0, 1) === 1

  return (
    <View style={styles.panes}>
      {list}
      <Animated.View aria-hidden={!isMapShown} style={[styles.map, { bottom: bottomOffset }, slide]}>
        {isMapBuilt ? map : null}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  panes: { flex: 1, overflow: 'hidden' },
  map: { position: 'absolute', top: 0, left: 0, right: 0 },
})
