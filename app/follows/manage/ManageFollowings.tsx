import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { SignInState } from '../../common/blocks/states/SignInState'
import { UpdateSubscriptionOverlay } from '../../common/notifications/UpdateSubscriptionOverlay'
import { useSubscriptionSheet } from '../../common/notifications/useSubscriptionSheet'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { useUserContext } from '../../core/contexts/UserContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { dropUnfollowed } from './dropUnfollowed'
import { FollowedList } from './FollowedList'
import { useFollowToggle } from './useFollowToggle'

/** Everything that the user follows, to unfollow it or to change how he hears of it. */
export function ManageFollowings({ route }: ScreenProps<'ManageFollowings'>) {
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((user) => user.loggedIn)
  const sheet = useSubscriptionSheet()
  const follow = useFollowToggle(sheet.open)
  useBackHandler()
  useFocusEffect(useCallback(() => () => void dropUnfollowed(), []))

  return (
    <View style={styles.screen}>
      <TopBar title={t('my_news_feeds.manage_subscriptions')} />
      {loggedIn ? (
        <FollowedList isTopLevel={route.params?.isTopLevel} onFollow={follow} onChange={sheet.open} />
      ) : (
        <SignInState icon="notifications-outline" text={t('login.placeholder.follows_management')} />
      )}
      <UpdateSubscriptionOverlay nullValueEqDisabled {...sheet.props} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
