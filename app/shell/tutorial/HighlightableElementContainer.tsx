import type { ReactNode } from 'react'

import { useCityContext } from '../../core/stores/CityContext'
import { useUserContext } from '../../core/stores/UserContext'
import { TutorialStep } from './TutorialStep'
import { activeStep, moveOn, skip } from '../../common/tutorial/tutorialSteps'

/** Lays the running tutorial over the whole app. Screens mark what a step points at with `HighlightTarget`. */
export const HighlightableElementContainer = ({ children }: { children: ReactNode }) => (
  <>
    {children}
    <RunningTutorial />
  </>
)

function RunningTutorial() {
  const step = useCityContext(activeStep)
  const isUpgradeRequired = useUserContext((state) => state.showMandatoryUpdateDialog)
  return step && !isUpgradeRequired && <TutorialStep step={step} onMoveOn={moveOn} onSkip={skip} />
}
