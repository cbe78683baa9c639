import { CityContext } from '../../core/stores/CityContext'
import type { City } from '../../core/records'
import { loadCityDependencies } from './loadCityDependencies'

/**
 * What belongs to the city loads again in every run of the start-up registry, also when the city's record is the same:
 * the device's country may be known by now, and an earlier load may have failed.
 */
export function takeRefreshedCity(city: City): void {
  const before = CityContext.getState().currentCity
  CityContext.getState().setCurrentCity(city)
  // A changed record starts the load by itself.
  if (CityContext.getState().currentCity === before) loadCityDependencies(city)
}
