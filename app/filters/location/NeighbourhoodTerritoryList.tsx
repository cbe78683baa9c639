/*
 * Lists the neighbourhoods of one territory. Without regions it is a single check list; with
 * regions it is a row for the whole territory followed by a folding group per region. Selection
 * comes from the neighbourhood context, while the folded state lives in a separate shared store,
 * so folding a group leaves the selection alone.
 */
import { use } from 'react'
import { ScrollView } from 'react-native'

import { FoldingGroup } from '../../common/blocks/lists/FoldingGroup'
import { SearchCriteriaHelpers } from '../../common/criteria/SearchCriteriaHelpers'
import { useHiddenRegionsContext } from '../../core/stores/HiddenRegionsContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { CityRegion, Neighbourhood } from '../../core/records'
import { AllRow } from '../selection/AllRow'
import { toggleId } from '../selection/idSelection'
import { neighbourhoodsIn } from './cityRegions'
import { NeighbourhoodButtonList } from './NeighbourhoodButtonList'
import { NeighbourhoodSelectionContext } from './NeighbourhoodSelectionContext'

type Props = {
  territory: CityRegion
  applicableNeighbourhoods: readonly Neighbourhood[]
  applicableRegions: readonly CityRegion[]
}

export function NeighbourhoodTerritoryList({ territory, applicableNeighbourhoods, applicableRegions }: Props) {
  const { t } = useLocalizationContext()
  const { selectedNeighbourhoodIds, setSelectedNeighbourhoodIds } = use(NeighbourhoodSelectionContext)
  // Holds the folded regions, not the open ones. A region that is missing from the list is
  // therefore expanded, and an empty list shows each group open.
  const hiddenRegionIds = useHiddenRegionsContext((state) => state.hiddenRegionIds)
  const setHiddenRegionIds = useHiddenRegionsContext((state) => state.setHiddenRegionIds)
  const allOf = ({ name }: CityRegion) => t('filters.neighbourhoods.all_territory', { territory_name: name })

  // With no regions to group by, the check list's own "all" row takes the territory's name, so no
  // separate AllRow is needed.
  if (applicableRegions.length === 0) {
    return (
      <ScrollView>
        <NeighbourhoodButtonList applicableNeighbourhoods={applicableNeighbourhoods} allLabel={allOf(territory)} />
      </ScrollView>
    )
  }
  // The first row acts on the ids of the whole territory, the "all" row within each group only on
  // those of its region. Both write to the same selection, so they stay in step.
  return (
    <ScrollView>
      <AllRow
        label={allOf(territory)}
        ids={applicableNeighbourhoods.map(({ id }) => Number(id))}
        selectedIds={selectedNeighbourhoodIds}
        setSelectedIds={setSelectedNeighbourhoodIds}
      />
      {applicableRegions.map((region) => {
        // Limits the region to what is on offer, so its list and the count in its header cover the
        // same neighbourhoods.
        const neighbourhoods = neighbourhoodsIn(region, applicableNeighbourhoods)
        return (
          <FoldingGroup
            key={region.id}
            name={region.name}
            count={SearchCriteriaHelpers.matching_ids_in_object_array_count(selectedNeighbourhoodIds, neighbourhoods)}
            isExpanded={!hiddenRegionIds.includes(region.id)}
            onToggle={() => setHiddenRegionIds((ids) => toggleId(ids, region.id))}
          >
            <NeighbourhoodButtonList
              applicableNeighbourhoods={neighbourhoods}
              allLabel={allOf(region)}
              renderAsSecondaryList
            />
          </FoldingGroup>
        )
      })}
    </ScrollView>
  )
}
