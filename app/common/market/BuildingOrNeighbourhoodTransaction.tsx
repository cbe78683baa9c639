import { StyleSheet, Text, View } from 'react-native'

import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import type { Building, Neighbourhood, TransactionRecord } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { AnimatedVirtualList } from '../blocks/lists/AnimatedVirtualList'
import { hasOtherBuildings } from '../transactions/hasOtherBuildings'
import { TransactionCard } from '../transactions/TransactionCard'
import { useFetchTransactions } from '../transactions/useFetchTransactions'
import { CriteriaSheets } from './CriteriaSheets'
import { DurationBar } from './DurationBar'
import { TransactionListEnd } from './TransactionListEnd'
import { TransactionSplitChart } from './TransactionSplitChart'
import { useTransactionCriteria } from './useTransactionCriteria'

type Props = { building?: Building; neighbourhood?: Neighbourhood }

const linkedCard = ({ item }: { item: TransactionRecord }) => <TransactionCard transaction={item} />
const plainCard = ({ item }: { item: TransactionRecord }) => <TransactionCard transaction={item} showLink={false} />

/** What was sold in one place: the figures of a period, and the latest sales. */
export function BuildingOrNeighbourhoodTransaction({ building, neighbourhood }: Props) {
  const { t } = useLocalizationContext()
  const holder = useTransactionCriteria(
    { months: 36, comparison: { category: 'period', identifier: 'period' } },
    'HIDE_TRANSACTION_DURATION_ALL_ALERT',
  )
  const list = useFetchTransactions({
    page_size: 10,
    max_page_number: 5,
    building_id: building?.id,
    neighbourhood_id: neighbourhood?.id,
  })
  const place = (building ?? neighbourhood)?.name
  return (
    <View style={styles.tab}>
      <AnimatedVirtualList
        data={list.transactions}
        keyExtractor={({ id }) => String(id)}
        renderItem={!building || hasOtherBuildings(building) ? linkedCard : plainCard}
        ListHeaderComponent={
          <>
            <DurationBar {...holder} />
            <TransactionSplitChart
              currentValues={{ building, neighbourhood }}
              transactionCriteria={holder.transactionCriteria}
            />
            <Text role="heading" aria-level={2} style={styles.title}>
              {t('transactions.transaction_history', { place })}
            </Text>
          </>
        }
        ListFooterComponent={<TransactionListEnd list={list} />}
      />
      <CriteriaSheets holder={holder} categoriesToShow={['period', 'economic_indicators']} />
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: AppColors.WHITE },
  title: { ...TextStyles.title, padding: Spacings.L, paddingBottom: 0 },
})
