/*
 * Tells the user that the inbox has no threads and offers a way to the listings; UserInbox hands
 * it to ThreadList, which decides when it shows.
 */
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

export function InboxEmptyBanner() {
  const { t } = useLocalizationContext()
  return (
    <EmptyState
      icon="chatbubbles-outline"
      title={t('inbox.no_messages')}
      text={t('inbox.search_listings')}
      action={{ title: t('commons.search_listings'), kind: 'outlined', onPress: NavigationHelpers.popToHome }}
    />
  )
}
