/*
 * Shows the user's saved searches as a list that can be refreshed, edited and given notification
 * settings. The searches come from the user store, while the rows come from useSortedItems, which
 * may still have fewer of them. From both the screen works out whether it shows the empty state, a
 * failure or the list. A card's notification line opens the one subscription sheet that lies below
 * the list and serves all cards.
 */
import { useState } from 'react'
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { RefreshControl } from '../../common/blocks/lists/RefreshControl'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { FailedState } from '../../common/blocks/states/FailedState'
import { useRenewals } from '../../common/criteria/renewSavedSearches'
import type { FollowingItemSubscriptionSetting } from '../../common/notifications/FollowingItemSubscriptionSetting'
import { UpdateSubscriptionOverlay } from '../../common/notifications/UpdateSubscriptionOverlay'
import { useSubscriptionSheet } from '../../common/notifications/useSubscriptionSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import type { ListingSearch } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { AnimatedSavedSearchCard } from './AnimatedSavedSearchCard'
import { NoSavedSearches } from './NoSavedSearches'
import { useFollowLink } from './useFollowLink'
import { useRefresh } from './useRefresh'
import { useSortedItems } from './useSortedItems'

/** All saved searches, those with most new listings first. */
export function SavedSearch({ route }: ScreenProps<'SavedSearch'>) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const loggedIn = useUserContext((user) => user.loggedIn)
  // Missing until the list has first arrived, which differs from an empty list: the first shows a
  // spinner or a failure, the second the empty state.
  const searches = useUserContext((user) => user.savedListingSearches)
  const total = useUserContext((user) => user.savedSearchTotal)
  const items = useSortedItems()
  const { isRefreshing, hasFailed, refresh } = useRefresh()
  // Selects a boolean, so a count that goes from 3 to 2 does not render the screen again.
  const isRenewing = useRenewals(({ count }) => count > 0)
  const [isInEditMode, setIsInEditMode] = useState(false)
  const sheet = useSubscriptionSheet()
  useBackHandler()
  useFollowLink(route.params, items)

  // Without a list the length is undefined, not 0, so a signed-in user who is still waiting does
  // not see the empty state. Setting the state below during rendering is allowed because its
  // condition is false in the render that follows.
  const isEmpty = !loggedIn || searches?.length === 0
  // The last one goes in edit mode.
  if (isEmpty && isInEditMode) setIsInEditMode(false)

  // True while there is no list at all, as 0 differs from undefined, and while, say, 3 of 5
  // searches have their item. The spinner in the footer then shows the progress, and the refresh
  // control stays still so that there are not two.
  const isLookingUp = items.length !== searches?.length
  const editButton = (
    <TextButton
      title={t(isInEditMode ? 'inbox.chat_actions.done' : 'inbox.chat_actions.edit')}
      onPress={() => setIsInEditMode(!isInEditMode)}
      style={styles.edit}
    />
  )
  // A failure takes the whole screen only if there is no list yet. When a later refresh fails, the
  // searches already there stay visible.
  return (
    <View style={styles.screen}>
      <TopBar
        title={
          total ? t('my_saved_search.saved_search_title', { total }) : t('my_saved_search.saved_search_title_empty')
        }
        right={isEmpty || !searches ? null : editButton}
      />
      {isEmpty ? <NoSavedSearches /> : null}
      {!searches && hasFailed ? <FailedState text={t('my_saved_search.error_retrieving')} onRetry={refresh} /> : null}
      {isEmpty || (!searches && hasFailed) ? null : (
        <FlatList
          data={items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <AnimatedSavedSearchCard
              item={item}
              isInEditMode={isInEditMode}
              onPressNotifications={() => sheet.open(settingOf(item.listing_search))}
            />
          )}
          refreshControl={
            <RefreshControl refreshing={(isRefreshing || isRenewing) && !isLookingUp} onRefresh={refresh} />
          }
          ListFooterComponent={
            isLookingUp ? <ActivityIndicator color={AppColors.NAV_BAR_COLOR} style={styles.loading} /> : null
          }
          contentContainerStyle={[styles.content, route.params?.isTopLevel && { paddingBottom: Spacings.L + bottom }]}
          style={styles.list}
        />
      )}
      <UpdateSubscriptionOverlay nullValueEqDisabled={false} {...sheet.props} />
    </View>
  )
}

/**
 * Turns a search into what the subscription sheet edits. A frequency that is not set becomes null,
 * never undefined.
 */
const settingOf = (search: ListingSearch): FollowingItemSubscriptionSetting => ({
  id: search.id,
  type: 'ls',
  mobile: search.mobile_notification_frequency_identifier ?? null,
  email: search.email_notification_frequency_identifier ?? null,
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  edit: { alignItems: 'flex-end', paddingHorizontal: Spacings.L },
  list: { flex: 1, backgroundColor: AppColors.GRAY_FOR_BACKGROUND_LIGHT },
  content: { paddingVertical: Spacings.L },
  loading: { paddingVertical: Spacings.XL },
})
