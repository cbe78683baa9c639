/*
 * Tells which step of a tutorial is on, and moves on or ends it. The list and the index live in
 * CityContext, where moveOn, skip and endTutorial change them; activeStep only reads what it is
 * handed.
 */
import { CityContext } from '../../core/stores/CityContext'
import type { TutorialItem } from '../../core/records'

interface Tutorial {
  tutorialItems: TutorialItem[] | null
  activeTutorialItemIndex: number | null
}

/**
 * The index is compared with null because 0, the first step, is falsy.
 */
export const activeStep = ({ tutorialItems, activeTutorialItemIndex: index }: Tutorial): TutorialItem | null =>
  (index !== null && tutorialItems?.[index]) || null

/** After the last step the list stays, until the screen that brought it clears it. */
export function moveOn(): void {
  const { tutorialItems, activeTutorialItemIndex: index } = CityContext.getState()
  if (index === null || activeStep({ tutorialItems, activeTutorialItemIndex: index })?.custom_click_action) return
  // Of two steps, index 0 leads to 1, and 1 leads to null, as nothing stands at 2.
  CityContext.setState({ activeTutorialItemIndex: tutorialItems?.[index + 1] ? index + 1 : null })
}

export const endTutorial = () => CityContext.setState({ tutorialItems: null, activeTutorialItemIndex: null })

export function skip(): void {
  const customSkip = activeStep(CityContext.getState())?.custom_skip_action
  if (customSkip) customSkip()
  else endTutorial()
}
