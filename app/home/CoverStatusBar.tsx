/*
 * Mounts the light status bar while the page is scrolled by less than half the cover's height, and
 * removes it beyond that.
 */
import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { LightStatusBar } from '../common/blocks/screen/LightStatusBar'
import { coverHeightFor } from './coverHeightFor'

/** The status bar is light as long as the dark sky is below it. */
export function CoverStatusBar({ scrollOffset }: { scrollOffset: SharedValue<number> }) {
  const skyHeight = coverHeightFor(useWindowDimensions().width) / 2
  const [isOnSky, setIsOnSky] = useState(true)
  useAnimatedReaction(
    () => scrollOffset.get() < skyHeight,
    (isNow, wasBefore) => {
      // The comparison runs on the UI thread, React state is set on the other, so only a changed
      // answer is sent across.
      if (isNow !== wasBefore) scheduleOnRN(setIsOnSky, isNow)
    },
  )
  return isOnSky ? <LightStatusBar /> : null
}
