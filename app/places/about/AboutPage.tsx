import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'

import { ScrollOffsetContext } from '../../common/sections/DeferredSection'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'

/** Sections below one another, of which the deferred ones load when the reader comes near. */
export function AboutPage({ children }: { children: ReactNode }) {
  const scrollOffset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y))
  return (
    <ScrollOffsetContext value={scrollOffset}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={styles.page}
        contentContainerStyle={styles.sections}
      >
        {children}
      </Animated.ScrollView>
    </ScrollOffsetContext>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  // Nothing stands above the first section that it had to be parted from.
  sections: { marginTop: -Spacings.S, paddingBottom: Spacings.XL },
})
