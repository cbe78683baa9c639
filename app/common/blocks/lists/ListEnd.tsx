import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../../core/contexts/LocalizationContext'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'
import { Button } from '../buttons/Button'
import { EmptyState } from '../states/EmptyState'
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
  if (hasFailed)
    return (
      <View style={styles.failed}>
        <Text style={styles.text}>{t('commons.errors.try_again')}</Text>
        <Button kind="outlined" title={t('commons.errors.retry')} onPress={onRetry} />
      </View>
    )
  if (hasItems || !emptyTitle) return null
  return <EmptyState title={emptyTitle} text={emptyText} style={styles.state} />
}

const styles = StyleSheet.create({
  more: { height: 50, alignItems: 'center', justifyContent: 'center' },
  first: { paddingTop: 250 },
  state: { paddingTop: 96 },
  failed: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, padding: Spacings.L },
  text: { ...TextStyles.secondary, flex: 1 },
})
