/*
 * Prepares the services as the module loads, then draws the root of the app: the frame, the error
 * boundary, the providers, the navigation and the hosts for banners, toasts and alerts.
 */
import { StatusBar } from 'expo-status-bar'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'

import { ToastHost } from '../common/blocks/sheets/ToastHost'
import { NewMessageBannerHost } from '../enquiries/inbox/NewMessageBannerHost'
import { AlertHost } from '../platform/alerts'
import { ErrorBoundary } from './ErrorBoundary'
import { FailedApp } from './FailedApp'
import { PhoneFrame } from './PhoneFrame'
import { RootNavigation } from './RootNavigation'
import { keepCityModelInStep } from './startup/keepCityModelInStep'
import { setUpServices } from './startup/setUpServices'
import { SharedStateReactions } from './startup/SharedStateReactions'
import { HighlightableElementContainer } from './tutorial/HighlightableElementContainer'

// Runs once, after the imports above and before `App` is first drawn; a redraw doesn't repeat it.
setUpServices()
keepCityModelInStep()

/**
 * The boundary lies outside the providers, so `FailedApp` can't count on safe areas or the gesture
 * root. The hosts follow the navigation because later siblings are drawn over earlier ones.
 */
export const App = () => (
  <PhoneFrame>
    <ErrorBoundary fallback={() => <FailedApp />}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <GestureHandlerRootView style={styles.screen}>
          <StatusBar style="dark" />
          <HighlightableElementContainer>
            <RootNavigation />
          </HighlightableElementContainer>
          <SharedStateReactions />
          <NewMessageBannerHost />
          <ToastHost />
          <AlertHost />
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </ErrorBoundary>
  </PhoneFrame>
)

const styles = StyleSheet.create({ screen: { flex: 1 } })
