/*
 * Shows one conversation with a lister to a signed-in user and leaves the screen for anybody else.
 * The thread and its history come from useOpenChat; the history goes on to the message list, while
 * written text, common questions and photos all go out through the one useSending. A single sheet
 * state serves both the choice of a photo's source and whatever the message list wants to offer.
 */
import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { RouteParams, ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { choosePhoto, takePhoto } from '../../platform/photoPicker'
import { useOpenChat } from '../messages/useOpenChat'
import { hasChatRecord } from '../threads/threadHas'
import { ActionSheet, type ActionSheetContent } from './ActionSheet'
import { withCameraNote } from './cameraNote'
import { CameraPermissionUtils } from './CameraPermissionUtils'
import { ChatListItem } from './ChatListItem'
import { CommonQuestions } from './CommonQuestions'
import { MessageInput } from './MessageInput'
import { MessageList, type MessageListHandle } from './MessageList'
import { useKeyboardShown } from './useKeyboardShown'
import { useSending } from './useSending'

/**
 * Being signed in is checked out here, so that the hooks of OpenChat run only for a signed-in user
 * and are torn down on signing out.
 */
export function Chat({ route }: ScreenProps<'Chat'>) {
  const isSignedIn = useUserContext((user) => user.loggedIn)
  useBackHandler()
  useFocusEffect(
    useCallback(() => {
      // The effect runs on focus and when isSignedIn changes during it. If the user signs out
      // while another screen lies on top, the pop waits until this one has the focus again, and so
      // doesn't take away the wrong screen.
      if (!isSignedIn) NavigationHelpers.pop(1)
    }, [isSignedIn]),
  )
  // The key makes another conversation start with fresh state: without it, open questions or a
  // sheet would carry over when the route's params change.
  return isSignedIn ? <OpenChat key={route.params.lcr.id} {...route.params} /> : null
}

function OpenChat({ lcr, listing, building, neighbourhood, city }: RouteParams['Chat']) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const isKeyboardShown = useKeyboardShown()
  const list = useRef<MessageListHandle>(null)
  const [areQuestionsOpen, setAreQuestionsOpen] = useState(false)
  const [sheet, setSheet] = useState<ActionSheetContent | null>(null)
  const { thread, ...history } = useOpenChat(lcr)
  // useSending gets this to bring the newest message into view. The list is mounted only once the
  // thread has its record, so the ref may still be null.
  const sending = useSending(thread, () => {
    setAreQuestionsOpen(false)
    list.current?.scrollToNewest()
  })

  const takeAndSend = () => {
    // The sheet's camera entry keeps it open while permission is asked for, so it has to be closed
    // here, once the camera may be used.
    setSheet(null)
    sending.pickAndSend(() => withCameraNote(thread.id, takePhoto))
  }
  const offerPhotoSources = () => {
    Keyboard.dismiss()
    setSheet({
      title: t('chat.add_photo'),
      actions: [
        {
          icon: 'camera-outline',
          label: t('chat.take_photo'),
          // If permission is refused, takeAndSend never runs and the sheet stays, with the photo
          // library still on offer.
          onPress: () => void CameraPermissionUtils.executeWithCameraPermission(takeAndSend),
          keepsOpen: true,
        },
        {
          icon: 'image-outline',
          label: t('chat.choose_photo'),
          // Without keepsOpen the sheet closes itself before this runs.
          onPress: () => sending.pickAndSend(choosePhoto),
        },
      ],
    })
  }

  return (
    // The tab bar lies over the screen and makes way for the keyboard.
    <View style={[styles.screen, { paddingBottom: isKeyboardShown ? 0 : Spacings.TAB_BAR + bottom }]}>
      <TopBar
        title={listing.contact_name ?? ''}
        right={
          listing.is_contact_info_preferred_hidden ? null : (
            <IconButton
              icon="person-circle-outline"
              size={26}
              label={t('chat.profile.heading')}
              onPress={() => NavigationHelpers.navigate('ChatProfile', { listing })}
            />
          )
        }
      />
      {building && neighbourhood && city ? (
        <ChatListItem listing={listing} building={building} neighbourhood={neighbourhood} city={city} />
      ) : null}
      {hasChatRecord(thread) ? (
        <>
          <MessageList
            ref={list}
            threadId={thread.id}
            {...history}
            openSheet={setSheet}
            onSendAgain={sending.sendPhoto}
          />
          <CommonQuestions
            listing={listing}
            isOpen={areQuestionsOpen}
            onOpenChange={setAreQuestionsOpen}
            onPick={sending.sendQuestion}
          />
          <MessageInput
            threadId={thread.id}
            isArchived={Boolean(thread.is_archived_by_searcher)}
            isSending={sending.isSending}
            onFocus={() => setAreQuestionsOpen(false)}
            onSend={sending.sendWritten}
            onAddPhoto={offerPhotoSources}
          />
        </>
      ) : null}
      <ActionSheet content={sheet} onClose={() => setSheet(null)} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
