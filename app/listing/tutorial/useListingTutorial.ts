import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { endTutorial } from '../../common/tutorial/tutorialSteps'
import { CityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { keyValueStore, useStored } from '../../platform/keyValueStore'
import { listingTutorialItems, ROOM_FOR_TEXT } from './tutorialItems'

const SEEN = 'HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL'
const PAUSE = 200

/** Shows once where to contact the lister and follow the places. Returns what the latter's section reports its place to. */
export function useListingTutorial(scrollTo: (offset: number) => void) {
  const { t } = useLocalizationContext()
  const { width, height } = useSafeAreaFrame()
  const { top, bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const isSeen = useStored<boolean>(SEEN, 'boolean')
  const [isLaidOut, setIsLaidOut] = useState(false)
  // What loads above the follow buttons moves them while the first step still shows.
  const followTop = useRef(0)
  const isDue = !isSeen && isFocused && isLaidOut

  const start = useEffectEvent(() => {
    const tutorialItems = listingTutorialItems(
      t,
      { width, height, top, bottom },
      { top: () => scrollTo(0), followButtons: () => scrollTo(followTop.current - ROOM_FOR_TEXT) },
    )
    CityContext.setState({ tutorialItems, activeTutorialItemIndex: 0 })
    keyValueStore.set(SEEN, true)
  })
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => start(), PAUSE)
    return () => clearTimeout(timer)
  }, [isDue])
  useEffect(() => endTutorial, [])

  return ({ nativeEvent }: LayoutChangeEvent) => {
    followTop.current = nativeEvent.layout.y
    if (!isSeen) setIsLaidOut(true)
  }
}
