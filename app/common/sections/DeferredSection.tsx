import { createContext, type ReactNode, startTransition, use, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** How far the page is scrolled, for whatever moves or loads with it. */
export const ScrollOffsetContext = createContext<SharedValue<number> | null>(null)

const ROOM_UNTIL_BUILT = 240

/** Builds and loads what it holds once the reader comes within a screen of it. Stands directly in the scrolled content. */
export function DeferredSection({ children }: { children: ReactNode }) {
  const scrollOffset = use(ScrollOffsetContext)
  const { height } = useWindowDimensions()
  const top = useSharedValue(Infinity)
  const [isNear, setIsNear] = useState(false)
  const build = () => startTransition(() => setIsNear(true))
  useAnimatedReaction(
    () => (scrollOffset?.get() ?? 0) + 2 * height > top.get(),
    (isReached, wasReached) => {
      if (isReached && !wasReached) scheduleOnRN(build)
    },
  )
  return (
    <View
      onLayout={({ nativeEvent }) => top.set(nativeEvent.layout.y)}
      style={!isNear && { minHeight: ROOM_UNTIL_BUILT }}
    >
      {isNear ? children : null}
    </View>
  )
}
