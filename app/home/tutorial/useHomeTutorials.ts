import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { endTutorial } from '../../common/tutorial/tutorialSteps'
import { CityContext, useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import type { TutorialItem } from '../../core/records'
import { keyValueStore, useStored } from '../../platform/keyValueStore'
import { SAVED_SEARCHES_SEEN } from '../../saved/searches/carouselRoom'
import { coverHeightFor } from '../coverHeightFor'
import { homeTutorialItems, savedSearchTutorialItems } from './homeTutorialItems'

const HOME_SEEN = 'HIDE_LAUNCH_PAD_TUTORIAL'
const PAUSE = 600

/** Shows a newcomer around once, when language and city are chosen, and once the saved searches, when there are some. */
export function useHomeTutorials(scrollTo: (offset: number) => void): void {
  const { t } = useLocalizationContext()
  const { width, height } = useSafeAreaFrame()
  const { top } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const hasLanguage = useStored<string>('I18n.locale', 'string') !== undefined
  const isFree = useCityContext((state) => state.currentCity !== null && state.activeTutorialItemIndex === null)
  const hasSavedSearches = useUserContext((user) => user.loggedIn && Boolean(user.savedListingSearches?.length))
  const isHomeSeen = useStored<boolean>(HOME_SEEN, 'boolean')
  const areSavedSearchesSeen = useStored<boolean>(SAVED_SEARCHES_SEEN, 'boolean')
  const own = useRef<TutorialItem[]>(null)

  const next = !isHomeSeen ? HOME_SEEN : hasSavedSearches && !areSavedSearchesSeen ? SAVED_SEARCHES_SEEN : null
  const due = isFocused && hasLanguage && isFree ? next : null

  const start = useEffectEvent((seenKey: string) => {
    const frame = { width, height, top, coverEnd: coverHeightFor(width), hasSavedSearches }
    const itemsOf = seenKey === HOME_SEEN ? homeTutorialItems : savedSearchTutorialItems
    own.current = itemsOf(t, frame, scrollTo)
    CityContext.setState({ tutorialItems: own.current, activeTutorialItemIndex: 0 })
    keyValueStore.set(seenKey, true)
  })
  useEffect(() => {
    if (!due) return
    const timer = setTimeout(() => start(due), PAUSE)
    return () => clearTimeout(timer)
  }, [due])
  useEffect(() => {
    // The next screen's may have begun already.
    if (!isFocused && own.current === CityContext.getState().tutorialItems) endTutorial()
  }, [isFocused])
}
