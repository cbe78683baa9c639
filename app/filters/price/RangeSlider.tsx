/*
 * Draws two thumbs on a rail and turns pan gestures and screen reader actions into stops for the
 * host, which owns the values. The thumbs' places are shared values counted in stops, so a drag
 * moves them without a React render; the host hears of it only when the nearest stop changes. Its
 * answer comes back as low and high, to which an effect glides the thumb that isn't dragged. When
 * the finger lifts, the dragged thumb glides to its stop and the host is told where it ended.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Gesture, GestureDetector, type PanGesture } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { AppColors } from '../../core/style/AppColors'

export type SliderThumb = 'low' | 'high'

type Props = {
  /** The stops are the whole numbers from 0 to this one. */
  lastStop: number
  low: number
  high: number
  /** A dragged thumb has reached another stop. The host answers with the new places, also of the other thumb. */
  onChange: (thumb: SliderThumb, stop: number) => void
  onTouchStart?: () => void
  /** Tells where the drag left its thumb; null when nothing was dragged. */
  onTouchEnd?: (end: { thumb: SliderThumb; stop: number } | null) => void
  /** The thumbs don't pass each other; otherwise the host moves the other one out of the way. */
  isBlocking?: boolean
  shape?: 'round' | 'bar'
  labels: { low: string; high: string }
  /** What a screen reader says for a stop. */
  stopText: (stop: number) => string
}

const GLIDE = { duration: 200 }

/**
 * The outer size, which takes the touch. The round knob is 28 wide and centred in 40, which leaves
 * the finger 6 more on either side.
 */
const SIZES = { round: { width: 40, height: 40 }, bar: { width: 20, height: 35 } }

