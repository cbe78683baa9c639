/*
 * Turns a finger's position over a chart into the index of the nearest point, and draws a vertical
 * line, marks and a box of figures for it. The gesture callbacks work on shared values and pass an
 * index to React state only when it changes, while the box follows the finger's height through an
 * animated style without a render. When the gesture ends or fails, the index is cleared and
 * nothing is drawn.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import Svg, { Line } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'

import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { Plot } from './createPlot'

export interface TouchedPoint {
  /** Drawn over the series. */
  marks: (index: number) => ReactNode
  /** Stands beside the finger. */
  figures: (index: number) => ReactNode
}

type Props = { plot: Plot; touched: TouchedPoint }

const FROM_FINGER = 24
const BOX_WIDTH = 200
/** Enough for most figures; in the middle of the chart the box rather takes this than more. */
const LEAST_BOX_ROOM = 172
const ABOVE_FINGER = 52
const LOWEST_BOX = 196

/** Shows the figures of the point nearest to the finger. A drag up or down still scrolls the page. */
export function TouchLayer({ plot, touched }: Props) {
  const [index, setIndex] = useState<number | null>(null)
  // Mirrors the index state for the worklets, with -1 for no point, since the state itself is out
  // of date inside them.
  const shownIndex = useSharedValue(-1)
  const fingerY = useSharedValue(0)
  const { count, step, width } = plot
  const firstX = plot.x(0)

  const follow = (x: number, y: number) => {
    'worklet'
    fingerY.set(y)
    // With points at 50, 160 and 270 the step is 110, and a touch at 200 gives 1.36, so index 1.
    // Touches beyond the outermost points are held to the first or last index. A single point has
    // step 0, where a division would give no usable index.
    const nearest = step > 0 ? Math.min(Math.max(Math.round((x - firstX) / step), 0), count - 1) : 0
    // The height is stored before this, so the box still moves up and down while the point stays
    // the same.
    if (nearest === shownIndex.get()) return
    shownIndex.set(nearest)
    scheduleOnRN(setIndex, nearest)
  }
  // The figures appear at touch down, before the pan is active. Six points sideways activate it,
  // and twelve up or down make it fail.
  const pan = Gesture.Pan()
    .activeOffsetX([-6, 6])
    .failOffsetY([-12, 12])
    .onBegin(({ x, y }) => follow(x, y))
    .onUpdate(({ x, y }) => follow(x, y))
    .onFinalize(() => {
      // Back to -1, or the next touch on the same point would count as already shown and draw
      // nothing.
      shownIndex.set(-1)
      scheduleOnRN(setIndex, null)
    })

  // The box's top stays between 0 and 196: a finger at 30 gives 0, at 100 gives 48, at 300 gives
  // 196.
  const boxPlace = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(Math.max(fingerY.get() - ABOVE_FINGER, 0), LOWEST_BOX) }],
  }))
  const x = index === null ? 0 : plot.x(index)
  // In the right half, and from 10 before the middle, the box goes to the left of the finger.
  const isLeft = x > width / 2 - 10
  // The offset is capped to leave the box 172 of the width. At width 300 and x 270 the box ends 54
  // from the right edge; at x 160 it would be 164, but is held to 128 and so comes closer to the
  // finger.
  const side = isLeft
    ? { right: Math.min(width - x + FROM_FINGER, width - LEAST_BOX_ROOM) }
    : { left: Math.min(x + FROM_FINGER, width - LEAST_BOX_ROOM) }

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={StyleSheet.absoluteFill}>
        {index !== null && index < count ? (
          <>
            <Svg width={width} height={plot.height}>
              <Line x1={x} x2={x} y1={plot.y(1)} y2={plot.y(0)} stroke={AppColors.GRAY_FOR_BORDER} />
              {touched.marks(index)}
            </Svg>
            <Animated.View style={[styles.box, side, boxPlace]}>{touched.figures(index)}</Animated.View>
          </>
        ) : null}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    maxWidth: BOX_WIDTH,
    padding: Spacings.S,
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 8px #1D396040',
    pointerEvents: 'none',
  },
})
