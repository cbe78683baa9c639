import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { TopBar } from '../../common/blocks/screen/TopBar'
import { BusyLayer } from '../../common/blocks/states/BusyLayer'
import { FailedState } from '../../common/blocks/states/FailedState'
import type { Setter } from '../../core/stores/createSharedState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { AppColors } from '../../core/style/AppColors'
import type { useFollowings } from '../useFollowings'
import type { FeedCriteria } from './feedCriteria'
import { FeedTabs } from './FeedTabs'
import { feedView } from './feedView'
import type { FollowingFilter } from './followingFilter'
import { FollowInvitation } from './FollowInvitation'
import type { NewsList } from './seenNews'
import { useFeedLists } from './useFeedLists'
import { useMarkAsSeen } from './useMarkAsSeen'
import { type ShownNews, useUpdates } from './useUpdates'

type Props = {
  load: ReturnType<typeof useFollowings>
  criteria: FeedCriteria | null
  isFocused: boolean
  newsAfter: (end: number) => NewsList[]
  followingFilter: FollowingFilter
  setFollowingFilter: Setter<FollowingFilter>
}

/** The news of what the user follows, or an invitation to follow something. */
export function NewsFeed({ load, criteria, isFocused, newsAfter, followingFilter, setFollowingFilter }: Props) {
  const { t } = useLocalizationContext()
  const loggedIn = useUserContext((user) => user.loggedIn)
  const [shouldShowFollowsSuggested, setShouldShowFollowsSuggested] = useState(false)

  const [shown, setShown] = useState<ShownNews | null>(null)
  // The next user's news is none of this one's.
  if (!criteria && shown) setShown(null)
  const lists = useFeedLists(shown, isFocused && criteria !== null)
  const view = shouldShowFollowsSuggested || !loggedIn ? 'invitation' : feedView(load, lists.areEmpty)
  const updates = useUpdates(shown, setShown, {
    criteria,
    filter: followingFilter,
    isFocused,
    isReading: view === 'feed' && lists.hasNews,
    newsAfter,
  })
  const shownUntil = (list: NewsList) => (view === 'feed' && lists.isShown(list) ? shown!.end : null)
  useMarkAsSeen('transaction', shownUntil('transaction'))
  useMarkAsSeen('rental', shownUntil('rental'))
  useMarkAsSeen('sale', shownUntil('sale'))

  return (
    <View style={styles.screen}>
      <TopBar title={t('my_news_feeds.title')} onBack={null} />
      <View style={styles.page}>
        {view === 'invitation' ? (
          <FollowInvitation setShouldShowFollowsSuggested={setShouldShowFollowsSuggested} />
        ) : null}
        {view === 'failed' ? <FailedState onRetry={load.retry} /> : null}
        {view === 'feed' ? (
          <FeedTabs
            lists={lists}
            updates={updates}
            followings={load.followings}
            followingFilter={followingFilter}
            setFollowingFilter={setFollowingFilter}
          />
        ) : null}
        <BusyLayer isBusy={view === 'loading'} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE }, page: { flex: 1 } })