/** A slider with two thumbs. The dragged one follows the finger and settles on the nearest stop. */
export function RangeSlider({
  lastStop,
  low,
  high,
  onChange,
  onTouchStart,
  onTouchEnd,
  isBlocking = false,
  shape = 'round',
  labels,
  stopText,
}: Props) {
  const thumbWidth = SIZES[shape].width
  const [width, setWidth] = useState(0)
  // Pixels from one stop to the next. A thumb's left edge can travel the width less one thumb:
  // (340 - 40) / 4 = 75 for a round one on 4 stops. As a divisor, lastStop must be at least 1.
  const stopWidth = (width - thumbWidth) / lastStop

  const lowPlace = useSharedValue(low)
  const highPlace = useSharedValue(high)
  /** The thumb under the finger, whose drag moves either itself or a twin on the same spot. */
  const held = useSharedValue<SliderThumb | null>(null)
  // Chosen at a touch's first sideways movement and kept until its end, so twins can't swap
  // halfway.
  const moved = useSharedValue<SliderThumb | null>(null)
  const startPlace = useSharedValue(0)
  const stop = useSharedValue(0)

  // Clearing this reruns the thumb's effect, which glides it to the host's value even if the host
  // turned the last stop down.
  const [dragged, setDragged] = useState<SliderThumb | null>(null)
  useEffect(() => {
    // The finger is mostly between two stops, so gliding to the host's whole stop during a drag
    // would pull the thumb away from it.
    if (dragged !== 'low') lowPlace.set(withTiming(low, GLIDE))
  }, [dragged, low, lowPlace])
  useEffect(() => {
    if (dragged !== 'high') highPlace.set(withTiming(high, GLIDE))
  }, [dragged, high, highPlace])

  // The gesture callbacks are worklets on the UI thread, so they reach this function, reach and
  // endTouch through scheduleOnRN.
  const startTouch = () => onTouchStart?.()
  const reach = (thumb: SliderThumb, reached: number) => {
    setDragged(thumb)
    onChange(thumb, reached)
  }
  const endTouch = (thumb: SliderThumb | null, reached: number) => {
    setDragged(null)
    onTouchEnd?.(thumb && { thumb, stop: reached })
  }
  // Moves a thumb for a screen reader and reports the end at once, as no drag follows. Without
  // isBlocking and with lastStop 4, low on 3 is clamped back to 3, and the host isn't called.
  const step = (thumb: SliderThumb, by: number) => {
    const from = thumb === 'low' ? low : high
    const [lowest, highest] = thumb === 'low' ? [0, isBlocking ? high : lastStop - 1] : [isBlocking ? low : 1, lastStop]
    const reached = Math.min(Math.max(from + by, lowest), highest)
    if (reached === from) return
    onChange(thumb, reached)
    onTouchEnd?.({ thumb, stop: reached })
  }

  const dragOf = (own: SliderThumb) =>
    Gesture.Pan()
      .minDistance(0)
      .onBegin(() => {
        // A second finger on the other thumb stays without effect, even once the first has lifted:
        // held is then null, which isn't its own thumb either.
        if (held.get()) return
        held.set(own)
        scheduleOnRN(startTouch)
      })
      .onUpdate(({ translationX }) => {
        if (held.get() !== own) return
        if (!moved.get()) {
          // With a minimum distance of 0, an update may come before any sideways movement, when
          // there is no direction to choose a twin by.
          if (translationX === 0) return
          // Twins are less than half a thumb apart, 20 for round ones. At 6 pixels a stop, thumbs
          // 3 stops apart (18) still count, and a pull to the left moves low even if the finger
          // landed on high.
          const isTwin = Math.abs(highPlace.get() - lowPlace.get()) * stopWidth < thumbWidth / 2
          const thumb = isTwin ? (translationX < 0 ? 'low' : 'high') : own
          moved.set(thumb)
          startPlace.set(thumb === 'low' ? lowPlace.get() : highPlace.get())
          stop.set(Math.round(startPlace.get()))
        }
        const thumb = moved.get()!
        // No lower end on the last stop, no upper end on the first.
        const least = thumb === 'low' ? 0 : isBlocking ? Math.max(1, lowPlace.get()) : 1
        // With lastStop 4 and high on 2, low can go up to 2 when blocking and up to 3 otherwise,
        // past the other thumb.
        const most = thumb === 'high' ? lastStop : isBlocking ? Math.min(lastStop - 1, highPlace.get()) : lastStop - 1
        // From place 1 at 75 pixels a stop, a pull of 120 gives 1 + 1.6 = 2.6, and the nearest
        // stop is 3.
        const place = Math.min(Math.max(startPlace.get() + translationX / stopWidth, least), most)
        if (thumb === 'low') lowPlace.set(place)
        else highPlace.set(place)
        const reached = Math.round(place)
        if (reached === stop.get()) return
        stop.set(reached)
        scheduleOnRN(reach, thumb, reached)
      })
      .onFinalize(() => {
        // The ignored gesture of a second finger finalizes too, and would otherwise end the drag
        // of the first.
        if (held.get() !== own) return
        const thumb = moved.get()
        if (thumb === 'low') lowPlace.set(withTiming(stop.get(), GLIDE))
        if (thumb === 'high') highPlace.set(withTiming(stop.get(), GLIDE))
        held.set(null)
        moved.set(null)
        scheduleOnRN(endTouch, thumb, stop.get())
      })

  // Scales a view that fills the rail from its left edge. Places 1 and 3 of 4 at 75 pixels a stop
  // give an offset of 75 and a scale of 0.5. The places are sorted because thumbs that don't block
  // can cross until the host answers.
  const span = useAnimatedStyle(() => {
    const [from, to] = [Math.min(lowPlace.get(), highPlace.get()), Math.max(lowPlace.get(), highPlace.get())]
    return { transform: [{ translateX: from * stopWidth }, { scaleX: (to - from) / lastStop }] }
  })

  const thumbs = [
    { thumb: 'low', place: lowPlace, value: low },
    { thumb: 'high', place: highPlace, value: high },
  ] as const

  return (
    <View
      style={[styles.slider, { height: SIZES[shape].height }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={[styles.rail, { left: thumbWidth / 2, right: thumbWidth / 2 }]}>
        <Animated.View style={[styles.span, span]} />
      </View>
      {/* Where there is no room yet, the thumbs would jump. */}
      {width > 0 &&
        thumbs.map(({ thumb, place, value }) => (
          <Thumb
            key={thumb}
            place={place}
            stopWidth={stopWidth}
            shape={shape}
            drag={dragOf(thumb)}
            onStep={(by) => step(thumb, by)}
            aria-label={labels[thumb]}
            aria-valuemin={0}
            aria-valuemax={lastStop}
            aria-valuenow={value}
            aria-valuetext={stopText(value)}
          />
        ))}
    </View>
  )
}

type ThumbProps = ViewProps & {
  place: SharedValue<number>
  stopWidth: number
  shape: keyof typeof SIZES
  drag: PanGesture
  onStep: (by: number) => void
}

function Thumb({ place, stopWidth, shape, drag, onStep, ...described }: ThumbProps) {
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * stopWidth }] }))
  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        accessible
        role="slider"
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
        {...described}
        style={[styles.thumb, SIZES[shape], position]}
      >
        <View style={[styles.knob, styles[shape]]}>{shape === 'bar' ? <View style={styles.grip} /> : null}</View>
      </Animated.View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  slider: { justifyContent: 'center' },
  rail: { position: 'absolute', height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: '#E3E6EA' },
  span: { flex: 1, transformOrigin: 'left', backgroundColor: AppColors.NAV_BAR_COLOR },
  thumb: { position: 'absolute', left: 0, alignItems: 'center', justifyContent: 'center' },
  knob: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 5px #1D396059',
  },
  round: { width: 28, height: 28, borderRadius: 14, borderWidth: 1, borderColor: '#E3E6EA' },
  bar: { width: 20, height: 35, borderRadius: 6, borderWidth: 1, borderColor: AppColors.GRAY_FOR_BORDER },
  grip: { width: 2, height: 13, borderRadius: 1, backgroundColor: AppColors.NAV_BAR_COLOR },
})
