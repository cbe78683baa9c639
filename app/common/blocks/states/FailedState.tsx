/*
 * Words an `EmptyState` for a failed load, with a general text when the caller gives none.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import { useLocalizationContext } from '../../../core/stores/LocalizationContext'
import { EmptyState } from './EmptyState'

type Props = { onRetry?: () => void; text?: string; style?: StyleProp<ViewStyle> }

/** What a list or page shows that could not be loaded. */
export function FailedState({ onRetry, text, style }: Props) {
  const { t } = useLocalizationContext()
  // Stays undefined without `onRetry`, and `EmptyState` then draws no button.
  const action = onRetry && { title: t('commons.errors.retry'), onPress: onRetry }
  return (
    <EmptyState
      icon="cloud-offline-outline"
      title={text ?? t('commons.errors.try_again')}
      action={action}
      style={style}
    />
  )
}
