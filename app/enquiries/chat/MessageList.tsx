/*
 * Shows a chat in an inverted list, where offset 0 is the newest message and the list's end is the
 * oldest. For the same reason the list's header, with the unsent photos, appears at the bottom,
 * and its footer, with the reminder and the state of loading, at the top. The scroll offset is a
 * shared value that decides whether the button back to the newest message is offered and whether
 * an opening keyboard scrolls the list. The measured heights hold back early loading and tell the
 * photo screen how much height the keyboard took.
 */
import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { ActivityIndicator, type FlatList, Keyboard, StyleSheet, Text, View } from 'react-native'
import Animated, { useAnimatedReaction, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { IconButton } from '../../common/blocks/buttons/IconButton'
import { Icon } from '../../common/blocks/pictures/Icon'
import { FailedRow } from '../../common/blocks/states/FailedRow'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { ChatMessage, Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { PickedPhoto } from '../../platform/photoPicker'
import type { ActionSheetContent } from './ActionSheet'
import { type ChatRow, chatRows } from './chatRows'
import { MessageRow } from './MessageRow'
import type { ThumbnailPlace } from './PhotoMessage'
import { UnsentPhotos } from './UnsentPhotos'
import { useKeyboardShown } from './useKeyboardShown'

export type MessageListHandle = { scrollToNewest: () => void }

/** Scrolled further than this, the way back to the newest message is offered. */
const AT_NEWEST = 16
/** A new message comes into view by itself when the list is no further from it. */
const NEAR_NEWEST = 100

type Props = {
  ref: Ref<MessageListHandle>
  /**
   * Used for the unsent photos alone; the messages come ready from the parent.
   */
  threadId: Id
  /** Oldest first. */
  messages: ChatMessage[]
  /**
   * As long as this is true and nothing has failed, the top shows a spinner, even before
   * loadEarlier has been called.
   */
  hasEarlier: boolean
  isLoadingEarlier: boolean
  /**
   * A failure of 'newest' is shown at the bottom when there are messages and at the top when there
   * are none; 'earlier' is shown at the top, and with an empty list it gives way to the row that
   * loads the newest.
   */
  failed: 'newest' | 'earlier' | null
  loadEarlier: () => Promise<void>
  loadNewest: () => void
  openSheet: (content: ActionSheetContent) => void
  onSendAgain: (photo: PickedPhoto) => void
}

/** Turned upside down, the list begins at the newest message, and older ones join where they move nothing. */
export function MessageList({ ref, threadId, messages, openSheet, onSendAgain, ...history }: Props) {
  const { t } = useLocalizationContext()
  const { hasEarlier, isLoadingEarlier, failed, loadEarlier, loadNewest } = history
  const isEmpty = messages.length === 0
  const userId = useUserContext((user) => user.userProfile?.id)
  const list = useRef<FlatList<ChatRow>>(null)
  const scrollToNewest = () => list.current?.scrollToOffset({ offset: 0, animated: true })
  useImperativeHandle(ref, () => ({ scrollToNewest }))

  // Changes when the threshold is crossed, not with each scroll event, so scrolling doesn't render
  // the list again and again.
  const [isAway, setIsAway] = useState(false)
  const offset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y))
  useAnimatedReaction(
    () => offset.get() >= AT_NEWEST,
    (isNow, was) => {
      // On the first run there is no earlier value; taking it as false matches the initial isAway
      // and saves an update. Going from 15 to 16 schedules one change to true, and going on to 300
      // schedules nothing. The reaction runs on the UI thread, so the state setter has to be
      // handed over to the React Native thread.
      if (isNow !== (was ?? false)) scheduleOnRN(setIsAway, isNow)
    },
  )

  // The keyboard takes its room from the bottom, where he reads.
  const isKeyboardShown = useKeyboardShown()
  // As an effect event it can be called from the effect without being one of its dependencies, so
  // the effect runs when the keyboard's state changes and not on other renders. At an offset of
  // 100 the list still goes to the newest message; at 101 it stays with what is being read.
  const keepNewest = useEffectEvent(() => {
    if (offset.get() <= NEAR_NEWEST) scrollToNewest()
  })
  useEffect(() => {
    if (isKeyboardShown) keepNewest()
  }, [isKeyboardShown])

  // The present height is that of the last layout, the whole one the greatest so far, taken as the
  // height without the keyboard. Both are 0 until the first layout. A ref is enough, as nothing
  // drawn depends on them.
  const height = useRef({ whole: 0, present: 0 })
  const openPhoto = (mediaUrl: string, place: ThumbnailPlace) => {
    // Keyboard.isVisible() has to be asked before the keyboard is dismissed below. With a whole
    // height of 600 and a present one of 320, finalYValue is 280. Without a keyboard it is 0, even
    // if something else has made the list shorter.
    const { whole, present } = height.current
    // The photo goes back to where its thumbnail stands once the keyboard is gone.
    const finalYValue = Keyboard.isVisible() ? whole - present : 0
    NavigationHelpers.navigate('ChatPhoto', { mediaUrl, mediaSpecs: { ...place, borderRadius: 6, finalYValue } })
    Keyboard.dismiss()
  }

  // Built once for two places, the header and the footer; their conditions on isEmpty keep it from
  // showing in both.
  const failedNewest = <FailedRow text={t('chat.newest_not_loaded')} onRetry={loadNewest} style={styles.failed} />
  return (
    <View style={styles.area}>
      <Animated.FlatList
        ref={list}
        inverted
        role="log"
        data={chatRows(messages, userId)}
        keyExtractor={({ message }) => message._id}
        renderItem={({ item }) => <MessageRow {...item} openSheet={openSheet} openPhoto={openPhoto} />}
        ListHeaderComponent={
          <>
            <UnsentPhotos threadId={threadId} openSheet={openSheet} onSendAgain={onSendAgain} />
            {failed === 'newest' && !isEmpty ? failedNewest : null}
          </>
        }
        ListFooterComponent={
          <ListTop isLoading={isLoadingEarlier || (hasEarlier && !failed)}>
            {isEmpty && failed ? failedNewest : null}
            {!isEmpty && failed === 'earlier' ? (
              <FailedRow text={t('chat.earlier_not_loaded')} onRetry={() => void loadEarlier()} style={styles.failed} />
            ) : null}
          </ListTop>
        }
        onEndReached={() => {
          // The list can report its end before it has been laid out or while its content is short,
          // so a height and at least one message are required. After a failed load of earlier
          // messages, scrolling doesn't try again by itself; that is left to the retry in the
          // failed row.
          if (height.current.present && !isEmpty && hasEarlier && failed !== 'earlier') void loadEarlier()
        }}
        onEndReachedThreshold={0.5}
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: NEAR_NEWEST }}
        onScroll={onScroll}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => {
          const present = nativeEvent.layout.height
          // When the keyboard shrinks the list, the greater earlier height is kept: after 600, a
          // layout of 320 leaves whole at 600 and sets present to 320.
          height.current = { present, whole: Math.max(height.current.whole, present) }
        }}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
      {isAway ? (
        <IconButton
          icon="chevron-down"
          label={t('chat.newest_message')}
          onPress={scrollToNewest}
          style={styles.toNewest}
        />
      ) : null}
    </View>
  )
}

