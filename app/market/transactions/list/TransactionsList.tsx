/*
 * Puts the list of sales under the floating search bar and the menu of found places. The search
 * writes the chosen place into the context, and the list gets it from there on the next render.
 */
import { StyleSheet, View } from 'react-native'

import { useScrollClamp } from '../../../common/scrolling/useScrollClamp'
import { AppColors } from '../../../core/style/AppColors'
import { SearchViewMenu } from '../../search/SearchViewMenu'
import { TRANSACTION_FILTER_BAR_HEIGHT, TransactionSearchBar } from '../../search/TransactionSearchBar'
import { useTransactionSearch } from '../../search/useTransactionSearch'
import { useTransactionsMainContext } from '../TransactionsMainContext'
import { TransactionsListView } from './TransactionsListView'

/** Registered sales, of the whole market or of a place that the user finds by name. */
export function TransactionsList({ active }: { active: boolean }) {
  const places = useTransactionsMainContext()
  // Uses the list page's pair of places, which the data tab doesn't touch. When the tab is no
  // longer active the search ends, but the list stays narrowed.
  const search = useTransactionSearch({
    selectedBuilding: places.selectedListPageBuilding,
    setSelectedBuilding: places.setSelectedListPageBuilding,
    selectedNeighbourhood: places.selectedListPageNeighbourhood,
    setSelectedNeighbourhood: places.setSelectedListPageNeighbourhood,
    active,
  })
  const { scrollClamp, onScroll } = useScrollClamp(TRANSACTION_FILTER_BAR_HEIGHT)
  // List, menu and bar share one offset, so that rows and found places both begin below the bar.
  return (
    <View style={styles.tab}>
      <TransactionsListView
        building={places.selectedListPageBuilding}
        neighbourhood={places.selectedListPageNeighbourhood}
        onScroll={onScroll}
        filterTopOffset={TRANSACTION_FILTER_BAR_HEIGHT}
      />
      <SearchViewMenu search={search} filterTopOffset={TRANSACTION_FILTER_BAR_HEIGHT} />
      <TransactionSearchBar search={search} scrollClamp={scrollClamp} />
    </View>
  )
}

/**
 * Without the hidden overflow the bar would show above the tab while it slides away.
 */
const styles = StyleSheet.create({ tab: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.WHITE } })
