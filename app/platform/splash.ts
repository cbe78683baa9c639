import * as SplashScreen from 'expo-splash-screen'

/** Call before the first render; the picture then stays until `hideSplash`. */
export function keepSplash(): void {
  SplashScreen.setOptions({ fade: true, duration: 300 })
  SplashScreen.preventAutoHideAsync().catch(() => {})
}

export const hideSplash = (): void => SplashScreen.hide()
