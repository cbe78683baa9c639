/*
 * Presents the blocks of an estate or of one phase as a check list, by mapping building props onto
 * the general CheckList. It holds no state: the selected ids and their setter belong to the
 * caller.
 */
import type { Setter } from '../../core/stores/createSharedState'
import type { Building, Id } from '../../core/records'
import { CheckList } from '../selection/CheckList'

type Props = {
  applicableBlockBuildings: readonly Building[]
  /** The phase that the blocks belong to; selected along with all of them. */
  applicablePhaseBuilding?: Building
  selectedBuildingIds: readonly Id[]
  setSelectedBuildingIds: Setter<Id[]>
  renderAsSecondaryList?: boolean
  allLabel?: string
}

/**
 * The phase's id is passed as a list of one companion; without a phase, companions stays
 * undefined, as for an estate that has blocks but no phases.
 */
export const BlockButtonList = ({
  applicableBlockBuildings,
  applicablePhaseBuilding,
  selectedBuildingIds,
  setSelectedBuildingIds,
  renderAsSecondaryList,
  allLabel = 'all',
}: Props) => (
  <CheckList
    items={applicableBlockBuildings}
    selectedIds={selectedBuildingIds}
    setSelectedIds={setSelectedBuildingIds}
    allLabel={allLabel}
    companions={applicablePhaseBuilding && [applicablePhaseBuilding.id]}
    isSecondary={renderAsSecondaryList}
  />
)
