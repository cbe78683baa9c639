import { useEffect } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { cancelAnimation, Easing, useSharedValue, withDecay, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { useTapGesture } from '../../common/blocks/buttons/useTapGesture'
import { clamp, PAGE_GAP, roomToMove, type Size } from '../../common/media/photoSizes'

const TURN = { duration: 300, easing: Easing.out(Easing.cubic) }
const ZOOM = { duration: 200 }
const DOUBLE_TAP_MS = 170
const DOUBLE_TAP_SCALE = 2.5
const MOST_SCALE = 5
/** Below 1 the picture springs back when let go. */
const LEAST_SCALE = 0.7

/** Drags beyond these turn the page or close the viewer, as do quick flicks. */
const FAR_ENOUGH_TO_TURN = 0.25
const FAR_ENOUGH_TO_CLOSE = 100
const FLICK = 250

type Options = {
  startPage: number
  lastPage: number
  window: Size
  /** The size of the present picture before it is enlarged. */
  shown: Size
  /** The middle of the picture, from the top. */
  middle: number
  onTurn: (page: number) => void
  onClose: () => void
}

/** Everything here runs beside the logic thread, so that pictures never lag behind the finger. */
export function usePhotoGestures({ startPage, lastPage, window, shown, middle, onTurn, onClose }: Options) {
  /** What is in view, in pages; between two of them it is no whole number. */
  const place = useSharedValue(startPage)
  const page = useSharedValue(startPage)
  /** The picture that scale, x and y belong to; on a turn it stays enlarged until it is out of sight. */
  const zoomedPage = useSharedValue(startPage)
  const scale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  /** How far the picture is pulled down. */
  const drop = useSharedValue(0)
  const isPinching = useSharedValue(false)
  const drag = useSharedValue<'sideways' | 'down' | 'picture'>('sideways')

  const pageWidth = window.width + PAGE_GAP

  const takeUpPage = () => {
    'worklet'
    if (zoomedPage.get() === page.get()) {
      cancelAnimation(x)
      cancelAnimation(y)
      return
    }
    zoomedPage.set(page.get())
    scale.set(1)
    x.set(0)
    y.set(0)
  }
  const zoomTo = (next: number, towardsX: number, towardsY: number) => {
    'worklet'
    const roomX = roomToMove(shown.width, next, window.width)
    const roomY = roomToMove(shown.height, next, window.height)
    scale.set(withTiming(next, ZOOM))
    x.set(withTiming(clamp(towardsX, -roomX, roomX), ZOOM))
    y.set(withTiming(clamp(towardsY, -roomY, roomY), ZOOM))
  }

  const pan = Gesture.Pan()
    .averageTouches(true)
    .onStart(({ translationX, translationY }) => {
      takeUpPage()
      if (scale.get() > 1) drag.set('picture')
      else drag.set(Math.abs(translationX) >= Math.abs(translationY) ? 'sideways' : 'down')
    })
    .onChange(({ changeX, changeY }) => {
      if (isPinching.get()) {
        x.set(x.get() + changeX)
        y.set(y.get() + changeY)
        return
      }
      if (drag.get() === 'down') {
        drop.set(Math.max(drop.get() + changeY, 0))
        return
      }
      // A picture moves up to its edge; what is left of the drag turns the page.
      const roomX = roomToMove(shown.width, scale.get(), window.width)
      const roomY = roomToMove(shown.height, scale.get(), window.height)
      const wanted = x.get() + (page.get() - place.get()) * pageWidth + changeX
      x.set(clamp(wanted, -roomX, roomX))
      y.set(clamp(y.get() + (drag.get() === 'picture' ? changeY : 0), -roomY, roomY))
      const turned = page.get() - (wanted - x.get()) / pageWidth
      place.set(clamp(turned, Math.max(page.get() - 1, 0), Math.min(page.get() + 1, lastPage)))
    })
    .onEnd(({ velocityX, velocityY }, isWhole) => {
      if (drag.get() === 'down') {
        const closes = isWhole && (drop.get() > FAR_ENOUGH_TO_CLOSE || (drop.get() > 0 && velocityY > FLICK))
        if (closes) scheduleOnRN(onClose)
        else drop.set(withTiming(0, ZOOM))
        return
      }
      const turned = place.get() - page.get()
      const isFlicked = Math.abs(velocityX) > FLICK && turned * velocityX < 0
      if (isWhole && (Math.abs(turned) > FAR_ENOUGH_TO_TURN || isFlicked)) {
        page.set(page.get() + Math.sign(turned))
        scheduleOnRN(onTurn, page.get())
      } else if (drag.get() === 'picture' && scale.get() > 1 && !isPinching.get()) {
        const roomX = roomToMove(shown.width, scale.get(), window.width)
        const roomY = roomToMove(shown.height, scale.get(), window.height)
        x.set(withDecay({ velocity: velocityX, clamp: [-roomX, roomX] }))
        y.set(withDecay({ velocity: velocityY, clamp: [-roomY, roomY] }))
      }
      place.set(
        withTiming(page.get(), TURN, (hasArrived) => {
          if (hasArrived && zoomedPage.get() !== page.get()) takeUpPage()
        }),
      )
    })

  const pinch = Gesture.Pinch()
    .onStart(() => {
      takeUpPage()
      isPinching.set(true)
    })
    .onChange(({ scaleChange, focalX, focalY }) => {
      const next = clamp(scale.get() * scaleChange, LEAST_SCALE, MOST_SCALE)
      const growth = next / scale.get()
      const [fromMiddleX, fromMiddleY] = [focalX - window.width / 2, focalY - middle]
      scale.set(next)
      x.set(fromMiddleX - (fromMiddleX - x.get()) * growth)
      y.set(fromMiddleY - (fromMiddleY - y.get()) * growth)
    })
    .onFinalize(() => {
      if (!isPinching.get()) return
      isPinching.set(false)
      drag.set('picture')
      drop.set(withTiming(0, ZOOM))
      zoomTo(Math.max(scale.get(), 1), x.get(), y.get())
    })

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(DOUBLE_TAP_MS)
    .onEnd((tap, isWhole) => {
      if (!isWhole) return
      takeUpPage()
      if (scale.get() > 1) zoomTo(1, 0, 0)
      else {
        const shift = 1 - DOUBLE_TAP_SCALE
        zoomTo(DOUBLE_TAP_SCALE, (tap.x - window.width / 2) * shift, (tap.y - middle) * shift)
      }
    })
  const tap = useTapGesture(onClose)

  // A turned phone has other edges.
  useEffect(() => {
    scale.set(1)
    x.set(0)
    y.set(0)
  }, [window.width, window.height, scale, x, y])

  const gesture = Gesture.Race(Gesture.Simultaneous(pan, pinch), Gesture.Exclusive(doubleTap, tap))
  return { gesture, place, zoomedPage, scale, x, y, drop }
}
