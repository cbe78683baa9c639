import type { Building, TransactionRecord } from '../../core/records'
import { TransactionCard } from './TransactionCard'

const linkedRow = ({ item }: { item: TransactionRecord }) => <TransactionCard transaction={item} />
const plainRow = ({ item }: { item: TransactionRecord }) => <TransactionCard transaction={item} showLink={false} />

/** Draws a list's sales. Their buildings' names lead on, unless all are of the very building that the list is for. */
export const transactionRowOf = (building: Building | null | undefined) =>
  !building ||
  building.housing_estate_children_buildings_count ||
  building.parent_building_with_type_phase ||
  building.parent_building_with_type_estate
    ? linkedRow
    : plainRow
