import type { ReactElement } from 'react'
import type { ScrollHandlerProcessed } from 'react-native-reanimated'

import { AnimatedVirtualList } from '../../common/blocks/lists/AnimatedVirtualList'
import { ListEnd } from '../../common/blocks/lists/ListEnd'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import type { Id, OverseasFilter } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'

export const PAGE_SIZE = 20

type ScrollProps = {
  onScroll: ScrollHandlerProcessed
  /** Kept free above the first card. */
  filterBarOffset: number
}

/** What the search screen hands to either of its lists. */
export type OverseasListProps = ScrollProps & { search_criteria_set: OverseasFilter }

type Props<Item> = ScrollProps & {
  items: Item[]
  renderItem: (row: { item: Item }) => ReactElement
  isLoading: boolean
  hasFailed: boolean
  fetchMore: () => void
  retry: () => void
}

export function OverseasList<Item extends { id: Id }>({
  items,
  renderItem,
  isLoading,
  hasFailed,
  fetchMore,
  retry,
  onScroll,
  filterBarOffset,
}: Props<Item>) {
  const { t } = useLocalizationContext()
  return (
    <AnimatedVirtualList
      data={items}
      renderItem={renderItem}
      keyExtractor={({ id }) => String(id)}
      onScroll={onScroll}
      onEndReached={fetchMore}
      topOffset={filterBarOffset + Spacings.L}
      ListFooterComponent={
        <ListEnd
          hasItems={items.length > 0}
          isLoading={isLoading}
          hasFailed={hasFailed}
          onRetry={retry}
          emptyTitle={t('commons.no_results')}
          emptyText={t('list_views.adjust_filter_message')}
        />
      }
    />
  )
}
