import { Gesture } from 'react-native-gesture-handler'
import { useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { usePresses } from './presses'

const now = () => {
  'worklet'
  return Date.now()
}

/** A tap among other gestures, which counts like a press on a control. */
export function useTapGesture(action: () => void) {
  const presses = usePresses()
  // It may have to wait whether another tap follows.
  const touchedAt = useSharedValue(0)
  const press = (x: number, y: number, heardAt: number) => presses.onPress({ x, y, heardAt }, action)
  return Gesture.Tap()
    .onBegin(() => touchedAt.set(now()))
    .onEnd(({ absoluteX, absoluteY }, isWhole) => {
      if (isWhole) scheduleOnRN(press, absoluteX, absoluteY, touchedAt.get())
    })
}
