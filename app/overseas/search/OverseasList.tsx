/*
 * Wraps PagedList with what both overseas lists have in common: the gap below the filter bar and
 * the texts for an empty result. It loads nothing itself; the caller hands in items, state and the
 * ways to fetch more or retry.
 */
import type { ScrollHandlerProcessed } from 'react-native-reanimated'

import { PagedList, type PagedListProps } from '../../common/blocks/lists/PagedList'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id, OverseasFilter } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'

/**
 * Both lists ask for pages of this size.
 */
export const PAGE_SIZE = 20

type ScrollProps = {
  onScroll: ScrollHandlerProcessed
  /** Kept free above the first card. */
  filterBarOffset: number
}

/** What the search screen hands to either of its lists. */
export type OverseasListProps = ScrollProps & { search_criteria_set: OverseasFilter }

type Props<Item> = ScrollProps &
  Pick<PagedListProps<Item>, 'items' | 'renderItem' | 'isLoading' | 'hasFailed' | 'fetchMore' | 'retry'>

/**
 * Everything but the offset passes through to PagedList unchanged. The first card starts a further
 * Spacings.L below the filter bar.
 */
export function OverseasList<Item extends { id: Id }>({ filterBarOffset, ...list }: Props<Item>) {
  const { t } = useLocalizationContext()
  return (
    <PagedList
      {...list}
      topOffset={filterBarOffset + Spacings.L}
      emptyTitle={t('commons.no_results')}
      emptyText={t('list_views.adjust_filter_message')}
    />
  )
}
