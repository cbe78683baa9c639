/*
 * Loads sales page by page and draws them in a list that reports its scrolling to the search bar.
 */
import type { ScrollHandlerProcessed } from 'react-native-reanimated'

import { AnimatedVirtualList } from '../../../common/blocks/lists/AnimatedVirtualList'
import { TransactionListEnd } from '../../../common/market/TransactionListEnd'
import { transactionRowOf } from '../../../common/transactions/transactionRowOf'
import { useFetchTransactions } from '../../../common/transactions/useFetchTransactions'
import type { Building, Neighbourhood } from '../../../core/records'

type Props = {
  /**
   * Both are null for the whole market.
   */
  building: Building | null
  neighbourhood: Neighbourhood | null
  onScroll: ScrollHandlerProcessed
  filterTopOffset: number
}

/** The latest registered sales of the chosen place, or of the whole market. */
export function TransactionsListView({ building, neighbourhood, onScroll, filterTopOffset }: Props) {
  // A place that is null leaves its id undefined, so the request names no place. Reaching the end
  // of the list asks for more.
  const list = useFetchTransactions({
    page_size: 10,
    max_page_number: 5,
    building_id: building?.id,
    neighbourhood_id: neighbourhood?.id,
  })
  // A changed key mounts a new list, which resets the scroll position; the loading hook sits
  // outside it and is not mounted anew.
  return (
    <AnimatedVirtualList
      // Another place's list starts at its top.
      key={`${building?.id} ${neighbourhood?.id}`}
      data={list.transactions}
      keyExtractor={({ id }) => String(id)}
      renderItem={transactionRowOf(building)}
      onScroll={onScroll}
      topOffset={filterTopOffset}
      onEndReached={list.fetchMore}
      ListFooterComponent={<TransactionListEnd list={list} />}
    />
  )
}
