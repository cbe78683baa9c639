import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { RefreshControl } from '../../common/blocks/lists/RefreshControl'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { FollowSelectionOverlay } from '../../common/followings/FollowSelectionOverlay'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import { refreshFollowings } from '../../common/followings/followingLists'
import { FollowsSuggested } from './FollowsSuggested'

type Props = {
  /** Keeps the suggestions in view although the user follows something by now, until he pulls them down. */
  setShouldShowFollowsSuggested: (isShown: boolean) => void
}

export function FollowInvitation({ setShouldShowFollowsSuggested }: Props) {
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((user) => user.loggedIn)
  const [isRefreshing, setIsRefreshing] = useState(false)

  const signIn = () => {
    setShouldShowFollowsSuggested(false)
    NavigationHelpers.navigate('SignIn', { show_sign_in: true })
  }
  const refresh = async () => {
    setIsRefreshing(true)
    await refreshFollowings(['neighbourhoodFollowings', 'buildingFollowings'])
    setIsRefreshing(false)
    setShouldShowFollowsSuggested(false)
  }
  return (
    <FollowSelectionOverlay>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      >
        {loggedIn ? (
          <EmptyState
            icon="notifications-outline"
            title={t('my_news_feeds.nothing_here_yet')}
            text={t('follows.follow')}
          />
        ) : (
          <EmptyState
            icon="notifications-outline"
            title={t('login.placeholder.sign_in')}
            text={t('login.placeholder.follows')}
            action={{ title: t('login.sign_in'), onPress: signIn }}
          />
        )}
        <FollowsSuggested onFollow={() => setShouldShowFollowsSuggested(true)} />
      </ScrollView>
    </FollowSelectionOverlay>
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
