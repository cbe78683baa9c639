/*
 * Loads the sales statistics of a building, a neighbourhood or the whole city and shows a summary
 * with either two charts or a table of regions. The reply is kept as it came, and `readStatistics`
 * turns it into figures during rendering. The summary and both charts share that one result and
 * the flag `isOld`. A failure outranks earlier figures: they are hidden and another try is
 * offered.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import type { TransactionCriteria } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { FailedRow } from '../../blocks/states/FailedRow'
import { useReading } from '../../format/useReading'
import { useLoader } from '../../loading/useLoader'
import { CityRegionStatisticsCard } from '../CityRegionStatisticsCard'
import { CityRegionStatisticsHeading } from '../CityRegionStatisticsHeading'
import { priceHeading, readStatistics } from '../readStatistics'
import { SummaryBox } from '../SummaryBox'
import { fetchTransactionStatistics, type TransactionPlace } from '../TransactionStatistics'
import { useRankingColumns } from '../useRankingColumns'
import { wholeMarketName } from '../wholeMarketName'
import { PriceChart } from './PriceChart'
import { VolumeChart } from './VolumeChart'

type Props = {
  /** The whole city without either. */
  currentValues: TransactionPlace
  transactionCriteria: TransactionCriteria
  /** A table of the city's regions in place of the charts. */
  shouldRenderCityRegionStats?: boolean
  /**
   * Leaves out the gap between the blocks.
   */
  isForLaunchpad?: boolean
}

/** What was paid in a place during a period, how often and how that changed. */
export function TransactionSplitChart({
  currentValues: { building, neighbourhood },
  transactionCriteria,
  shouldRenderCityRegionStats = false,
  isForLaunchpad = false,
}: Props) {
  const reading = useReading()
  const { lastData, isLoading, hasFailed, retry } = useLoader(
    [building?.id, neighbourhood?.id, transactionCriteria, reading.currency, reading.unit],
    async () => {
      // The criteria travel with the record because `transactionCriteria` may have changed while
      // an older reply is still shown.
      const record = await fetchTransactionStatistics({ building, neighbourhood }, transactionCriteria)
      return { record, criteria: transactionCriteria }
    },
  )
  // Until the reply is there, the figures before it stay, faint and under their own headings.
  const shown = hasFailed ? undefined : lastData
  const statistics = shown && readStatistics(shown.record, shown.criteria, reading)
  // False during the first load, when there are no earlier figures and the spinner appears
  // instead.
  const isOld = isLoading && !!statistics
  // Before the first reply and after a failure, the heading is made from the criteria alone.
  const heading = statistics?.heading ?? priceHeading(transactionCriteria, reading)
  const regions = statistics?.transactionCityRegionData ?? []
  // Called even when no table is shown, since a hook has to run on every render; hence the empty
  // list above. `rows` is read by the index of the region, so both must keep the same order.
  const { columns, rows } = useRankingColumns(regions, { price: heading })
  // The title names the new place at once, while the figures below it may still be those of the
  // one before. A building's name goes before its neighbourhood's.
  return (
    <View style={!isForLaunchpad && styles.blocks}>
      <SummaryBox
        title={building?.name ?? neighbourhood?.name ?? wholeMarketName()}
        heading={heading}
        statistics={statistics}
        isOld={isOld}
      />
      {hasFailed ? <FailedRow onRetry={retry} style={styles.failed} /> : null}
      {shouldRenderCityRegionStats && !hasFailed ? (
        <View>
          <CityRegionStatisticsHeading columns={columns} />
          <View style={isOld && styles.old}>
            {regions.map((region, index) => (
              <CityRegionStatisticsCard key={region.id} city_region={region} figures={rows[index]!} />
            ))}
          </View>
        </View>
      ) : null}
      {statistics && !shouldRenderCityRegionStats ? (
        <View style={styles.charts}>
          <PriceChart statistics={statistics} criteria={shown.criteria} isOld={isOld} />
          <VolumeChart statistics={statistics} isOld={isOld} />
        </View>
      ) : null}
      {isLoading && !statistics ? <ActivityIndicator color={AppColors.NAV_BAR_COLOR} style={styles.loading} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  blocks: { gap: Spacings.S },
  failed: { padding: Spacings.L, backgroundColor: AppColors.WHITE },
  charts: { gap: Spacings.XL, padding: Spacings.L, backgroundColor: AppColors.WHITE },
  old: { opacity: 0.35 },
  // As high as the table that follows.
  loading: { height: 330 },
})
