import { BackHandler } from 'react-native'

/** The newest handler is asked first; true ends the press there. */
export function onBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}

export const exitApp = (): void => BackHandler.exitApp()
