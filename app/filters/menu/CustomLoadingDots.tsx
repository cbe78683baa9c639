/*
 * Shows a row of dots that brighten and fade one after another, for as long as it is mounted. Each
 * dot runs its own endless animation, and only the differing delays make the wave.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

import { AppColors } from '../../core/style/AppColors'

type Pulse = { duration: number; delay: number }
type Props = Partial<Pulse> & { numberOfDots?: number }

const FAINT = 0.3

export const CustomLoadingDots = ({ numberOfDots = 3, duration = 300, delay = 100 }: Props) => (
  <View style={styles.row}>
    {Array.from({ length: numberOfDots }, (_, place) => (
      <Dot key={place} duration={duration} delay={place * delay} />
    ))}
  </View>
)

function Dot({ duration, delay }: Pulse) {
  const opacity = useSharedValue(FAINT)
  useEffect(() => {
    // One beat goes up and down again, so it lasts twice `duration`: 600 ms by default.
    const pulse = withSequence(withTiming(1, { duration }), withTiming(FAINT, { duration }))
    // The delay stands outside the repeat and is waited for once. By default the dots start at 0,
    // 100 and 200 ms and keep that distance; inside the repeat it would lengthen each beat
    // instead.
    opacity.set(withDelay(delay, withRepeat(pulse, -1)))
  }, [duration, delay, opacity])
  const look = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  return <Animated.View style={[styles.dot, look]} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 6, height: 6, margin: 2, borderRadius: 3, backgroundColor: AppColors.WHITE },
})
