/*
 * Lists the school areas of one territory in one of three layouts. Districts come as a single list
 * under a row for the territory, nets without regions as a plain check list, and nets with regions
 * as a folding group per region. The order of the checks matters, as the district case applies
 * with or without regions. Selection comes from context and the folded regions from a shared
 * store.
 */
import { use } from 'react'
import { ScrollView } from 'react-native'

import { FoldingGroup } from '../../common/blocks/lists/FoldingGroup'
import { SearchCriteriaHelpers } from '../../common/criteria/SearchCriteriaHelpers'
import { useHiddenRegionsContext } from '../../core/stores/HiddenRegionsContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { CityRegion, SchoolCatchmentArea } from '../../core/records'
import { AllRow } from '../selection/AllRow'
import { toggleId } from '../selection/idSelection'
import { schoolAreasIn } from './schoolAreas'
import { SchoolCatchmentAreaSelectionContext } from './SchoolCatchmentAreaSelectionContext'
import { SchoolCatchmentAreasList } from './SchoolCatchmentAreasList'

type Props = {
  territory: CityRegion
  applicableRegions: readonly CityRegion[]
  applicableCitySchoolCatchmentAreas: readonly SchoolCatchmentArea[]
  /** Shows districts in one list; regions have no headers then, and none is folded away. */
  hideRegionDropdown?: boolean
}

export function SchoolCatchmentAreasTerritoryList({
  territory,
  applicableRegions,
  applicableCitySchoolCatchmentAreas,
  hideRegionDropdown = false,
}: Props) {
  const { t } = useLocalizationContext()
  const { selectedCitySchoolCatchmentAreaIds, setSelectedCitySchoolCatchmentAreaIds } = use(
    SchoolCatchmentAreaSelectionContext,
  )
  // Kept apart from the hidden regions of the neighbourhood lists, so folding a region here does
  // not fold it there. As there, an id in the list means folded.
  const hiddenRegionIds = useHiddenRegionsContext((state) => state.hiddenCitySchoolRegionIds)
  const setHiddenRegionIds = useHiddenRegionsContext((state) => state.setHiddenCitySchoolRegionIds)
  const allOf = ({ name }: CityRegion) => t('filters.neighbourhoods.all_territory', { territory_name: name })

  const hasRegions = applicableRegions.length > 0
  if (hideRegionDropdown) {
    // Areas are matched to the child regions if there are any, otherwise to the territory itself.
    const areas = schoolAreasIn(hasRegions ? applicableRegions : [territory], applicableCitySchoolCatchmentAreas)
    // The AllRow is needed because SchoolCatchmentAreasList leaves out its own "all" row for
    // districts. With regions present the districts are drawn as a secondary list beneath it.
    return (
      <ScrollView>
        <AllRow
          label={allOf(territory)}
          ids={areas.map(({ id }) => Number(id))}
          selectedIds={selectedCitySchoolCatchmentAreaIds}
          setSelectedIds={setSelectedCitySchoolCatchmentAreaIds}
        />
        <SchoolCatchmentAreasList
          applicableCitySchoolCatchmentAreas={areas}
          renderAsSecondaryList={hasRegions}
          hideRegionDropdown
        />
      </ScrollView>
    )
  }
  // Only nets get this far. The territory stands in for its missing regions, and its name labels
  // the list's own "all" row.
  if (!hasRegions) {
    return (
      <ScrollView>
        <SchoolCatchmentAreasList
          applicableCitySchoolCatchmentAreas={schoolAreasIn([territory], applicableCitySchoolCatchmentAreas)}
          allLabel={allOf(territory)}
        />
      </ScrollView>
    )
  }
  // Each group has an "all" row for its region; unlike the neighbourhood list, there is none here
  // for the whole territory.
  return (
    <ScrollView>
      {applicableRegions.map((region) => {
        // Wrapped in an array because schoolAreasIn takes a list of regions; the header count and
        // the list below then cover the same areas.
        const areas = schoolAreasIn([region], applicableCitySchoolCatchmentAreas)
        return (
          <FoldingGroup
            key={region.id}
            name={region.name}
            count={SearchCriteriaHelpers.matching_ids_in_object_array_count(selectedCitySchoolCatchmentAreaIds, areas)}
            isExpanded={!hiddenRegionIds.includes(region.id)}
            onToggle={() => setHiddenRegionIds((ids) => toggleId(ids, region.id))}
          >
            <SchoolCatchmentAreasList
              applicableCitySchoolCatchmentAreas={areas}
              allLabel={allOf(region)}
              renderAsSecondaryList
            />
          </FoldingGroup>
        )
      })}
    </ScrollView>
  )
}
