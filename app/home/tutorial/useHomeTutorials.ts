import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent } from 'react'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { useScreenTutorial } from '../../common/tutorial/useScreenTutorial'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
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
  const showTutorial = useScreenTutorial()

  const next = !isHomeSeen ? HOME_SEEN : hasSavedSearches && !areSavedSearchesSeen ? SAVED_SEARCHES_SEEN : null
  const due = isFocused && hasLanguage && isFree ? next : null

  const start = useEffectEvent((seenKey: string) => {
    const frame = { width, height, top, coverEnd: coverHeightFor(width), hasSavedSearches }
    const itemsOf = seenKey === HOME_SEEN ? homeTutorialItems : savedSearchTutorialItems
    showTutorial(itemsOf(t, frame, scrollTo))
    keyValueStore.set(seenKey, true)
  })
  useEffect(() => {
    if (!due) return
    const timer = setTimeout(() => start(due), PAUSE)
    return () => clearTimeout(timer)
  }, [due])
}
