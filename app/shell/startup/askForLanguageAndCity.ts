import { CityContext } from '../../core/stores/CityContext'
import { isLanguageSelected } from '../../core/i18n'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { AppInitializers } from '../../core/start/AppInitializers'

/** The app loads its data once both are chosen. */
export function askForLanguageAndCity(): void {
  if (!isLanguageSelected()) NavigationHelpers.navigate('ChangeLanguage', { isInitialLoad: true })
  else if (!CityContext.getState().currentCity) NavigationHelpers.navigate('ChangeCity')
  // The registry tries again by itself.
  else AppInitializers.run_initializers_promise().catch(() => {})
}
