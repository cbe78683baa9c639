/*
 * Drives a full-screen photo from shared values that gestures and animations write and two
 * animated styles read. The value progress places the photo between thumbnail and rest, while x, y
 * and scale add what the fingers do on top. Closing brings them all back together and calls
 * onClosed once the photo has landed.
 */
import { useEffect } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { Easing, interpolate, useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { useTapGesture } from '../../common/blocks/buttons/useTapGesture'
import { clamp, type Size } from '../../common/media/photoSizes'
import type { RouteParams } from '../../core/navigation/RouteParams'

const LEAST_SCALE = 0.6
const MOST_SCALE = 10
const DOUBLE_TAP_SCALE = 2
const FREE_HEIGHT = 160
const FAR_ENOUGH_TO_CLOSE = 40
/** How small a photo gets that is pulled down. */
const PULLED_SCALE = 0.5
const ENTER = { duration: 300, easing: Easing.in(Easing.quad) }
const LEAVE = { duration: 300, easing: Easing.out(Easing.quad) }

/**
 * In a window of 400 by 800 the height left is 640. A ratio of 0.5 gives 320 by 640; a ratio of 2
 * would need a width of 1280, so the width rules and gives 400 by 200.
 */
function sizeAtRest(ratio: number, window: Size): Size {
  const height = window.height - FREE_HEIGHT
  return ratio * height > window.width
    ? { width: window.width, height: window.width / ratio }
    : { width: ratio * height, height }
}

/**
 * A photo grows out of its thumbnail, follows the fingers, and shrinks back onto the thumbnail.
 * Everything here runs beside the logic thread.
 */
export function usePhotoFlight(from: RouteParams['ChatPhoto']['mediaSpecs'], window: Size, onClosed: () => void) {
  const { width, height, pageX, pageY, borderRadius = 0, finalYValue = 0 } = from
  const rest = sizeAtRest(width / height, window)

  /** From 0 on the thumbnail to 1 at rest. */
  const progress = useSharedValue(0)
  // Apart from progress, because pulling the photo down dims the backdrop while the photo stays at
  // rest.
  const opacity = useSharedValue(0)
  const scale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  /** Where the last gesture left the photo. */
  const offsetX = useSharedValue(0)
  const offsetY = useSharedValue(0)
  const scaleAtPinch = useSharedValue(1)
  const isPinching = useSharedValue(false)
  const isClosing = useSharedValue(false)

  useEffect(() => {
    progress.set(withTiming(1, ENTER))
    opacity.set(withTiming(1, ENTER))
  }, [progress, opacity])

  const close = () => {
    // A second tap on the way out must not start the animations again or report the closing twice.
    if (isClosing.get()) return
    isClosing.set(true)
    x.set(withTiming(0, LEAVE))
    y.set(withTiming(finalYValue, LEAVE))
    scale.set(withTiming(1, LEAVE))
    opacity.set(withTiming(0, LEAVE))
    progress.set(
      withTiming(0, LEAVE, (isDone) => {
        // An interrupted flight doesn't count as closed, and clearing the flag lets the user close
        // again.
        if (isDone) scheduleOnRN(onClosed)
        else isClosing.set(false)
      }),
    )
  }

  const toRest = () => {
    'worklet'
    scale.set(withSpring(1))
    x.set(withSpring(0))
    y.set(withSpring(0))
    offsetX.set(0)
    offsetY.set(0)
  }
  const settleEnlarged = () => {
    'worklet'
    const roomX = Math.max(rest.width * scale.get(), window.width) / 2
    const roomY = Math.max(rest.height * scale.get(), window.height) / 2
    // The offsets take the final place at once while x and y still spring towards it, so the next
    // pan starts from where the photo will be.
    offsetX.set(clamp(x.get(), -roomX, roomX))
    offsetY.set(clamp(y.get(), -roomY, roomY))
    x.set(withSpring(offsetX.get()))
    y.set(withSpring(offsetY.get()))
  }

  const pan = Gesture.Pan()
    .averageTouches(true)
    .onUpdate(({ translationX, translationY, numberOfPointers }) => {
      // While two fingers pinch, the pinch moves the photo itself; both writing x and y would make
      // it jump.
      if (isPinching.get() || numberOfPointers > 1) return
      const roomX = Math.max(1, Math.abs(window.width - rest.width * scale.get()) / 2)
      // At least 1, so that the range interpolated below isn't empty when the photo is as tall as
      // the window.
      const roomY = Math.max(1, Math.abs(window.height - rest.height * scale.get()) / 2)
      if (scale.get() > 1) {
        x.set(clamp(offsetX.get() + translationX, -roomX, roomX))
        y.set(clamp(offsetY.get() + translationY, -roomY, roomY))
      } else if (translationY > 0) {
        y.set(Math.min(translationY, roomY))
        scale.set(interpolate(y.get(), [0, roomY], [1, PULLED_SCALE], 'clamp'))
        opacity.set(scale.get())
      }
    })
    .onEnd(({ translationY }) => {
      if (scale.get() > 1) settleEnlarged()
      else if (translationY > FAR_ENOUGH_TO_CLOSE) scheduleOnRN(close)
      else {
        toRest()
        opacity.set(withSpring(1))
      }
    })

  const pinch = Gesture.Pinch()
    .onStart(() => {
      scaleAtPinch.set(scale.get())
      isPinching.set(true)
    })
    .onUpdate(({ scale: pinched, focalX, focalY }) => {
      const next = clamp(scaleAtPinch.get() * pinched, LEAST_SCALE, MOST_SCALE)
      // Growth since the last update, not since the start, so it must be taken before scale is
      // set. With the fingers 100 right of the centre, x at 0 and growth 2, x becomes -100: the
      // point, now 200 from the photo's centre, is still at 100.
      const growth = next / scale.get()
      // The point between the fingers stays there.
      x.set(x.get() - (focalX - window.width / 2 - x.get()) * (growth - 1))
      y.set(y.get() - (focalY - window.height / 2 - y.get()) * (growth - 1))
      scale.set(next)
    })
    .onEnd(() => {
      if (scale.get() < 1) toRest()
      else settleEnlarged()
      isPinching.set(false)
    })

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onStart((tap) => {
      if (scale.get() > 1) return toRest()
      // This shift holds the tapped point still at a scale of 2: 100 right of the centre becomes
      // 200, less 100. Another scale would need another shift.
      offsetX.set(window.width / 2 - tap.x)
      offsetY.set(window.height / 2 - tap.y)
      scale.set(withSpring(DOUBLE_TAP_SCALE))
      x.set(withSpring(offsetX.get()))
      y.set(withSpring(offsetY.get()))
    })
  const tap = useTapGesture(close)

  // The photo is laid out at its size at rest and scaled about its centre. A thumbnail 100 wide at
  // 20 with a rest width of 400 starts at left -130 and scale 0.25, so both centres lie at 70.
  const photo = useAnimatedStyle(() => {
    const between = (start: number, end: number) => interpolate(progress.get(), [0, 1], [start, end])
    return {
      width: rest.width,
      height: rest.height,
      left: between(pageX - (rest.width - width) / 2, (window.width - rest.width) / 2),
      top: between(pageY - (rest.height - height) / 2, (window.height - rest.height) / 2),
      borderRadius: between(borderRadius, 0),
      transform: [
        { translateX: x.get() },
        { translateY: y.get() },
        { scale: between(width / rest.width, 1) * scale.get() },
      ],
    }
  })
  const backdrop = useAnimatedStyle(() => ({ opacity: opacity.get() }))

  // A single tap waits until a double tap is ruled out, or the first tap of two would close the
  // photo.
  const gesture = Gesture.Race(Gesture.Simultaneous(pan, pinch), Gesture.Exclusive(doubleTap, tap))
  return { gesture, photo, backdrop, close }
}
