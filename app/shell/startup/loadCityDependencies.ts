import { isEqual } from 'es-toolkit'

import { CityContext } from '../../core/contexts/CityContext'
import type { Setter } from '../../core/contexts/createSharedState'
import { CityModel } from '../../core/models/CityModel'
import type { City } from '../../core/records'
import { AdsStore } from '../../core/stores/AdsStore'

/** A list loaded again without news stays the same one, so that the map and the filters don't start over. */
const unlessEqual =
  <List>(set: Setter<List>) =>
  (list: List) =>
    set((previous) => (isEqual(previous, list) ? previous : list))

export function loadCityDependencies(city: City): void {
  const state = CityContext.getState()
  void CityModel.update_city_dependencies(
    city,
    unlessEqual(state.setCurrentCityNeighbourhoods),
    unlessEqual(state.setCurrentCityTerritories),
    unlessEqual(state.setCurrentCityPublicTransportRoutes),
    unlessEqual(state.setCurrentCitySchoolCatchmentAreas),
  )
  void AdsStore.fetch_and_invoke_ads()
}
