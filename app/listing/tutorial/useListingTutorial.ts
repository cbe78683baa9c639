/*
 * Starts the listing page's tutorial once the screen is focused and the stored flag is not set.
 * After a short pause it builds the steps from the screen's current measures, hands them to the
 * shared tutorial and sets the flag. The steps scroll the page themselves, through the functions
 * passed in here.
 */
import { useIsFocused } from '@react-navigation/core'
import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { findHole } from '../../common/tutorial/highlightTargets'
import { useScreenTutorial } from '../../common/tutorial/useScreenTutorial'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { keyValueStore, useStored } from '../../platform/keyValueStore'
import { FOLLOW_STEP, followButtonsTop, listingTutorialItems } from './tutorialItems'

const SEEN = 'HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL'
const PAUSE = 200

/** Shows once where to contact the lister and follow the places. */
export function useListingTutorial(
  screen: RefObject<View | null>,
  scrollOffset: SharedValue<number>,
  scrollTo: (offset: number) => void,
) {
  const { t } = useLocalizationContext()
  const { width, height } = useSafeAreaFrame()
  const { top, bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const isSeen = useStored<boolean>(SEEN, 'boolean')
  const isDue = !isSeen && isFocused
  const showTutorial = useScreenTutorial()

  // Turns a place on the screen into a scroll offset. At offset 300, with the buttons at 500 and
  // wanted at 200, the page goes to 600. If they are not found, it stays put.
  const scrollToFollowButtons = () => {
    // Where they are by now: what has loaded above them has moved them.
    const place = screen.current && findHole(FOLLOW_STEP, screen.current)
    if (place) scrollTo(scrollOffset.get() + place.y - followButtonsTop(top))
  }
  // As an effect event, this reads the latest measures and texts without making them dependencies,
  // so a changed inset does not restart the pause. The flag is set on showing, not on finishing.
  const start = useEffectEvent(() => {
    const frame = { width, height, top, bottom }
    const scroll = { top: () => scrollTo(0), followButtons: scrollToFollowButtons }
    showTutorial(listingTutorialItems(t, frame, scroll))
    keyValueStore.set(SEEN, true)
  })
  // Losing focus within the 200 ms clears the timer, so the tutorial stays unseen and can start on
  // a later visit.
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => start(), PAUSE)
    return () => clearTimeout(timer)
  }, [isDue])
}
