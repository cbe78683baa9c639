import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { EmptyState } from '../states/EmptyState'
import { FailedRow } from '../states/FailedRow'
import { FailedState } from '../states/FailedState'

type Props = {
  hasItems: boolean
  isLoading: boolean
  hasFailed: boolean
  onRetry: () => void
  /** Said once it is certain that there is nothing to list. */
  emptyTitle?: string
  emptyText?: string
}

/** What stands below the rows of a paged list: more to come, nothing there, or a page to ask for again. */
export function ListEnd({ hasItems, isLoading, hasFailed, onRetry, emptyTitle, emptyText }: Props) {
  const { t } = useLocalizationContext()
  if (isLoading)
    return (
      <View role="progressbar" aria-label={t('commons.loading')} style={hasItems ? styles.more : styles.first}>
        <ActivityIndicator size={hasItems ? 'small' : 'large'} color={AppColors.NAV_BAR_COLOR} />
      </View>
    )
  if (hasFailed && !hasItems) return <FailedState onRetry={onRetry} style={styles.state} />
  if (hasFailed) return <FailedRow onRetry={onRetry} style={styles.failed} />
  if (hasItems || !emptyTitle) return null
  return <EmptyState title={emptyTitle} text={emptyText} style={styles.state} />
}

const styles = StyleSheet.create({
  more: { height: 50, alignItems: 'center', justifyContent: 'center' },
  first: { paddingTop: 250 },
  state: { paddingTop: 96 },
  failed: { padding: Spacings.L },
})
