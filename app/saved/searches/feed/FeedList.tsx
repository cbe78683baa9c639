/*
 * Shows the loaded listings and keeps track of how far up the user has read. On load, place
 * scrolls to the border between unseen and seen rows; until that is done, neither reading nor the
 * loading of newer rows starts. From then on noteRowInView turns the first row in view into a
 * reading position, and loadNewer adds a page above when the start is reached. Row positions are
 * counted with notLoadedCount, the unseen listings that lie above the first loaded row.
 */
import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native'

import { AnimatedVirtualList } from '../../../common/blocks/lists/AnimatedVirtualList'
import { ListEnd } from '../../../common/blocks/lists/ListEnd'
import type { ListingItem } from '../../../common/listings/useFetchListingsData'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { PAGE_SIZE } from './createFeedLoader'
import { FeedRow } from './FeedRow'
import { NewestButton } from './NewestButton'
import { firstRowInView, separatorAbove } from './reading'
import { SETTLING, type useFeedScroll } from './useFeedScroll'
import type { useFetchNewListings } from './useFetchNewListings'
import type { useReadingProgress } from './useReadingProgress'

/** Rows that come in above leave the row being read where it is. */
const KEEP_POSITION = {}
const VIEWED = { itemVisiblePercentThreshold: 90, minimumViewTime: 100 }

const SETTLED = SETTLING + 50

/** How much of the last unseen card is left above the seen ones, to say that there is more. */
const PEEK = 0.3

type Props = {
  feed: ReturnType<typeof useFetchNewListings>
  reading: ReturnType<typeof useReadingProgress>
  scroll: ReturnType<typeof useFeedScroll>
  headerHeight: number
  /** The list stands where the user stopped reading. */
  onPlaced: () => void
  onShowNewest: () => void
}

export function FeedList({ feed, reading, scroll, headerHeight, onPlaced, onShowNewest }: Props) {
  const { width } = useWindowDimensions()
  const list = useRef<FlashListRef<ListingItem>>(null)
  const [isPlaced, setIsPlaced] = useState(false)
  const { items, unseenCount, notLoadedCount } = feed
  const topOffset = headerHeight + Spacings.L

  const place = async () => {
    // Index of the first seen row: with 25 unseen and 16 not loaded, 9 unseen rows are loaded and
    // the first seen one is row 9.
    const firstSeen = unseenCount - notLoadedCount
    if (firstSeen > 0) {
      const index = Math.min(firstSeen, items.length - 1)
      const cardHeight = ((width - 2 * Spacings.L) * 9) / 16 + 120
      // For a card of 300, the first seen row is put 90 below topOffset, which leaves about 90 for
      // the unseen card above it. If no seen row is loaded, index is the last unseen row itself,
      // put at -210 so that its lowest 90 show.
      const shown = index === firstSeen ? PEEK * cardHeight : (PEEK - 1) * cardHeight
      await list.current?.scrollToIndex({ index, viewOffset: -topOffset - shown, animated: false })
    }
    scroll.endPlacing()
    setIsPlaced(true)
    onPlaced()
    // Viewability changes that came before placing were ignored, so the row now in view is noted
    // here.
    noteRowInView()
  }

  const noteRowInView = () => {
    if (!list.current) return
    const { current } = list
    // Row layouts are counted from the first item, so what lies above that item is taken off the
    // scroll offset.
    const scrolled = current.getAbsoluteLastScrollOffset() - current.getFirstItemOffset()
    const rows = items.map((_, index) => {
      const layout = current.getLayout(index)
      return layout && { top: layout.y - scrolled, height: layout.height }
    })
    const index = firstRowInView(rows, current.getWindowSize().height)
    // firstRowInView gives -1 when no row qualifies; items[-1] is undefined and nothing is noted.
    const item = items[index]
    // Rows further down have been seen before.
    if (item) reading.readUpTo(Math.min(notLoadedCount + index, unseenCount), item.listing.logical_posted_at)
  }

  const loadNewer = async () => {
    if (!isPlaced || !notLoadedCount || scroll.isPrepending.get()) return
    await feed.fetchNew()
    reading.report()
  }
  // The list tells of its start only once, which a quick reader reaches while the rows above still settle.
  const loadAtStart = useEffectEvent(() => {
    if (list.current && list.current.getAbsoluteLastScrollOffset() <= 0) void loadNewer()
  })
  useEffect(() => {
    // A change of items clears the timer and starts it again, so the check runs once the rows have
    // stayed unchanged for SETTLED milliseconds.
    const timer = setTimeout(loadAtStart, SETTLED)
    return () => clearTimeout(timer)
  }, [items])

  return (
    <>
      <AnimatedVirtualList
        ref={list}
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <FeedRow item={item} separator={separatorAbove(index, unseenCount, notLoadedCount)} />
        )}
        extraData={notLoadedCount}
        maintainVisibleContentPosition={KEEP_POSITION}
        onLoad={() => void place()}
        onScroll={scroll.onScroll}
        onViewableItemsChanged={() => {
          // Before placing, the rows at the top of the list would count as read, and readUpTo
          // takes nothing back.
          if (isPlaced) noteRowInView()
        }}
        viewabilityConfig={VIEWED}
        onStartReached={() => void loadNewer()}
        onStartReachedThreshold={0.01}
        onEndReached={feed.fetchOld}
        topOffset={topOffset}
        bottomOffset={Spacings.S}
        // As high while the last newer listings come in, or the rows would move.
        ListHeaderComponent={
          <View style={unseenCount > PAGE_SIZE ? styles.moreAbove : null}>
            {feed.isLoadingNew ? <ActivityIndicator color={AppColors.NAV_BAR_COLOR} /> : null}
          </View>
        }
        ListFooterComponent={
          <ListEnd hasItems isLoading={feed.isLoadingOld} hasFailed={feed.hasOldFailed} onRetry={feed.fetchOld} />
        }
      />
      <NewestButton
        isShown={isPlaced && (notLoadedCount > 0 || scroll.isAway)}
        hasReachedNewest={reading.hasReachedNewest}
        top={topOffset + (feed.isLoadingNew ? 52 : 0)}
        scrollClamp={scroll.scrollClamp}
        onPress={() => {
          if (reading.hasReachedNewest) list.current?.scrollToOffset({ offset: 0, animated: true })
          else onShowNewest()
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  moreAbove: { height: 52, justifyContent: 'center' },
})
