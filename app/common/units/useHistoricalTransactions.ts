/*
 * Holds the state that the list of flats and its sheets share: the chosen phase and block, the
 * period, the selected unit and which sheets are open. Choosing a block changes the loader's key,
 * which is what asks for that block's units; phase and period play no part in loading. What has
 * been loaded is handed out apart from what has been chosen, because the two differ while a new
 * block is on its way.
 */
import { useRef, useState } from 'react'

import type { Building, City, RealEstateUnit } from '../../core/records'
import type { BottomSheetHandle } from '../blocks/sheets/BottomSheet'
import { useLoader } from '../loading/useLoader'
import { fetchUnits } from './fetchUnits'
import { startOf, type TimePeriod } from './timePeriods'

/** An estate's first block; a building without blocks stands for itself. */
export function firstBlockOf(building: Building) {
  const phases = building.housing_estate_phase_level_children_buildings ?? []
  // Prefers a phase that has blocks, so that the start isn't an empty one; if none has, the first
  // phase is taken all the same.
  const phase = phases.find(({ block_level_children_buildings: blocks }) => blocks?.length) ?? phases[0]
  const block =
    phase?.block_level_children_buildings?.[0] ?? building.housing_estate_block_level_children_buildings?.[0]
  // With no phases or no blocks the building fills the gap, so neither result is ever undefined.
  return { phase: phase ?? building, block: block ?? building }
}

/**
 * The block whose flats are shown with their prices, and what opens the sheets that change it:
 * `BuildingHistoricalTransactions` shows the flats, `HistoricalTransactionsSheets` stands last at the screen's root.
 */
export function useHistoricalTransactions(building: Building | undefined, city: City) {
  // Worked out on the first render only: later ones keep the reader's choice instead of going back
  // to the first block.
  const [first] = useState(() => (building ? firstBlockOf(building) : undefined))
  const [selectedPhaseInHistoricalTransactions, setSelectedPhaseInHistoricalTransactions] = useState(first?.phase)
  const [block, setSelectedBlockInHistoricalTransactions] = useState(first?.block)
  // Code and start are kept in one state so that they can't disagree.
  const [period, setPeriod] = useState<{ code: TimePeriod; start?: Date }>({ code: 'all' })
  const [selectedBuildingUnit, setSelectedBuildingUnit] = useState<RealEstateUnit>()
  const [showBlockFilterInTransactionHistory, setShowBlockFilterInTransactionHistory] = useState(false)
  const [showTimePeriodFilterInHistoricalTransactions, setShowTimePeriodFilterInHistoricalTransactions] =
    useState(false)
  const buildingUnitDetailRef = useRef<BottomSheetHandle>(null)

  // The block is returned along with its units, so that `shownBlock` names the one the units
  // belong to even after another has been chosen. Units whose floor is null or missing are left
  // out; an empty floor passes.
  const loader = useLoader(block?.id, async () => ({
    block,
    units: block ? (await fetchUnits(block.id)).filter(({ floor }) => floor != null) : [],
  }))
  return {
    building,
    city,
    /** Those of the block before until the chosen one's arrive. */
    unit_data: loader.lastData?.units,
    shownBlock: loader.lastData?.block,
    loadingUnit: loader.isLoading,
    hasFailed: loader.hasFailed,
    retry: loader.retry,
    shouldShowBlockFilter: Boolean(
      building?.housing_estate_phase_level_children_buildings?.length ||
      building?.housing_estate_block_level_children_buildings?.length,
    ),
    selectedPhaseInHistoricalTransactions,
    setSelectedPhaseInHistoricalTransactions,
    selectedBlockInHistoricalTransactions: block,
    setSelectedBlockInHistoricalTransactions,
    selectedTimePeriodInHistoricalTransactions: period.code,
    timePeriodStartDate: period.start,
    // The start is reckoned once, when the period is chosen, and so stays the same date between
    // renders. Choosing the same period again returns the old state, start included.
    setSelectedTimePeriodInHistoricalTransactions: (code: TimePeriod) =>
      setPeriod((last) => (code === last.code ? last : { code, start: startOf(code, new Date()) })),
    selectedBuildingUnit,
    setSelectedBuildingUnit,
    showBlockFilterInTransactionHistory,
    setShowBlockFilterInTransactionHistory,
    showTimePeriodFilterInHistoricalTransactions,
    setShowTimePeriodFilterInHistoricalTransactions,
    buildingUnitDetailRef,
    // Does nothing while the detail sheet isn't mounted, as the ref is null then.
    showBuildingUnitDetail(show: boolean) {
      if (show) buildingUnitDetailRef.current?.expand()
      else buildingUnitDetailRef.current?.close()
    },
  }
}

/**
 * Taken from the hook itself, so a member added to its result reaches the sheets without a second
 * declaration.
 */
export type HistoricalTransactionsHolder = ReturnType<typeof useHistoricalTransactions>
