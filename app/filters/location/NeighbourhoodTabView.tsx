/*
 * Splits the offered neighbourhoods over one tab per territory. Each title counts the selected ids
 * among the territory's own neighbourhoods, and each page gets its share of the offer together
 * with the child regions that hold part of it.
 */
import { use } from 'react'

import { SearchCriteriaHelpers } from '../../common/criteria/SearchCriteriaHelpers'
import { useCityContext } from '../../core/stores/CityContext'
import type { CityRegion, Neighbourhood } from '../../core/records'
import { neighbourhoodsIn, regionsHolding, regionsOf } from './cityRegions'
import { NeighbourhoodSelectionContext } from './NeighbourhoodSelectionContext'
import { NeighbourhoodTerritoryList } from './NeighbourhoodTerritoryList'
import { TerritoryTabs } from './TerritoryTabs'

type Props = {
  territories: readonly CityRegion[]
  allApplicableNeighbourhoods: readonly Neighbourhood[]
}

export function NeighbourhoodTabView({ territories, allApplicableNeighbourhoods }: Props) {
  const { selectedNeighbourhoodIds } = use(NeighbourhoodSelectionContext)
  // Contains regions of both levels, because regionsOf finds a territory's children in it by their
  // parent id.
  const cityRegions = useCityContext((city) => city.currentCityTerritories)
  return (
    <TerritoryTabs
      territories={territories}
      selectedCountIn={({ neighbourhoods }) =>
        SearchCriteriaHelpers.matching_ids_in_object_array_count(selectedNeighbourhoodIds, neighbourhoods)
      }
      renderPage={(territory) => {
        // Narrowed to the territory first, since the regions are then kept or dropped by whether
        // they hold any of these.
        const neighbourhoods = neighbourhoodsIn(territory, allApplicableNeighbourhoods)
        return (
          <NeighbourhoodTerritoryList
            territory={territory}
            applicableNeighbourhoods={neighbourhoods}
            applicableRegions={regionsHolding(neighbourhoods, regionsOf(territory, cityRegions))}
          />
        )
      }}
    />
  )
}
