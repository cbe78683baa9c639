/*
 * Builds the tab of the followed feed, a native stack with the feed at its root and two kinds of
 * details above it. The filter is held here and handed to the feed with its setter, while the
 * unread count goes the other way, up to MainTabs.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useState } from 'react'

import { pristineFollowingFilter } from '../../follows/feed/followingFilter'
import { screenOf } from '../routes'
import { screenLayout } from '../screenLayout'

const Stack = createNativeStackNavigator()

interface Props {
  setFollowsUnreadCount: (count: number) => void
}

export function FollowStack({ setFollowsUnreadCount }: Props) {
  // What the user leaves out of the feed lasts as long as this stack.
  const [followingFilter, setFollowingFilter] = useState(pristineFollowingFilter)

  // The root is resolved whenever the stack is drawn, because it needs props; the details are
  // given as getComponent and resolved only when they are opened.
  const Follows = screenOf('Follows')()
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false, title: '' }}>
      <Stack.Screen name="Follows">
        {() => <Follows {...{ setFollowsUnreadCount, followingFilter, setFollowingFilter }} />}
      </Stack.Screen>
      <Stack.Screen name="ListingDetails" getComponent={screenOf('ListingDetails')} />
      <Stack.Screen name="OverseasPropertiesDetails" getComponent={screenOf('OverseasPropertiesDetails')} />
    </Stack.Navigator>
  )
}
