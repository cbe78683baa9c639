/*
 * Builds the inbox tab, with the list of threads at its root and the chat, its profile and its
 * photo above it. The unread count is summed from the store and reported up to MainTabs, so it
 * stays right whichever screen of the stack is in front. The edit mode belongs to MainTabs and
 * only passes through.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'

import { useInboxContext } from '../../core/stores/InboxContext'
import { screenOf } from '../routes'
import { screenLayout } from '../screenLayout'

const Stack = createNativeStackNavigator()

interface Props {
  setInboxUnreadCount: (count: number) => void
  isInboxInEditMode: boolean
  setIsInboxInEditMode: (isInEditMode: boolean) => void
}

export function InboxStack({ setInboxUnreadCount, ...editMode }: Props) {
  // A thread without a count adds 0, so 2, none and 3 give 5. As the selector returns a number,
  // other changes in the inbox that leave the sum alone don't redraw the stack.
  const unreadCount = useInboxContext((inbox) =>
    inbox.listingContactRequests.reduce((sum, thread) => sum + (thread.unreadMessagesCount ?? 0), 0),
  )
  // Reported from an effect, because a parent's state must not be set while a child is being
  // drawn.
  useEffect(() => setInboxUnreadCount(unreadCount), [setInboxUnreadCount, unreadCount])

  const Inbox = screenOf('Inbox')()
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false, title: '' }}>
      <Stack.Screen name="Inbox">{(route) => <Inbox {...route} {...editMode} />}</Stack.Screen>
      <Stack.Screen name="Chat" getComponent={screenOf('Chat')} />
      <Stack.Screen name="ChatProfile" getComponent={screenOf('ChatProfile')} />
      <Stack.Screen
        name="ChatPhoto"
        getComponent={screenOf('ChatPhoto')}
        options={{ presentation: 'transparentModal', animation: 'none' }}
      />
    </Stack.Navigator>
  )
}
