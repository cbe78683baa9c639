/*
 * Puts the list of followings on a screen of its own, or asks the user to sign in. A row of the
 * list hands its setting to the sheet's open function, and the sheet's props carry it on to the
 * overlay that changes it.
 */
import { StyleSheet, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { SignInState } from '../../common/blocks/states/SignInState'
import { FollowSelectionOverlay } from '../../common/followings/FollowSelectionOverlay'
import { UpdateSubscriptionOverlay } from '../../common/notifications/UpdateSubscriptionOverlay'
import { useSubscriptionSheet } from '../../common/notifications/useSubscriptionSheet'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { FollowedList } from './FollowedList'

/** Everything that the user follows, to unfollow it or to change how he hears of it. */
export function ManageFollowings({ route }: ScreenProps<'ManageFollowings'>) {
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((user) => user.loggedIn)
  // One sheet serves all rows: its state lives here, above the list, so it doesn't depend on a row
  // staying mounted.
  const sheet = useSubscriptionSheet()
  useBackHandler()

  // The list is mounted only for a signed-in user, so its hooks load nothing before that. Without
  // route params isTopLevel is undefined, and the list leaves out the bottom inset.
  return (
    <FollowSelectionOverlay hint={t('follows.instructions')}>
      <View style={styles.screen}>
        <TopBar title={t('my_news_feeds.manage_subscriptions')} />
        {loggedIn ? (
          <FollowedList isTopLevel={route.params?.isTopLevel} onChange={sheet.open} />
        ) : (
          <SignInState icon="notifications-outline" text={t('login.placeholder.follows_management')} />
        )}
        <UpdateSubscriptionOverlay nullValueEqDisabled {...sheet.props} />
      </View>
    </FollowSelectionOverlay>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
