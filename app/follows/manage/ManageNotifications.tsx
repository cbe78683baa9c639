/*
 * Offers a signed-in user a menu of the screens that deal with his notifications, and a button in
 * the top bar to end them by channel. Signed out, both give way to the request to sign in. The
 * screen holds only whether the sheet is open; the steps within it are the sheet's own.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { MenuRow } from '../../common/blocks/lists/MenuRow'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { SignInState } from '../../common/blocks/states/SignInState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { ManageAllNotificationsOverlay } from './ManageAllNotificationsOverlay'

/**
 * With "as const" the labels and routes keep their literal types, so they can be checked as
 * translation keys and screen names. The route is also the React key of its row and has to be
 * unique.
 */
const ENTRIES = [
  { label: 'my_notifications.saved_searches', route: 'SavedSearch' },
  { label: 'my_notifications.followings', route: 'ManageFollowings' },
  { label: 'my_notifications.market_news', route: 'ManageNotificationsMarketNews' },
] as const

/** Leads to all that notifies the user, and ends all of it at once. */
export function ManageNotifications() {
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((user) => user.loggedIn)
  // Set to true by the button in the top bar, and handed to the sheet together with its setter, so
  // that the sheet can close itself.
  const [showOverlay, setShowOverlay] = useState(false)
  useBackHandler()

  return (
    <View style={styles.screen}>
      <TopBar
        title={t('my_notifications.manage_your_notifications')}
        right={
          loggedIn ? (
            <IconButton
              icon="ellipsis-vertical"
              label={t('my_notifications.unsubscribe.title')}
              onPress={() => setShowOverlay(true)}
            />
          ) : null
        }
      />
      {loggedIn ? (
        ENTRIES.map(({ label, route }) => (
          <MenuRow key={route} label={t(label)} onPress={() => NavigationHelpers.navigate(route)} />
        ))
      ) : (
        <SignInState icon="notifications-outline" />
      )}
      <ManageAllNotificationsOverlay showOverlay={showOverlay} setShowOverlay={setShowOverlay} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
