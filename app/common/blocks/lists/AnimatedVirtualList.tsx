import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type ReactElement, type Ref, type RefObject, useRef } from 'react'
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated'

import { RowContext } from './RowContext'

// Rows only join at the end. Kept in view, the first row of a former search would scroll the next one away from its top.
const FREE_POSITION = { disabled: true }

type ListProps<Item> = Omit<
  FlashListProps<Item>,
  'onScroll' | 'style' | 'contentContainerStyle' | 'progressViewOffset' | 'horizontal'
>

type Props<Item> = ListProps<Item> & {
  ref?: RefObject<FlashListRef<Item> | null>
  /** Runs apart from the logic thread, for every scroll event. */
  onScroll?: ScrollHandlerProcessed
  /** Kept free above the first row, for a bar that floats over the list. */
  topOffset?: number
  /** Kept free below the last row. */
  bottomOffset?: number
}

type AnimatedList = <Item>(
  props: ListProps<Item> &
    Pick<Props<Item>, 'onScroll'> &
    Pick<FlashListProps<Item>, 'contentContainerStyle' | 'progressViewOffset'> & { ref: Ref<FlashListRef<Item>> },
) => ReactElement

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as unknown as AnimatedList

/**
 * The app's long list: rows are recycled among items of one `getItemType`, so a row keeps no state of
 * its own between items. `renderItem` must stay the same function while nothing it reads changes.
 */
export function AnimatedVirtualList<Item>({
  ref,
  topOffset = 0,
  bottomOffset = 0,
  onEndReached,
  renderItem,
  keyExtractor,
  ...props
}: Props<Item>) {
  const ownRef = useRef<FlashListRef<Item>>(null)
  const list = ref ?? ownRef
  // Built under another screen, a browser's list has no height yet, and so seems to be at its end for ever.
  const loadMore = () => {
    if (list.current?.getWindowSize().height) onEndReached?.()
  }
  const renderRow: typeof renderItem = (row) => (
    <RowContext value={keyExtractor?.(row.item, row.index)}>{renderItem?.(row)}</RowContext>
  )
  return (
    <AnimatedFlashList<Item>
      ref={list}
      scrollEventThrottle={16}
      onEndReachedThreshold={0.1}
      maintainVisibleContentPosition={FREE_POSITION}
      {...props}
      renderItem={renderRow}
      keyExtractor={keyExtractor}
      onEndReached={loadMore}
      contentContainerStyle={{ paddingTop: topOffset, paddingBottom: bottomOffset }}
      progressViewOffset={topOffset}
    />
  )
}
