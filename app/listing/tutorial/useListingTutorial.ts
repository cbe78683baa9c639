import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { endTutorial } from '../../common/tutorial/tutorialSteps'
import { CityContext } from '../../core/contexts/CityContext'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { keyValueStore, useStored } from '../../platform/keyValueStore'
import { listingTutorialItems } from './tutorialItems'

const SEEN = 'HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL'
const ROOM_ABOVE = 70
const PAUSE = 200

/** Shows once where to contact the lister and follow the places. Returns what the latter's section reports its place to. */
export function useListingTutorial(scrollTo: (offset: number) => void) {
  const { t } = useLocalizationContext()
  const { width, height } = useSafeAreaFrame()
  const { top, bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const isSeen = useStored<boolean>(SEEN, 'boolean')
  const [followOffset, setFollowOffset] = useState(0)
  const isDue = !isSeen && isFocused && followOffset !== 0

  const start = useEffectEvent(() => {
    const tutorialItems = listingTutorialItems(
      t,
      { width, height, top, bottom },
      { top: () => scrollTo(0), followButtons: () => scrollTo(followOffset) },
    )
    CityContext.setState({ tutorialItems, activeTutorialItemIndex: 0 })
    keyValueStore.set(SEEN, true)
  })
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => start(), PAUSE)
    return () => clearTimeout(timer)
  }, [isDue, followOffset])
  useEffect(() => endTutorial, [])

  return ({ nativeEvent }: LayoutChangeEvent) => {
    if (!isSeen) setFollowOffset(nativeEvent.layout.y - top - ROOM_ABOVE)
  }
}
