import { CityContext } from '../../core/contexts/CityContext'
import { CityModel } from '../../core/models/CityModel'
import type { City } from '../../core/records'
import { AdsStore } from '../../core/stores/AdsStore'

export function loadCityDependencies(city: City): void {
  const state = CityContext.getState()
  void CityModel.update_city_dependencies(
    city,
    state.setCurrentCityNeighbourhoods,
    state.setCurrentCityTerritories,
    state.setCurrentCityPublicTransportRoutes,
    state.setCurrentCitySchoolCatchmentAreas,
  )
  void AdsStore.fetch_and_invoke_ads()
}
