import { CityContext } from '../core/stores/CityContext'
import { UserContext } from '../core/stores/UserContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { AnalyticsInstance } from '../platform/analytics'
import { keyValueStore } from '../platform/keyValueStore'
import { chooseSection, type SearchSection } from './sections'

const ONBOARDING_COMPLETE = 'onboardingComplete'

/** Whoever went back from the first questions has no city yet, and nothing is found without one. */
function hasCity(): boolean {
  if (CityContext.getState().currentCity) return true
  NavigationHelpers.navigate('ChangeCity')
  return false
}

export function openUniversalSearch(): void {
  if (hasCity()) NavigationHelpers.navigate('SearchView', { showPropertyTypeSwitcher: true })
}

export function openSearch(section: SearchSection): void {
  if (!hasCity()) return
  chooseSection(section)
  if (isForNewcomer(section)) {
    NavigationHelpers.navigate('Onboarding')
    AnalyticsInstance.logEvent(`${section}_onboarding_shown`)
    keyValueStore.set(ONBOARDING_COMPLETE, true)
  } else NavigationHelpers.navigate('Search', { isFromLaunchpadScreen: true })
}

/** The first search for rent or sale begins with a few questions. */
const isForNewcomer = (section: SearchSection): boolean =>
  ['rr', 'rs', 'cr', 'cs'].includes(section) &&
  !UserContext.getState().loggedIn &&
  keyValueStore.getBoolean(ONBOARDING_COMPLETE) !== true
