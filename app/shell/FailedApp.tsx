/*
 * Fills the page with an error message and a button that restarts the app, taking its texts from
 * the plain `t` and not from a hook.
 */
import { StyleSheet } from 'react-native'

import { EmptyState } from '../common/blocks/states/EmptyState'
import { t } from '../core/i18n'
import { restartApp } from '../platform/restart'

/** The last resort, for an error outside every screen. */
export const FailedApp = () => (
  <EmptyState
    icon="alert-circle-outline"
    style={styles.page}
    title={t('commons.errors.try_again')}
    action={{ title: t('commons.errors.retry'), onPress: restartApp }}
  />
)

const styles = StyleSheet.create({ page: { flex: 1 } })
