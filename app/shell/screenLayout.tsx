/*
 * Wraps a screen in an error boundary and shows a page with a retry in its place when drawing it
 * fails. The boundary's retry function goes to the button and the screen's navigation to the top
 * bar, so the user can try again or leave.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

import { TopBar } from '../common/blocks/screen/TopBar'
import { EmptyState } from '../common/blocks/states/EmptyState'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { AppColors } from '../core/style/AppColors'
import { ErrorBoundary } from './ErrorBoundary'

type Navigation = { canGoBack: () => boolean; goBack: () => void }

/** Every navigator lays its screens out by this, so that an error while drawing one ends that screen alone. */
export const screenLayout = ({ children, navigation }: { children: ReactElement; navigation: Navigation }) => (
  <ErrorBoundary fallback={(retry) => <FailedScreen navigation={navigation} onRetry={retry} />}>
    {children}
  </ErrorBoundary>
)

/**
 * A component of its own because it calls a hook. With nothing to go back to, the bar gets null
 * instead of goBack.
 */
function FailedScreen({ navigation, onRetry }: { navigation: Navigation; onRetry: () => void }) {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.screen}>
      <TopBar onBack={navigation.canGoBack() ? navigation.goBack : null} />
      <EmptyState
        icon="alert-circle-outline"
        title={t('commons.errors.try_again')}
        action={{ title: t('commons.errors.retry'), onPress: onRetry }}
      />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
