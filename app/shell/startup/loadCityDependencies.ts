import { isEqual } from 'es-toolkit'

import { CityContext } from '../../core/contexts/CityContext'
import type { Setter } from '../../core/contexts/createSharedState'
import { CityModel } from '../../core/models/CityModel'
import type { City } from '../../core/records'
import { loadAgainWhenConnected, mayPass } from '../../core/start/loadAgainWhenConnected'
import { AdsStore } from '../../core/stores/AdsStore'

/** A list loaded again without news stays the same one, so that the map and the filters don't start over. */
const unlessEqual =
  <List>(set: Setter<List>) =>
  (list: List) =>
    set((previous) => (isEqual(previous, list) ? previous : list))

const loadPlaces = loadAgainWhenConnected(async (city: City) => {
  // Also called later, when the user may have no city any more.
  if (CityModel.current?.id !== city.id) return
  const state = CityContext.getState()
  const errors = await CityModel.update_city_dependencies(
    city,
    unlessEqual(state.setCurrentCityNeighbourhoods),
    unlessEqual(state.setCurrentCityTerritories),
    unlessEqual(state.setCurrentCityPublicTransportRoutes),
    unlessEqual(state.setCurrentCitySchoolCatchmentAreas),
  )
  const passing = errors.find(mayPass)
  if (passing) throw passing
})

export function loadCityDependencies(city: City): void {
  loadPlaces(city).catch(() => undefined)
  void AdsStore.fetch_and_invoke_ads()
}
