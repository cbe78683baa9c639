/*
 * Works out the one step that is due from the screen's focus, a running tutorial, the search
 * section and three stored flags, and begins it when that step changes. Beginning a tutorial or
 * answering the prompt stores a flag, which useStored reads back, so a later render moves on to
 * the next step. The two tutorials stay away from serviced sections; the prompt doesn't.
 */
import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent } from 'react'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'

import { isServicedSection } from '../../common/criteria/searchSections'
import { useScreenTutorial } from '../../common/tutorial/useScreenTutorial'
import { useCityContext } from '../../core/stores/CityContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { TutorialItem } from '../../core/records'
import { showAlert } from '../../platform/alerts'
import { keyValueStore, useStored } from '../../platform/keyValueStore'
import { filterButtonMinWidth } from '../filterButtonMinWidth'
import { filterTutorialItems, saveSearchTutorialItems } from './tutorialItems'

const FILTER_TUTORIAL_SEEN = 'HIDE_SEARCH_FILTER_TUTORIAL'
const SAVE_TUTORIAL_SEEN = 'HIDE_SAVE_SEARCH_TUTORIAL'
const PROMPT_ANSWERED = 'HIDE_NOTIFICATION_PROMPT'

/** Shows a newcomer the filters, then asks about notifications, and once a search can be saved shows how. */
export function useSearchTutorials(isBannerShown: boolean, registerForNotifications: (asks: boolean) => void) {
  const { t } = useLocalizationContext()
  // Some phones leave their bars out of the window's height, though the app draws below them.
  const { width, height } = useSafeAreaFrame()
  const insets = useSafeAreaInsets()
  const isServiced = useCityContext((state) => isServicedSection(state.currentSearchSection))
  const isMapShown = useCityContext((state) => state.showMapViewConsolidated)
  const isRunning = useCityContext((state) => state.activeTutorialItemIndex !== null)
  const isFilterSeen = useStored<boolean>(FILTER_TUTORIAL_SEEN, 'boolean')
  const isSaveSeen = useStored<boolean>(SAVE_TUTORIAL_SEEN, 'boolean')
  const isPromptAnswered = useStored<boolean>(PROMPT_ANSWERED, 'boolean')

  // A running tutorial holds back the prompt too, so two steps never overlap. The hook stands
  // first in the condition, where it is called on each render.
  const isFree = useIsFocused() && !isRunning
  const mayStart = isFree && !isServiced
  // The order is the priority. With the filters seen, no banner and the prompt unanswered this
  // gives 'prompt'; saving then comes due later, once the banner shows.
  const due =
    mayStart && !isFilterSeen
      ? 'filters'
      : mayStart && isBannerShown && !isSaveSeen
        ? 'saving'
        : isFree && !isPromptAnswered
          ? 'prompt'
          : null

  const showTutorial = useScreenTutorial()
  const start = (tutorialItems: TutorialItem[], seenKey: string) => {
    showTutorial(tutorialItems)
    // At once, so that a tutorial cut short doesn't come back.
    keyValueStore.set(seenKey, true)
  }
  // An effect event reads the latest sizes and texts without making them dependencies, so turning
  // the phone doesn't begin the step again.
  const begin = useEffectEvent(() => {
    const frame = { width, height, top: insets.top, bottom: insets.bottom }
    if (due === 'filters') {
      const buttonWidth = filterButtonMinWidth(width, isMapShown ? 4 : 5)
      start(filterTutorialItems(t, frame, isMapShown, buttonWidth), FILTER_TUTORIAL_SEEN)
    } else if (due === 'saving') {
      start(saveSearchTutorialItems(t, frame), SAVE_TUTORIAL_SEEN)
    } else if (due === 'prompt') {
      showAlert(
        t('functional_popups.notification_pre_prompt.title'),
        t('functional_popups.notification_pre_prompt.message'),
        [
          { text: t('commons.not_now'), onPress: () => keyValueStore.set(PROMPT_ANSWERED, true) },
          {
            text: t('commons.ok'),
            style: 'cancel',
            onPress: () => {
              registerForNotifications(true)
              keyValueStore.set(PROMPT_ANSWERED, true)
            },
          },
        ],
      )
    }
  })
  // Leaving the screen turns the step to null and coming back restores it, so a prompt left
  // unanswered is asked again.
  useEffect(() => begin(), [due])
}
