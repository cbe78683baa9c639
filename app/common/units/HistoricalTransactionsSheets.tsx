/*
 * Puts the block sheet, the period sheet and the unit detail sheet on a screen, all driven by the
 * one holder passed in. The state lives in `useHistoricalTransactions`: each sheet reads its open
 * flag or ref from there and writes the choice back through the holder's setters. The period
 * starts as `all`, which isn't among `TIME_PERIODS`, so none of the offered items has its id at
 * first.
 */
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { RadioSelectionFilter } from '../blocks/sheets/RadioSelectionFilter'
import { BuildingUnitDetailOverlay } from './BuildingUnitDetailOverlay'
import { TIME_PERIODS } from './timePeriods'
import { TransactionBlockFilter } from './TransactionBlockFilter'
import type { HistoricalTransactionsHolder } from './useHistoricalTransactions'

const PERIOD_TEXTS = 'transactions.historical_transactions.time_period'

/** What the flats and the buttons above them open. Stands last at the root of the screen that holds them. */
export function HistoricalTransactionsSheets({ holder }: { holder: HistoricalTransactionsHolder }) {
  const { t } = useLocalizationContext()
  // Comes after the hook above, since hooks must run on each render. It also narrows `building`,
  // which is why that prop is passed again after the spread.
  if (!holder.building) return null
  return (
    <>
      <TransactionBlockFilter
        {...holder}
        building={holder.building}
        showOverlay={holder.showBlockFilterInTransactionHistory}
        setShowOverlay={holder.setShowBlockFilterInTransactionHistory}
      />
      <RadioSelectionFilter
        showOverlay={holder.showTimePeriodFilterInHistoricalTransactions}
        setShowOverlay={holder.setShowTimePeriodFilterInHistoricalTransactions}
        type={PERIOD_TEXTS}
        headingText={t(`${PERIOD_TEXTS}.title`)}
        data={TIME_PERIODS.map((id) => ({ id, displayText: t(`${PERIOD_TEXTS}.${id}`) }))}
        selectedItem={holder.selectedTimePeriodInHistoricalTransactions}
        setSelectedItem={holder.setSelectedTimePeriodInHistoricalTransactions}
        customHeight="80%"
      />
      <BuildingUnitDetailOverlay
        buildingUnitDetailRef={holder.buildingUnitDetailRef}
        selectedBuildingUnit={holder.selectedBuildingUnit}
        city={holder.city}
      />
    </>
  )
}
