/*
 * Starts loading the city's lists and the ads, and waits for neither.
 */
import type { City } from '../../core/records'
import { loadCityLists } from '../../core/start/loadCityLists'
import { AdsStore } from '../../core/loaders/AdsStore'

export function loadCityDependencies(city: City): void {
  loadCityLists(city)
  void AdsStore.fetch_and_invoke_ads()
}
