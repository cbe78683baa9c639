import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'

/** The feed itself, also for a user who has a listing open in its tab. */
export const openNewsFeed = () => NavigationHelpers.navigate('FollowStack', { screen: 'Follows' })
