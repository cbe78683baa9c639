/*
 * Shows charts of the market for a chosen period and place, under a floating search bar. The place
 * lives in the context above the tabs: the search writes it there, and both charts read it back on
 * the next render. The period and the comparison live in one holder, shared by the duration bar,
 * the charts and the sheets.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'

import { TransactionPieChart } from '../../common/market/charts/TransactionPieChart'
import { TransactionSplitChart } from '../../common/market/charts/TransactionSplitChart'
import { CriteriaSheets } from '../../common/market/criteria/CriteriaSheets'
import { DurationBar } from '../../common/market/criteria/DurationBar'
import { useTransactionCriteria } from '../../common/market/criteria/useTransactionCriteria'
import { DataDisclaimer } from '../../common/market/DataDisclaimer'
import { useScrollClamp } from '../../common/scrolling/useScrollClamp'
import { AppColors } from '../../core/style/AppColors'
import { SearchViewMenu } from '../search/SearchViewMenu'
import { TRANSACTION_FILTER_BAR_HEIGHT, TransactionSearchBar } from '../search/TransactionSearchBar'
import { useTransactionSearch } from '../search/useTransactionSearch'
import { useTransactionsMainContext } from '../transactions/TransactionsMainContext'

/** How prices and sales ran over time, in the whole market or a place that the user finds by name. */
export function TransactionsData({ active }: { active: boolean }) {
  const places = useTransactionsMainContext()
  const { selectedDataPageBuilding: building, selectedDataPageNeighbourhood: neighbourhood } = places
  // Wired to the data page's pair of places, so narrowing this tab leaves the list tab as it is.
  const search = useTransactionSearch({
    selectedBuilding: building,
    setSelectedBuilding: places.setSelectedDataPageBuilding,
    selectedNeighbourhood: neighbourhood,
    setSelectedNeighbourhood: places.setSelectedDataPageNeighbourhood,
    active,
  })
  // Opens on twelve months, compared by period. The charts and the sheets need this same holder,
  // or a choice made in a sheet would not reach the charts.
  const holder = useTransactionCriteria(
    { months: 12, comparison: { category: 'period', identifier: 'period' } },
    'HIDE_TRANSACTION_ALERT',
  )
  // The handler belongs to the scroll view and the value to the search bar; both must come from
  // the same call for the bar to follow this page.
  const { scrollClamp, onScroll } = useScrollClamp(TRANSACTION_FILTER_BAR_HEIGHT)
  // The sheets stand outside the inner page, which holds all that scrolls or floats below them.
  return (
    <View style={styles.tab}>
      <View style={styles.page}>
        <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16} contentContainerStyle={styles.content}>
          <DurationBar {...holder} />
          <TransactionSplitChart
            currentValues={{ building, neighbourhood }}
            transactionCriteria={holder.transactionCriteria}
          />
          <TransactionPieChart
            currentValues={{ building, neighbourhood }}
            transactionCriteria={holder.transactionCriteria}
          />
          <DataDisclaimer />
        </Animated.ScrollView>
        <SearchViewMenu search={search} filterTopOffset={TRANSACTION_FILTER_BAR_HEIGHT} />
        <TransactionSearchBar search={search} scrollClamp={scrollClamp} />
      </View>
      <CriteriaSheets holder={holder} categoriesToShow={['period', 'economic_indicators']} />
    </View>
  )
}

/**
 * The hidden overflow cuts off the bar as it slides out at the top. With its own `zIndex` the page
 * keeps the levels 1 and 2 of the menu and the bar to itself, so they don't compete with the
 * sheets.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 },
  // The sheets rise over the search bar, too.
  page: { flex: 1, zIndex: 0 },
  content: { paddingTop: TRANSACTION_FILTER_BAR_HEIGHT },
})
