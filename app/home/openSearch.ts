import { CityContext } from '../core/contexts/CityContext'
import { UserContext } from '../core/contexts/UserContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { AnalyticsInstance } from '../platform/analytics'
import { keyValueStore } from '../platform/keyValueStore'
import { additions } from './additions'
import { asksFirst, chooseSection, type SearchSection } from './sections'

/** Opens a section's search, or for a newcomer, once, the questions that lead to it. */
export function openSearch(section: SearchSection): void {
  // Whoever went back from the first questions would otherwise search all cities at once.
  if (!CityContext.getState().currentCity) return NavigationHelpers.navigate('ChangeCity')
  chooseSection(section)
  const isNewcomer = !UserContext.getState().loggedIn && !keyValueStore.getBoolean('onboardingComplete')
  if (additions.hasOnboarding && isNewcomer && asksFirst(section)) {
    NavigationHelpers.navigate('Onboarding')
    AnalyticsInstance.logEvent(`${section}_onboarding_shown`)
    keyValueStore.set('onboardingComplete', true)
  } else {
    NavigationHelpers.navigate('Search', { isFromLaunchpadScreen: true })
  }
}
