import { useEffect } from 'react'

import { UpgradeAndRating } from '../common/upgrade/UpgradeAndRating'
import { useCityContext } from '../core/stores/CityContext'
import { useUserContext } from '../core/stores/UserContext'
import { useStored } from '../platform/keyValueStore'

/** Asks users who know the app for a rating, and never over something else that wants an answer. */
export function useRatingPrompt(): void {
  const loggedIn = useUserContext((state) => state.loggedIn)
  const isUpgradeRequired = useUserContext((state) => state.showMandatoryUpdateDialog)
  const isInTutorial = useCityContext((state) => typeof state.activeTutorialItemIndex === 'number')
  const isOnboarded = useStored<boolean>('onboardingComplete', 'boolean')
  const isDue = Boolean(loggedIn || isOnboarded) && !isInTutorial && !isUpgradeRequired
  useEffect(() => {
    if (isDue) UpgradeAndRating.invoke_upgrade_and_rating()
  }, [isDue])
}
