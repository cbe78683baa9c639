import type { useFollowings } from '../useFollowings'
import { followedAreas } from './followedAreas'

type Load = Pick<ReturnType<typeof useFollowings>, 'followings' | 'isComplete' | 'isLoading'>

/** Whoever follows only countries is invited to follow more while there is nothing new in them. */
export function feedView({ followings, isComplete, isLoading }: Load, areListsEmpty: boolean) {
  if (isLoading) return 'loading'
  const { countryFollowings, buildingFollowings, neighbourhoodFollowings, ...others } = followings
  const followsMore = followedAreas(followings).length > 0 || Object.values(others).some((list) => list?.length)
  if (followsMore) return 'feed'
  if (!isComplete) return 'failed'
  return countryFollowings?.length && !areListsEmpty ? 'feed' : 'invitation'
}
