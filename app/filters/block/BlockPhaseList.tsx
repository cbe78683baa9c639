/*
 * Lists an estate's phases as folding groups, each with a check list of its blocks. All groups
 * work on the same list of selected ids, owned by the caller, while the folding is local state
 * that has no effect on the selection.
 */
import { useState } from 'react'

import { FoldingGroup } from '../../common/blocks/lists/FoldingGroup'
import { SearchCriteriaHelpers } from '../../common/criteria/SearchCriteriaHelpers'
import type { Setter } from '../../core/stores/createSharedState'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Building, Id } from '../../core/records'
import { toggleId } from '../selection/idSelection'
import { BlockButtonList } from './BlockButtonList'

type Props = {
  applicablePhaseBuildings: readonly Building[]
  selectedBuildingIds: readonly Id[]
  setSelectedBuildingIds: Setter<Id[]>
}

export function BlockPhaseList({ applicablePhaseBuildings, selectedBuildingIds, setSelectedBuildingIds }: Props) {
  const { t } = useLocalizationContext()
  // Holds the folded phases instead of the expanded ones, so every group starts open, including
  // that of a phase that appears later.
  const [foldedPhaseIds, setFoldedPhaseIds] = useState<Id[]>([])
  return applicablePhaseBuildings.map((phase) => {
    // A phase without block children still gets its group, with an empty list of blocks and the
    // label for the whole phase. The count on the group is taken against these blocks, so ids
    // selected in other phases don't belong to it.
    const blocks = phase.block_level_children_buildings ?? []
    return (
      <FoldingGroup
        key={phase.id}
        name={phase.name}
        count={SearchCriteriaHelpers.matching_ids_in_object_array_count(selectedBuildingIds, blocks)}
        isExpanded={!foldedPhaseIds.includes(phase.id)}
        onToggle={() => setFoldedPhaseIds((ids) => toggleId(ids, phase.id))}
      >
        <BlockButtonList
          applicableBlockBuildings={blocks}
          applicablePhaseBuilding={phase}
          selectedBuildingIds={selectedBuildingIds}
          setSelectedBuildingIds={setSelectedBuildingIds}
          renderAsSecondaryList
          allLabel={t('filters.neighbourhoods.all_territory', { territory_name: phase.name })}
        />
      </FoldingGroup>
    )
  })
}
