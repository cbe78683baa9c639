import { isEqual, mapValues, pickBy } from 'es-toolkit'

import { CityContext, type CityLists } from '../stores/CityContext'
import { CityModel } from '../models/CityModel'
import type { City } from '../records'
import { loadAgainWhenConnected, mayPass } from './loadAgainWhenConnected'

const load = loadAgainWhenConnected(async (city: City) => {
  // Also called later, when the user may have no city any more.
  if (CityModel.current?.id !== city.id) return
  CityContext.getState().setCurrentCityListStates((states) =>
    mapValues(states, (state) => (state === 'loaded' ? state : 'loading')),
  )
  const lists: Partial<CityLists> = {}
  const errors = await CityModel.update_city_dependencies(
    city,
    (list) => (lists.currentCityNeighbourhoods = list),
    (list) => (lists.currentCityTerritories = list),
    (list) => (lists.currentCityPublicTransportRoutes = list),
    (list) => (lists.currentCitySchoolCatchmentAreas = list),
  )
  if (!errors) return
  CityContext.setState((held) => ({
    // What failed stays as it was, and a list without news the same one, so that map and filters don't start over.
    ...pickBy(lists, (list, name) => !(name in errors) && !isEqual(list, held[name])),
    currentCityListStates: mapValues(held.currentCityListStates, (state, name) =>
      name in errors && state !== 'loaded' ? 'failed' : 'loaded',
    ),
  }))
  const passing = Object.values(errors).find(mayPass)
  if (passing) throw passing
})

/** For whoever needs a list that has failed. */
export function loadCityListsAgain(): void {
  if (CityModel.current) loadCityLists(CityModel.current)
}

/** Loads the city's lists, and goes on by itself while there is no answer. */
export function loadCityLists(city: City): void {
  load(city).catch(() => undefined)
}
