/*
 * Shows what the flats of a block were sold for: filter buttons and an order switch on top, and
 * below them a retry row, the grid of flats or a text for no data. The holder passed as props owns
 * the data, the filters and the selected unit; only the order is kept here. A press on a cell
 * hands the unit to the holder and asks for its detail, while the filter buttons only ask for
 * their pickers to open.
 */
import { useDeferredValue, useState } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { RealEstateUnit } from '../../core/records'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { FilterButton } from '../blocks/buttons/FilterButton'
import { BusyLayer } from '../blocks/states/BusyLayer'
import { FailedRow } from '../blocks/states/FailedRow'
import { noDataYet } from '../format/noDataYet'
import { useReading } from '../format/useReading'
import { FloorGrid } from './FloorGrid'
import { OrderSwitch } from './OrderSwitch'
import { SaleableAreaNote } from './SaleableAreaNote'
import { type TransactionFilterType, unitCell } from './unitCell'
import type { HistoricalTransactionsHolder } from './useHistoricalTransactions'

/** A block's flats with what was paid for them. */
export function BuildingHistoricalTransactions({
  city,
  unit_data = [],
  shownBlock,
  loadingUnit,
  hasFailed,
  retry,
  shouldShowBlockFilter,
  selectedPhaseInHistoricalTransactions: phase,
  selectedBlockInHistoricalTransactions: block,
  selectedTimePeriodInHistoricalTransactions: period,
  timePeriodStartDate,
  selectedBuildingUnit,
  setSelectedBuildingUnit,
  showBuildingUnitDetail,
  showBlockFilterInTransactionHistory,
  setShowBlockFilterInTransactionHistory,
  showTimePeriodFilterInHistoricalTransactions,
  setShowTimePeriodFilterInHistoricalTransactions,
}: HistoricalTransactionsHolder) {
  const { t } = useLocalizationContext()
  // Follows the window, also when it is turned: at a height of 800 the grid takes up to 0.45 * 800
  // = 360 and scrolls inside that.
  const { height } = useWindowDimensions()
  const reading = useReading()
  const [order, setOrder] = useState<TransactionFilterType>('latest_first')
  // The cells follow when they are ready; the switch doesn't wait for hundreds of them.
  const transactionFilterType = useDeferredValue(order)
  // Reads the deferred order. With order itself, the cells would be worked out in the same render
  // as the switch and hold it up.
  const cellOf = (unit: RealEstateUnit) => unitCell(unit, { transactionFilterType, timePeriodStartDate, city }, reading)
  // The selected unit also places the grid's selection frame, so it is set here together with
  // opening the detail.
  const open = (unit: RealEstateUnit) => {
    setSelectedBuildingUnit(unit)
    showBuildingUnitDetail(true)
  }
  // A failure is tested first and so hides units that are still in hand. While loading, such units
  // stay drawn, and without them the text is empty, so that missing data isn't announced before
  // the reply is in. The key gives another block a new grid, which starts unscrolled and is built
  // up from its first lot again.
  return (
    <View style={styles.section}>
      <View style={styles.controls}>
        <View style={styles.filters}>
          <FilterButton
            lines={2}
            label={block?.name || t('commons.block')}
            isOpen={showBlockFilterInTransactionHistory}
            isApplied={Boolean(phase && block)}
            disabled={!shouldShowBlockFilter}
            onPress={() => setShowBlockFilterInTransactionHistory(true)}
          />
          <FilterButton
            lines={2}
            label={t(`transactions.historical_transactions.time_period.${period}`)}
            isOpen={showTimePeriodFilterInHistoricalTransactions}
            isApplied={period !== 'all'}
            onPress={() => setShowTimePeriodFilterInHistoricalTransactions(true)}
          />
        </View>
        <OrderSwitch order={order} setOrder={setOrder} />
      </View>
      {hasFailed ? (
        <FailedRow onRetry={retry} style={styles.failed} />
      ) : unit_data.length > 0 ? (
        <>
          <SaleableAreaNote />
          <FloorGrid
            key={shownBlock?.id}
            units={unit_data}
            cellOf={cellOf}
            selectedId={selectedBuildingUnit?.id}
            onPress={open}
            style={{ maxHeight: height * 0.45 }}
          />
        </>
      ) : (
        <Text style={styles.empty}>{loadingUnit ? '' : t(noDataYet(reading.locale))}</Text>
      )}
      <BusyLayer isBusy={loadingUnit} />
    </View>
  )
}

/**
 * The padding of empty holds the section open while its text is still ''.
 */
const styles = StyleSheet.create({
  section: { gap: Spacings.S },
  controls: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  filters: { flexDirection: 'row', gap: Spacings.S },
  failed: { padding: Spacings.L },
  empty: { ...TextStyles.secondary, paddingVertical: Spacings.XXXL, textAlign: 'center' },
})
