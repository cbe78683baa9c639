import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'

import type { Setter } from '../../core/stores/createSharedState'
import { useUserContext } from '../../core/stores/UserContext'
import { useVisited } from '../../core/navigation/useVisited'
import { getAppState, onAppStateChange } from '../../platform/appState'
import { loadMissingFollowings, useFollowings } from '../useFollowings'
import { feedCriteria } from './feedCriteria'
import type { FollowingFilter } from './followingFilter'
import { NewsFeed } from './NewsFeed'
import { useNewsCount } from './useNewsCount'

export interface FollowsProps {
  setFollowsUnreadCount: (count: number) => void
  followingFilter: FollowingFilter
  setFollowingFilter: Setter<FollowingFilter>
}

/** Created when the app starts, to keep the tab's badge right; the feed itself comes with the first visit. */
export function Follows({ setFollowsUnreadCount, followingFilter, setFollowingFilter }: FollowsProps) {
  const isInBackground = useSyncExternalStore(onAppStateChange, () => getAppState() === 'background')
  const isFocused = useIsFocused() && !isInBackground
  const isVisited = useVisited(isFocused)

  const loggedIn = useUserContext((user) => user.loggedIn)
  const load = useFollowings()
  const criteria = loggedIn && !load.isLoading ? feedCriteria(load.followings, followingFilter) : null
  const news = useNewsCount(criteria, isInBackground, isFocused)
  useEffect(() => setFollowsUnreadCount(news.total), [news.total, setFollowsUnreadCount])

  const askForMissing = useEffectEvent(() => {
    if (!loggedIn || load.isLoading) return
    // A feed that began with the first list to arrive would be outdated by the second.
    if (Object.values(load.followings).some(Boolean)) void loadMissingFollowings()
    else load.retry()
  })
  useEffect(() => {
    if (isFocused) askForMissing()
  }, [isFocused])

  if (!isVisited) return null
  return (
    <NewsFeed
      load={load}
      criteria={criteria}
      isFocused={isFocused}
      newsAfter={news.after}
      followingFilter={followingFilter}
      setFollowingFilter={setFollowingFilter}
    />
  )
}
