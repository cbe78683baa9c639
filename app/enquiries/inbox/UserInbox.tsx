/*
 * Runs the inbox of a logged-in user: it loads the current and archived threads, follows live
 * messages, and shows the list with search, archive, edit bar and action sheet around it. Threads
 * and selection live in the inbox store, which the rows, the banner and the overlays share; edit
 * mode belongs to the parent. Loading and live messages start on mount, while the list itself
 * waits for isVisited. Whatever leads away from the list ends edit mode first.
 */
import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { BottomSheetHandle } from '../../common/blocks/sheets/BottomSheet'
import { InboxContext, useInboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { useVisited } from '../../core/navigation/useVisited'
import type { Id } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { chatClient } from '../../platform/chatClient'
import { startLiveMessages } from '../messages/liveMessages'
import { useFetchInboxChatData } from '../threads/useFetchInboxChatData'
import { ArchivedChatsList } from './ArchivedChatsList'
import { ArchivedRow } from './ArchivedRow'
import { EditBar } from './EditBar'
import type { InboxEditMode } from './Inbox'
import { InboxChatActionsActionSheet } from './InboxChatActionsActionSheet'
import { InboxEmptyBanner } from './InboxEmptyBanner'
import { InboxSearchChatsList } from './InboxSearchChatsList'
import { hideNewMessageBanner, showNewMessageBanner } from './newMessageBanner'
import { SearchRow } from './SearchRow'
import { clearSelection } from './selection'
import { ThreadList } from './ThreadList'
import { useInboxTutorial } from './useInboxTutorial'
import { useRedirect } from './useRedirect'

/**
 * Taken from the store once, when the module loads, so the fetch hooks receive the same functions
 * on every render.
 */
const { setListingContactRequests, setArchivedListingContactRequests, setShowArchivedChatsList, refreshInbox } =
  InboxContext.getState()

/** A lister may write in any chat: the latest hundred are followed before the user scrolls to them. */
const PAGES_FOLLOWED = 5

type Props = InboxEditMode & { redirectId: Id | string | null | undefined }

export function UserInbox({ redirectId, isInboxInEditMode, setIsInboxInEditMode }: Props) {
  const { t } = useLocalizationContext()
  const { top } = useSafeAreaInsets()
  const threads = useInboxContext((inbox) => inbox.listingContactRequests)
  const selectedCount = useInboxContext((inbox) => inbox.selectedListingContactRequests.length)
  const showArchivedChatsList = useInboxContext((inbox) => inbox.showArchivedChatsList)
  // Holds back only the drawing of the main list; the hooks below run regardless, so messages are
  // followed before the inbox is first looked at.
  const isVisited = useVisited(useIsFocused())
  const [isSearching, setIsSearching] = useState(false)
  const load = useFetchInboxChatData({
    chatType: 'not_archived',
    listingContactRequests: threads,
    setListingContactRequests,
    pagesAtOnce: PAGES_FOLLOWED,
  })
  // They are heard before the user looks at them: a new message brings one back into the inbox.
  const archivedThreads = useInboxContext((inbox) => inbox.archivedListingContactRequests)
  // Loaded here rather than in ArchivedChatsList, which is mounted only while the archive is open.
  const archivedLoad = useFetchInboxChatData({
    chatType: 'archived',
    listingContactRequests: archivedThreads,
    setListingContactRequests: setArchivedListingContactRequests,
    pagesAtOnce: PAGES_FOLLOWED,
  })
  const tutorialThreadId = useInboxTutorial(threads)
  useRedirect(redirectId)
  useBackHandler()
  // The empty list ties following to this component's life: it starts on mount, and the returned
  // function ends it on unmount, for example at sign-out.
  useEffect(followMessages, [])

  const actionSheetRef = useRef<BottomSheetHandle>(null)
  // The ref is empty while edit mode keeps the sheet unmounted, and the call then does nothing.
  // pressThreadActions does not ask for the sheet in that mode; it toggles the selection.
  const showHideInboxActionSheet = (show: boolean) =>
    show ? actionSheetRef.current?.expand() : actionSheetRef.current?.close()

  // Both halves belong together: a selection left behind would keep its rows grey and the heading
  // counting after the checkboxes are gone.
  const endEditMode = () => {
    clearSelection()
    setIsInboxInEditMode(false)
  }
  // Signed out in edit mode, the user would be left without a tab bar.
  const leave = useEffectEvent(endEditMode)
  // Only the cleanup matters here. endEditMode is a new function on each render, so as a
  // dependency it would run the cleanup after every one; the effect event reaches the latest
  // version without being listed.
  useEffect(() => () => leave(), [])

  // Order matters, since later siblings are painted over earlier ones: the search overlay covers
  // the list, and the action sheet comes last so that it can open above the overlay too.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <SearchRow
        isInEditMode={isInboxInEditMode}
        onSearch={() => {
          endEditMode()
          // Must come before the overlay opens, or the previous search's threads would show
          // beneath an empty field.
          InboxContext.getState().setListingContactRequestsForSearching([])
          setIsSearching(true)
        }}
        onEdit={() => (isInboxInEditMode ? endEditMode() : setIsInboxInEditMode(true))}
      />
      <Text role="heading" aria-level={1} style={styles.heading}>
        {selectedCount ? t('commons.n_selected', { value: selectedCount }) : t('commons.messages')}
      </Text>
      {isVisited ? (
        <ThreadList
          threads={threads}
          load={load}
          header={
            <ArchivedRow
              onPress={() => {
                // Besides clearing the selection, this brings the action sheet back, which the
                // archive needs for its own rows.
                endEditMode()
                setShowArchivedChatsList(true)
              }}
            />
          }
          empty={<InboxEmptyBanner />}
          isInEditMode={isInboxInEditMode}
          highlightedId={tutorialThreadId}
          showHideInboxActionSheet={showHideInboxActionSheet}
          onPressBelow={clearSelection}
          onRefresh={() => {
            // The selection holds thread records, so it is dropped before the list is read again
            // and might no longer contain them.
            endEditMode()
            refreshInbox()
          }}
        />
      ) : null}
      <EditBar isShown={isInboxInEditMode} onDone={endEditMode} />

      {showArchivedChatsList ? (
        <ArchivedChatsList
          threads={archivedThreads}
          load={archivedLoad}
          setShowArchivedChatsList={setShowArchivedChatsList}
          showHideInboxActionSheet={showHideInboxActionSheet}
        />
      ) : null}
      {isSearching ? (
        <InboxSearchChatsList
          setShowInboxSearchChatsList={setIsSearching}
          showHideInboxActionSheet={showHideInboxActionSheet}
        />
      ) : null}
      {isInboxInEditMode ? null : (
        <InboxChatActionsActionSheet
          actionSheetRef={actionSheetRef}
          showHideInboxActionSheet={showHideInboxActionSheet}
        />
      )}
    </View>
  )
}

/**
 * Stands outside the component because it needs nothing from a render. startLiveMessages gets the
 * banner function as its callback and returns the way to stop.
 */
function followMessages() {
  const stop = startLiveMessages(showNewMessageBanner)
  return () => {
    stop()
    // Comes after stop, so the source is quiet before the banner is taken down. The banner lies
    // over the navigation and would otherwise outlast this screen.
    hideNewMessageBanner()
    chatClient.leaveAllChannels()
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  heading: { ...TextStyles.heading, paddingHorizontal: Spacings.L, paddingVertical: Spacings.XS },
})
