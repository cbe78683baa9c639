/*
 * Lets the user pick school areas of one level, with the caller deciding which level by the areas
 * it passes. The selection is shared through context with the lists below, and reset and confirm
 * go to the menu frame. A city with territories gets tabs; any other gets one scrolling list.
 */
import { ScrollView } from 'react-native'

import { useCityContext } from '../../core/stores/CityContext'
import type { SchoolCatchmentArea } from '../../core/records'
import type { FilterMenuProps } from '../FilterMenuProps'
import { MenuFrame } from '../menu/MenuFrame'
import { CityListFrame } from './CityListFrame'
import { territoriesAmong } from './cityRegions'
import type { LocationRecord } from './locationRecord'
import { areDistricts } from './schoolAreas'
import { SchoolCatchmentAreaSelectionContext } from './SchoolCatchmentAreaSelectionContext'
import { SchoolCatchmentAreasList } from './SchoolCatchmentAreasList'
import { SchoolCatchmentAreasTabView } from './SchoolCatchmentAreasTabView'
import { useLocationSelection } from './useLocationSelection'

type Props<Filter> = FilterMenuProps<Filter> & {
  /** Of one level: primary school nets or secondary school districts. */
  applicableCitySchoolCatchmentAreas?: readonly SchoolCatchmentArea[]
}

export function SchoolCatchmentAreasFilter<Filter extends LocationRecord>({
  applicableCitySchoolCatchmentAreas: areas = [],
  resultCount,
  resultCountLoading,
  ...menu
}: Props<Filter>) {
  // Primary and secondary areas share this one id field, so the third argument tells which ids
  // belong to the level shown. With areas 11 and 12 on offer it accepts 11 and rejects 22; with an
  // empty list it accepts both.
  const { selectedIds, setSelectedIds, reset, confirm } = useLocationSelection(
    'city_school_catchment_area_ids',
    menu,
    // Of a list that isn't there, nothing is known to be left out.
    (id) => areas.length === 0 || areas.some((area) => area.id === id),
  )
  // Unlike in the neighbourhood menu, territories are not filtered by what they hold, so a
  // territory keeps its tab even if no area of this level lies in it.
  const territories = territoriesAmong(useCityContext((city) => city.currentCityTerritories))
  return (
    <SchoolCatchmentAreaSelectionContext
      value={{
        selectedCitySchoolCatchmentAreaIds: selectedIds,
        setSelectedCitySchoolCatchmentAreaIds: setSelectedIds,
      }}
    >
      <MenuFrame onReset={reset} onConfirm={confirm} resultCount={resultCount} resultCountLoading={resultCountLoading}>
        <CityListFrame list="currentCitySchoolCatchmentAreas">
          {territories.length > 0 ? (
            <SchoolCatchmentAreasTabView territories={territories} applicableCitySchoolCatchmentAreas={areas} />
          ) : (
            <ScrollView>
              <SchoolCatchmentAreasList
                applicableCitySchoolCatchmentAreas={areas}
                hideRegionDropdown={areDistricts(areas)}
              />
            </ScrollView>
          )}
        </CityListFrame>
      </MenuFrame>
    </SchoolCatchmentAreaSelectionContext>
  )
}
