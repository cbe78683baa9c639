/*
 * Loads the blocks of an estate, or of one of its phases, and hands the loader to the cards.
 */
import type { Building, City, TransactionCriteria } from '../../core/records'
import { useLoader } from '../loading/useLoader'
import { BuildingTransactionsPages } from './BuildingTransactionsPages'
import { fetchEstateBlocks } from './fetchEstateBlocks'

type Props = {
  building: Building
  /** All blocks of the estate without it. */
  selectedPhaseLevelBuilding?: Building
  city: City
  transactionCriteria: TransactionCriteria
}

/** What was sold in the blocks of an estate. */
export function BuildingsTransactionsChildrenBuildingList({
  building: { id },
  selectedPhaseLevelBuilding: phase,
  city,
  transactionCriteria: { start_date, end_date, comparison },
}: Props) {
  // Only these three fields reach the request and the loader's key; whatever else the criteria
  // hold is left out of both.
  const criteria = { start_date, end_date, comparison }
  const loader = useLoader([id, phase?.id, criteria], () => fetchEstateBlocks(id, phase?.id, criteria))
  return <BuildingTransactionsPages loader={loader} city={city} />
}
