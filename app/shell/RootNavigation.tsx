/*
 * Puts the root stack into the navigation container with the app's theme and a shared ref, and on
 * the web sends the back button through `NavigationHelpers`.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { Platform } from 'react-native'

import { NavigationHelpers } from '../core/navigation/NavigationHelpers'
import { navigationRef } from '../core/navigation/navigationRef'
import { AppColors } from '../core/style/AppColors'
import { onBackButton } from '../platform/backButton'
import { traceNavigation } from '../platform/crashReporter'
import { hideSplash } from '../platform/splash'
import { RootStack } from './RootStack'

const SPLASH_DELAY_MS = 20

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: AppColors.NAV_BAR_COLOR, background: AppColors.WHITE },
}

// The container follows a phone's back button by itself. Here, before any screen, as the newest handler is asked first.
if (Platform.OS === 'web') {
  onBackButton(() => {
    NavigationHelpers.navigate('back')
    return true
  })
}

/**
 * Marks navigation as ready before anything else, then lets the splash go 20 ms later. If drawing
 * fails before this, `ErrorBoundary` hides the splash instead.
 */
function onReady(): void {
  NavigationHelpers.setNavigationObjectInitialized()
  traceNavigation(navigationRef)
  setTimeout(hideSplash, SPLASH_DELAY_MS)
}

/**
 * The title formatter ignores the route, so the browser's title stays the same on each screen.
 */
export const RootNavigation = () => (
  <NavigationContainer
    ref={navigationRef}
    theme={theme}
    onReady={onReady}
    documentTitle={{ formatter: () => 'Domivera' }}
  >
    <RootStack />
  </NavigationContainer>
)
