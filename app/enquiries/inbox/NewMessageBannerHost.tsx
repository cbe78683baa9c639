/*
 * Draws the banner held in the useNewMessageBanner store, sliding it in from the top and out
 * again. showNewMessageBanner fills the store; this component reads it and empties it on a press,
 * after a time, or as soon as the message's own chat is open.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { SlideInUp, SlideOutUp } from 'react-native-reanimated'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { useInboxContext } from '../../core/stores/InboxContext'
import { CustomNotificationsNewChat } from './CustomNotificationsNewChat'
import { hideNewMessageBanner, useNewMessageBanner } from './newMessageBanner'
import { openChat } from './pressThread'

const SLIDE_MS = 500
const SHOWN_MS = 5000

/** Mounted once, over the navigation. */
export function NewMessageBannerHost() {
  const shown = useNewMessageBanner((banner) => banner.shown)
  // Without a banner this compares with undefined, which does no harm because the effect and the
  // render both check shown first.
  const isChatOpen = useInboxContext((inbox) => inbox.activeChatLcrId === shown?.thread.id)
  useEffect(() => {
    if (!shown) return
    // Gives 500 + 5000 = 5500 ms, so the banner rests for five seconds once it has slid in. A
    // newer message is a new object in shown, which restarts the wait.
    const timer = setTimeout(hideNewMessageBanner, isChatOpen ? 0 : SLIDE_MS + SHOWN_MS)
    return () => clearTimeout(timer)
  }, [shown, isChatOpen])
  if (!shown) return null

  const { thread, item, message } = shown
  const open = () => {
    hideNewMessageBanner()
    openChat(thread, item)
  }
  return (
    <Animated.View
      role="alert"
      entering={SlideInUp.duration(SLIDE_MS)}
      exiting={SlideOutUp.duration(SLIDE_MS)}
      style={styles.host}
    >
      <Touchable onPress={open}>
        <CustomNotificationsNewChat
          title={item.building?.name ?? ''}
          description={message.text}
          contact_name={item.listing.contact_name}
          last_message_created_at={thread.domivera_chat_channel?.last_message_created_at}
        />
      </Touchable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ host: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 90 } })
