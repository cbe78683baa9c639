import { delay, isEqual, mapValues, pickBy } from 'es-toolkit'

import { AppConfig } from '../config/AppConfig'
import { getDataLocale } from '../i18n'
import { CityContext, type CityLists } from '../stores/CityContext'
import { CityModel } from '../models/CityModel'
import { DeviceLocationUtils } from '../models/deviceLocation'
import type { City } from '../records'
import { loadAgainWhenConnected, mayPass } from './loadAgainWhenConnected'
import { loadGuard } from './loadGuard'

const LONGEST_LOOK_MS = 3000

const load = loadAgainWhenConnected(async (city: City) => {
  // Also called later, when the user may have no city any more.
  if (CityModel.current?.id !== city.id) return
  CityContext.getState().setCurrentCityListStates((states) =>
    mapValues(states, (state) => (state === 'loaded' ? state : 'loading')),
  )
  const stillWanted = loadGuard(() => CityModel.current?.id, getDataLocale)
  await findCountry(stillWanted)
  if (!stillWanted()) return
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

/** Loads the lists of the user's city, and goes on by itself while there is no answer. */
export function loadCityLists(): void {
  if (CityModel.current) load(CityModel.current).catch(() => undefined)
}

/** The service tells of neighbourhoods by the device's country. One that is found late has them loaded again. */
async function findCountry(stillWanted: () => boolean): Promise<void> {
  const { vars } = AppConfig
  if (vars.deviceLocationCountryCode) return
  const finding = DeviceLocationUtils.detect_and_set_device_info_and_location()
  const isInTime = await Promise.race([finding.then(() => true), delay(LONGEST_LOOK_MS).then(() => false)])
  if (isInTime) return
  void finding.then(() => {
    if (vars.deviceLocationCountryCode && stillWanted()) loadCityLists()
  })
}
