/*
 * Lists threads as InboxChatItem rows and arranges the loading, failure and empty states around
 * them. The threads and the load object come from the caller; scrolling to the end calls
 * load.fetchMore, and a retry calls load.retry. Where the state shows depends on whether rows from
 * an earlier reading are still on screen.
 */
import type { ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { ListEnd } from '../../common/blocks/lists/ListEnd'
import { RefreshControl } from '../../common/blocks/lists/RefreshControl'
import type { Id, ListingContactRequest } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import type { useFetchInboxChatData } from '../threads/useFetchInboxChatData'
import { InboxChatItem } from './InboxChatItem'

type Props = {
  threads: ListingContactRequest[]
  load: ReturnType<typeof useFetchInboxChatData>
  showHideInboxActionSheet: (show: boolean) => void
  header?: ReactElement | null
  /** Said once it is certain that there are no threads. */
  empty: ReactElement
  /** Pulls the list to read it anew. */
  onRefresh?: () => void
  /**
   * Called for a press on the free space under the last row; UserInbox clears the selection with
   * it.
   */
  onPressBelow?: () => void
  isInEditMode?: boolean
  /** The thread that the tutorial points at. */
  highlightedId?: Id
  /** Rows show before it is known what they are about. */
  showsUnknownListings?: boolean
}

const keyOf = ({ id }: ListingContactRequest) => String(id)

/**
 * The rest object row holds the props meant for each InboxChatItem. It is also given as extraData,
 * because FlatList would not redraw its rows for a change in edit mode alone.
 */
export function ThreadList({ threads, load, header, empty, onRefresh, onPressBelow, ...row }: Props) {
  const { bottom } = useSafeAreaInsets()
  const { shouldFetch, hasFailed, pagination } = load
  // True while a list that can be pulled has no pagination yet and is loading or has failed, that
  // is, while its beginning is being read.
  const isReadAnew = Boolean(onRefresh) && !pagination && (shouldFetch || hasFailed)
  const hasItems = threads.length > 0
  // Rows from before the refresh are still shown. If 20 rows are there and the refresh fails, the
  // message and its retry go into the header, not beneath the twentieth row.
  const isFormer = hasItems && isReadAnew

  // Its loading sign is held back while the refresh control already spins, so that the two do not
  // show together.
  const end = (
    <ListEnd
      hasItems={hasItems}
      isLoading={shouldFetch && !(onRefresh && isReadAnew)}
      hasFailed={hasFailed}
      onRetry={load.retry}
    />
  )
  return (
    <FlatList
      data={threads}
      keyExtractor={keyOf}
      extraData={row}
      renderItem={({ item }) => <InboxChatItem listingContactRequest={item} {...row} />}
      // What concerns the rows as a whole stands where it is seen.
      ListHeaderComponent={
        <>
          {header}
          {isFormer ? end : null}
        </>
      }
      ListFooterComponent={
        <>
          {isFormer ? null : end}
          {hasItems || shouldFetch || hasFailed ? null : empty}
          {hasItems ? <Pressable focusable={false} onPress={onPressBelow} style={styles.below} /> : null}
        </>
      }
      ListFooterComponentStyle={styles.rest}
      contentContainerStyle={[styles.content, { paddingBottom: Spacings.TAB_BAR + bottom }]}
      refreshControl={onRefresh && <RefreshControl refreshing={isReadAnew && shouldFetch} onRefresh={onRefresh} />}
      onEndReached={load.fetchMore}
      onEndReachedThreshold={0.1}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.list}
    />
  )
}

/**
 * The growing styles work as a chain: content fills the screen, the footer takes what the rows
 * leave, and the press area fills the footer. That area has no content, so without any one of them
 * it would have no height in a short list.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: AppColors.WHITE },
  content: { flexGrow: 1 },
  rest: { flexGrow: 1 },
  below: { flexGrow: 1 },
})
