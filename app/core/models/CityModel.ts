/*
 * Holds the city the user works in, looks up cities by id, and loads the lists that belong to a
 * city. Lookups use the current record as long as the language it was read in still holds, and
 * otherwise ask the service. Loads that write into shared state take a guard before their request
 * and check it afterwards, so that a late answer cannot overwrite a newer choice. At start, the
 * current city's record is read again in the background.
 */
import { uniq } from 'es-toolkit'

import type { CityLists } from '../stores/CityContext'
import { getDataLocale, getLocale } from '../i18n'
import type { City, CityRegion, Id, Neighbourhood, PublicTransportRoute, SchoolCatchmentArea } from '../records'
import { loadGuard } from '../start/loadGuard'
import { loadAhead } from '../start/loadAhead'
import { AppInitializers } from '../start/AppInitializers'
import { loadAgainWhenConnected } from '../start/loadAgainWhenConnected'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'
import { sortNeighbourhoods, sortSchoolCatchmentAreas, sortTerritories } from './cityDependenciesOrder'
import { CitySchoolCatchmentAreaModel } from './CitySchoolCatchmentAreaModel'
import { DeviceLocationUtils } from './deviceLocation'
import { NeighbourhoodModel } from './NeighbourhoodModel'
import { PublicTransportRouteModel } from './PublicTransportRouteModel'
import { requireList, requireRecord } from './requireMember'

type Setter<T> = (value: T) => void

/**
 * Has an entry only for a list whose load failed, so an empty object means that no load threw.
 */
type CityListErrors = Partial<Record<keyof CityLists, unknown>>

/**
 * Raised by each dependency load; an older load sees a number other than its own and gives up.
 */
let latestDependencyLoad = 0

let current: City | null = null
/** Whether the language is still the one that the current city's record was read in. */
let isInLanguage = () => true

/** None after a change of language, until its record is there anew. */
const namedCurrent = () => (isInLanguage() ? current : null)

