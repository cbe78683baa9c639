import { CityContext } from '../core/contexts/CityContext'
import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { chooseSection, type SearchSection } from './sections'

export function openSearch(section: SearchSection): void {
  // Whoever went back from the first questions would otherwise search all cities at once.
  if (!CityContext.getState().currentCity) return NavigationHelpers.navigate('ChangeCity')
  chooseSection(section)
  NavigationHelpers.navigate('Search', { isFromLaunchpadScreen: true })
}