/** Stands above the oldest message. */
function ListTop({ isLoading, children }: { isLoading: boolean; children: ReactNode }) {
  const { t } = useLocalizationContext()
  // The spinner takes the place of the children, so a failed row disappears while its retry is
  // loading and the two don't stand together.
  return (
    <View style={styles.top}>
      <View style={styles.reminder}>
        <Icon name="alert-circle-outline" size={20} color="#9A6700" />
        <View style={styles.reminderTexts}>
          <Text style={styles.reminderTitle}>{t('inbox.important_reminder.title')}</Text>
          <Text style={styles.reminderText}>{t('inbox.important_reminder.body')}</Text>
        </View>
      </View>
      {isLoading ? (
        <View role="progressbar" aria-label={t('commons.loading')} style={styles.loading}>
          <ActivityIndicator color={AppColors.NAV_BAR_COLOR} />
        </View>
      ) : (
        children
      )}
    </View>
  )
}

/**
 * The button back to the newest message is positioned against the area around the list, so it
 * floats over the messages and neither scrolls with them nor takes room from them.
 */
const styles = StyleSheet.create({
  area: { flex: 1, minHeight: 0, backgroundColor: '#EEF1F5' },
  content: { paddingVertical: Spacings.S },
  top: { alignItems: 'center' },
  reminder: {
    flexDirection: 'row',
    gap: Spacings.S,
    margin: Spacings.M,
    padding: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#FFF6DD',
  },
  reminderTexts: { flex: 1, gap: Spacings.XXS },
  reminderTitle: { ...TextStyles.caption, fontWeight: '600', color: '#6B4A00' },
  reminderText: { ...TextStyles.caption, color: '#6B4A00' },
  failed: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.S },
  loading: { height: 44, justifyContent: 'center' },
  toNewest: {
    position: 'absolute',
    right: Spacings.M,
    bottom: Spacings.M,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 1px 5px #00000040',
  },
})