export const CityModel = {
  /** The city the user works in; written by the shared app state. */
  get current(): City | null {
    return current
  },
  set current(city) {
    // Compares the object, not the id. Writing the same record again after a change of language
    // must not make its old name count as current.
    if (city !== current) isInLanguage = loadGuard(getDataLocale)
    current = city
  },

  async fetch_all_from_server(): Promise<City[] | undefined> {
    const reply: Reply<{ cities?: City[] }> = await ajax_with_promise({
      url: serviceAddress(['cities']),
    })
    return reply?.data?.cities
  },

  // Gives undefined when the reply has no city: `find` passes that to `requireRecord`, while the
  // refresh at start just keeps the old record.
  async fetch_one_from_server(id: Id | string): Promise<City | undefined> {
    const url = serviceAddress(['cities', id])
    const reply: Reply<{ city?: City }> = await ajax_with_promise({ url })
    return reply?.data?.city
  },

  async fetch_all_from_server_by_ids(ids: Id[]): Promise<Reply<{ cities?: City[] }>> {
    return ajax_with_promise({ url: serviceAddress(['cities', 'page', 1, 'per', 1000], { ids: ids.join() }) })
  },

  async find(id: Id | string): Promise<City> {
    const known = namedCurrent()
    // The comparison is strict, so the id '3' as text does not match a current city 3 and goes to
    // the service.
    if (known?.id === id) return known
    const city = await CityModel.fetch_one_from_server(id)
    return requireRecord(city, 'CityModel.find error', { city })
  },

  async find_all_by_ids(ids: Id[]): Promise<City[]> {
    const distinctIds = uniq(ids)
    // Read once and before the request, so that `known` and `missingIds` agree on the same city.
    // With city 3 current, `[5, 3, 3, 5, 4]` gives city 3 as known and asks for `5,4`; with none,
    // all distinct ids are asked for.
    const current = namedCurrent()
    const known = current && distinctIds.includes(current.id) ? [current] : []
    const missingIds = distinctIds.filter((id) => id !== current?.id)
    if (missingIds.length === 0) return known
    const reply = await CityModel.fetch_all_from_server_by_ids(missingIds)
    const cities = reply?.data?.cities
    return [...known, ...requireList(cities, 'CityModel.find_all_by_ids error', { cities })]
  },

  /**
   * Loads all that belongs to a city; a load overtaken by a newer one, or by another city or language, writes nothing.
   * What fails is handed over empty, and its errors are the result; null for an overtaken load.
   */
  async update_city_dependencies(
    city: City,
    setNeighbourhoods: Setter<Neighbourhood[]>,
    setTerritories: Setter<CityRegion[]>,
    setPublicTransportRoutes: Setter<PublicTransportRoute[]>,
    setSchoolCatchmentAreas: Setter<SchoolCatchmentArea[]>,
  ): Promise<CityListErrors | null> {
    latestDependencyLoad += 1
    // Taken after the count is raised and before any request, or the load would overtake itself or
    // miss a change. It watches the current city, not the `city` argument.
    const stillWanted = loadGuard(() => latestDependencyLoad, currentCityId, getDataLocale)
    const errors: CityListErrors = {}
    // Catches each failure by itself, as a single rejection would make `Promise.all` discard the
    // other lists. A load that yields no list without failing also ends as an empty one, but
    // leaves no error.
    const listOrEmpty = async <T>(name: keyof CityListErrors, load: () => Promise<T[] | undefined>): Promise<T[]> => {
      const list = await loadAhead('cityLists', load).catch((error: unknown) => void (errors[name] = error))
      return Array.isArray(list) ? list : []
    }
    const [territories, neighbourhoods, routes, schoolAreas] = await Promise.all([
      listOrEmpty('currentCityTerritories', () => fetchTerritories(city.id)),
      listOrEmpty('currentCityNeighbourhoods', () => NeighbourhoodModel.fetch_and_cache_all(city.id)),
      listOrEmpty('currentCityPublicTransportRoutes', () => PublicTransportRouteModel.fetch_and_cache_all(city.id)),
      listOrEmpty('currentCitySchoolCatchmentAreas', () => CitySchoolCatchmentAreaModel.fetch_and_cache_all(city.id)),
    ])
    // Checked once, after all four have ended; the setters below then run without a wait between
    // them, so the lists of two loads never mix.
    if (!stillWanted()) return null
    setTerritories(sortTerritories(territories))
    setNeighbourhoods(sortNeighbourhoods(neighbourhoods, getLocale()))
    setPublicTransportRoutes(routes)
    setSchoolCatchmentAreas(sortSchoolCatchmentAreas(schoolAreas))
    return errors
  },

  // Only registers the work. The refresh then runs beside the start, and its failure is swallowed,
  // so it can neither delay nor break the start.
  add_initializer(setCurrentCity: Setter<City>): void {
    const refresh = loadAgainWhenConnected(() => refreshCurrentCity(setCurrentCity))
    AppInitializers.add_post_initializer(() => {
      loadAhead('others', refresh).catch(() => undefined)
      // The registry waits for the device's country alone.
      return DeviceLocationUtils.detect_and_set_device_info_and_location()
    })
  },
}

/**
 * Undefined while no city is chosen, so signing out counts as a change for the guards.
 */
const currentCityId = () => CityModel.current?.id

async function fetchTerritories(cityId: Id): Promise<CityRegion[] | undefined> {
  const query = { city_ids: [cityId], show_all: true }
  const url = serviceAddress(['city_map_territories'], query)
  const reply: Reply<{ cities?: Partial<City>[] }> = await ajax_with_promise({ url })
  // One id is asked for, so the first city of the reply is the one wanted; null becomes undefined,
  // which ends as an empty list.
  return reply?.data?.cities?.[0]?.city_map_territories ?? undefined
}

async function refreshCurrentCity(setCurrentCity: Setter<City>): Promise<void> {
  if (!CityModel.current) return
  // Both the guard and the requested id come from the city current at this moment, before the
  // wait.
  const stillWanted = loadGuard(currentCityId, getDataLocale)
  const city = await CityModel.fetch_one_from_server(CityModel.current.id)
  if (!city || !stillWanted()) return
  setCurrentCity(city)
  // Where both languages write its name alike, the record stays the same one.
  isInLanguage = loadGuard(getDataLocale)
}
