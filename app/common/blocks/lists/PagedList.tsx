import type { ComponentProps } from 'react'

import type { Id } from '../../../core/records'
import { AnimatedVirtualList } from './AnimatedVirtualList'
import { ListEnd } from './ListEnd'

type ListProps<Item> = Omit<
  ComponentProps<typeof AnimatedVirtualList<Item>>,
  'data' | 'keyExtractor' | 'onEndReached' | 'ListFooterComponent'
>

export type PagedListProps<Item> = ListProps<Item> &
  Pick<ComponentProps<typeof ListEnd>, 'isLoading' | 'hasFailed' | 'emptyTitle' | 'emptyText'> & {
    items: Item[]
    /** Off where all that is listed are advertisements. */
    hasItems?: boolean
    fetchMore?: () => void
    retry: () => void
  }

/** A long list that grows page by page, and says what it waits for, lacks or could not load. */
export function PagedList<Item extends { id: Id | string }>({
  items,
  hasItems,
  isLoading,
  hasFailed,
  fetchMore,
  retry,
  emptyTitle,
  emptyText,
  ...list
}: PagedListProps<Item>) {
  return (
    <AnimatedVirtualList
      {...list}
      data={items}
      keyExtractor={({ id }) => String(id)}
      onEndReached={fetchMore}
      ListFooterComponent={
        <ListEnd
          hasItems={hasItems ?? items.length > 0}
          isLoading={isLoading}
          hasFailed={hasFailed}
          onRetry={retry}
          emptyTitle={emptyTitle}
          emptyText={emptyText}
        />
      }
    />
  )
}
