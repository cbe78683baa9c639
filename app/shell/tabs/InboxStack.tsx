import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'

import { useInboxContext } from '../../core/contexts/InboxContext'
import { screens } from '../routes'

const Stack = createNativeStackNavigator()

interface Props {
  setInboxUnreadCount: (count: number) => void
  isInboxInEditMode: boolean
  setIsInboxInEditMode: (isInEditMode: boolean) => void
}

export function InboxStack({ setInboxUnreadCount, ...editMode }: Props) {
  const unreadCount = useInboxContext((inbox) =>
    inbox.listingContactRequests.reduce((sum, thread) => sum + (thread.unreadMessagesCount ?? 0), 0),
  )
  useEffect(() => setInboxUnreadCount(unreadCount), [setInboxUnreadCount, unreadCount])

  const Inbox = screens.Inbox()
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, title: '' }}>
      <Stack.Screen name="Inbox">{(route) => <Inbox {...route} {...editMode} />}</Stack.Screen>
      <Stack.Screen name="Chat" getComponent={screens.Chat} />
      <Stack.Screen name="ChatProfile" getComponent={screens.ChatProfile} />
      <Stack.Screen
        name="ChatPhoto"
        getComponent={screens.ChatPhoto}
        options={{ presentation: 'transparentModal', animation: 'none' }}
      />
    </Stack.Navigator>
  )
}
