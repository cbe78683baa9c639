import { Component, type ErrorInfo, type ReactNode } from 'react'

import { StyleSheet } from 'react-native'

import { EmptyState } from '../common/blocks/states/EmptyState'
import { t } from '../core/i18n'
import { reportError } from '../platform/crashReporter'
import { restartApp } from '../platform/restart'
import { hideSplash } from '../platform/splash'

/** An error while drawing would otherwise leave a white screen, or the splash picture for ever. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    reportError(error, { componentStack })
    hideSplash()
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <EmptyState
        icon="alert-circle-outline"
        style={styles.page}
        title={t('commons.errors.try_again')}
        action={{ title: t('commons.errors.retry'), onPress: restartApp }}
      />
    )
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } })
