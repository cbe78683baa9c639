/*
 * Places a pill under the header of the feed and titles it by hasReachedNewest; what a press does
 * is left to the caller.
 */
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated'

import { TopPill } from '../../../common/blocks/buttons/TopPill'
import { useLocalizationContext } from '../../../core/stores/LocalizationContext'

type Props = {
  isShown: boolean
  hasReachedNewest: boolean
  top: number
  scrollClamp: SharedValue<number>
  onPress: () => void
}

/** Floats below the header and leads to the newest listings, or back to the top once they have been seen. */
export function NewestButton({ isShown, hasReachedNewest, top, scrollClamp, onPress }: Props) {
  const { t } = useLocalizationContext()
  // The two shifts add up: with top 120 and a clamp of 50 the pill settles at 70. A new top is
  // eased in over 300 ms, while the clamp is followed at once, so the pill keeps up with the
  // sliding header.
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(top, { duration: 300 }) }, { translateY: -scrollClamp.get() }],
  }))
  return (
    <Animated.View style={[styles.place, position]}>
      {isShown ? (
        <TopPill
          title={t(hasReachedNewest ? 'commons.back_to_top' : 'my_saved_search.new_listing')}
          isQuiet={hasReachedNewest}
          onPress={onPress}
        />
      ) : null}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 5, top: 0, alignSelf: 'center', pointerEvents: 'box-none' },
})
