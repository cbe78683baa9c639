import { useIsFocused } from '@react-navigation/core'
import { useCallback, useEffect, useRef } from 'react'

import { CityContext } from '../../core/stores/CityContext'
import type { TutorialItem } from '../../core/records'
import { endTutorial } from './tutorialSteps'

/** Gives what starts a tutorial of this screen. It ends when the screen is left, in whatever way. */
export function useScreenTutorial(): (tutorialItems: TutorialItem[]) => void {
  const isFocused = useIsFocused()
  const own = useRef<TutorialItem[]>(null)
  useEffect(() => {
    if (!isFocused) return
    return () => {
      // The next screen's may have begun already.
      if (own.current === CityContext.getState().tutorialItems) endTutorial()
    }
  }, [isFocused])
  return useCallback((tutorialItems) => {
    own.current = tutorialItems
    CityContext.setState({ tutorialItems, activeTutorialItemIndex: 0 })
  }, [])
}
