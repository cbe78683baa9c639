import { CityContext } from '../../core/stores/CityContext'
import { isLanguageSelected } from '../../core/i18n'
import { navigationRef } from '../../core/navigation/navigationRef'
import { askForLanguageAndCity } from './askForLanguageAndCity'

/** The page that a first link opened stays until the user leaves it: the choices end on the home screen. */
export function askOnceHomeShows(): (() => void) | undefined {
  const isChosen = isLanguageSelected() && CityContext.getState().currentCity
  const isPageInFront = () => {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined
    return route !== undefined && route.name !== 'LaunchPad'
  }
  if (isChosen || !isPageInFront()) {
    askForLanguageAndCity()
    return undefined
  }
  const stopWaiting = navigationRef.addListener('state', () => {
    if (isPageInFront()) return
    stopWaiting()
    askForLanguageAndCity()
  })
  return stopWaiting
}
