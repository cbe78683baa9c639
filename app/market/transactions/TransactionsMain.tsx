/*
 * Holds the four tabs of the market screen and the places that two of them are narrowed to. The
 * route's parameters choose the first tab and the starting place; from then on the tabs read and
 * change the places through the context. The tabs with a search or sheets of their own are also
 * told whether they are in front, so that they can close these when left.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TabPages } from '../../common/blocks/lists/TabPages'
import { TopBar } from '../../common/blocks/screen/TopBar'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { ScreenProps } from '../../core/navigation/RouteParams'
import { useBackHandler } from '../../core/navigation/useBackHandler'
import { AppColors } from '../../core/style/AppColors'
import { TransactionsData } from '../statistics/TransactionsData'
import { TransactionsSummaryTab } from '../statistics/TransactionsSummaryTab'
import { TransactionsList } from './list/TransactionsList'
import { TransactionsEstateRanking } from './ranking/TransactionsEstateRanking'
import { TransactionsMainContext, useChosenPlaces } from './TransactionsMainContext'

/** What the market does: figures, single sales, the estates sold most. */
export function TransactionsMain({ route: { params } }: ScreenProps<'TransactionsMain'>) {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  const places = useChosenPlaces(params)
  useBackHandler()

  const pages = [
    { key: 'summary', title: t('transactions.categories.summary') },
    { key: 'list', title: t('transactions.categories.list') },
    { key: 'estate_ranking', title: t('transactions.categories.estate_ranking') },
    { key: 'data', title: t('transactions.categories.transaction_data') },
  ] as const
  // Gives -1 without a key or with an unknown one, which `Math.max` below turns into 0, the
  // summary; "data" gives 3.
  const first = pages.findIndex(({ key }) => key === params?.initial_route_key)

  // The context has to enclose the pages, as the list and data tabs throw without it.
  return (
    <TransactionsMainContext value={places}>
      <View style={[styles.screen, params?.isTopLevel && { paddingBottom: bottom }]}>
        <TopBar title={t('transactions.transaction')} />
        <TabPages
          pages={pages}
          initialIndex={Math.max(0, first)}
          isScrollable
          isSwipeable={false}
          renderPage={(key, isActive) => {
            // The last return stands for the estate ranking, so a new page needs a branch of its
            // own above it, or it would show the ranking.
            if (key === 'summary') return <TransactionsSummaryTab />
            if (key === 'data') return <TransactionsData active={isActive} />
            if (key === 'list') return <TransactionsList active={isActive} />
            return <TransactionsEstateRanking active={isActive} />
          }}
        />
      </View>
    </TransactionsMainContext>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.WHITE } })
