/*
 * Gives each territory a tab with the number of selected areas and a page listing its school
 * areas. Areas are tied to a territory by way of its child regions, which are looked up in the
 * city's flat list of regions.
 */
import { use } from 'react'

import { useCityContext } from '../../core/stores/CityContext'
import type { CityRegion, SchoolCatchmentArea } from '../../core/records'
import { regionsOf } from './cityRegions'
import { areDistricts, schoolAreasIn } from './schoolAreas'
import { SchoolCatchmentAreaSelectionContext } from './SchoolCatchmentAreaSelectionContext'
import { SchoolCatchmentAreasTerritoryList } from './SchoolCatchmentAreasTerritoryList'
import { TerritoryTabs } from './TerritoryTabs'

type Props = {
  territories: readonly CityRegion[]
  applicableCitySchoolCatchmentAreas: readonly SchoolCatchmentArea[]
}

export function SchoolCatchmentAreasTabView({ territories, applicableCitySchoolCatchmentAreas: areas }: Props) {
  // Read here for the tab titles, so that ticking an area on a page also updates the count above
  // it.
  const { selectedCitySchoolCatchmentAreaIds: selectedIds } = use(SchoolCatchmentAreaSelectionContext)
  const cityRegions = useCityContext((city) => city.currentCityTerritories)
  // Each page receives the full list of areas and narrows it itself, because the layout it chooses
  // decides which regions to match against.
  return (
    <TerritoryTabs
      territories={territories}
      selectedCountIn={(territory) =>
        schoolAreasIn(regionsOf(territory, cityRegions), areas).filter(({ id }) => selectedIds.includes(id)).length
      }
      renderPage={(territory) => (
        <SchoolCatchmentAreasTerritoryList
          territory={territory}
          applicableRegions={regionsOf(territory, cityRegions)}
          applicableCitySchoolCatchmentAreas={areas}
          hideRegionDropdown={areDistricts(areas)}
        />
      )}
    />
  )
}
