/*
 * Stacks the controls for period and price, the chart with its regions and the disclaimer. The
 * controls and the chart share one holder, so a choice made above shows in the chart.
 */
import { StyleSheet, View } from 'react-native'

import { AppColors } from '../../core/style/AppColors'
import { TransactionSplitChart } from './charts/TransactionSplitChart'
import { DurationBar } from './criteria/DurationBar'
import { TransactionPriceSwitch } from './criteria/TransactionPriceSwitch'
import type { CriteriaHolder } from './criteria/useTransactionCriteria'
import { DataDisclaimer } from './DataDisclaimer'

type Props = {
  /** Its sheets (`CriteriaSheets`) stand at the root of the screen. */
  holder: CriteriaHolder
  /**
   * Leaves the view above the chart without its grey band of 8, and is passed on to the chart.
   */
  isForLaunchpad?: boolean
}

/**
 * Kept outside the component so that the chart gets the same object on every render; a new one
 * each time would set off whatever depends on its identity.
 */
const WHOLE_CITY = {}

/** What the city's market did: in all, and region by region. */
export const TransactionsSummary = ({ holder, isForLaunchpad = false }: Props) => (
  <View>
    <DurationBar {...holder} />
    <TransactionPriceSwitch {...holder} />
    <View style={!isForLaunchpad && styles.gap} />
    <TransactionSplitChart
      shouldRenderCityRegionStats
      currentValues={WHOLE_CITY}
      transactionCriteria={holder.transactionCriteria}
      isForLaunchpad={isForLaunchpad}
    />
    <DataDisclaimer />
  </View>
)

const styles = StyleSheet.create({ gap: { height: 8, backgroundColor: AppColors.GRAY_FOR_BODY_BACKGROUND2 } })
