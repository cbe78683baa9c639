/*
 * Looks up neighbourhoods, keeping the list of the city loaded last in memory.
 * `fetch_and_cache_all` fills that list, and both finders search it before asking the service for
 * what is missing. The list counts only while the language it was requested in still holds. Two
 * module variables guard it: a count of loads and the language check of the stored list.
 */
import { AppConfig } from '../config/AppConfig'
import { getDataLocale } from '../i18n'
import type { Id, Neighbourhood } from '../records'
import { loadGuard } from '../start/loadGuard'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'
import { deviceCountry } from './deviceLocation'
import { requireList, requireRecord } from './requireMember'

let latestCityLoad = 0
/**
 * True at first, when the cache is still empty and has no language to outlive.
 */
let isCacheInLanguage = () => true

/**
 * After a change of language the list is passed over, not cleared; the next successful load
 * replaces it.
 */
const cachedNeighbourhoods = () => (isCacheInLanguage() ? NeighbourhoodModel._current_city_neighbourhoods_cache : [])

export const NeighbourhoodModel = {
  _current_city_neighbourhoods_cache: [] as Neighbourhood[],

  async fetch_all_from_server(cityId: Id): Promise<Reply<{ neighbourhoods?: Neighbourhood[] }>> {
    // Null becomes undefined, which leaves the country out of the address.
    const country = AppConfig.vars.deviceLocationCountryCode ?? undefined
    const query = { city_id: cityId, user_location_country: country }
    return ajax_with_promise({ url: serviceAddress(['neighbourhoods'], query) })
  },

  async fetch_and_cache_all(cityId: Id): Promise<Neighbourhood[]> {
    latestCityLoad += 1
    // Two guards, since the language check lives on with the stored list. Were they one, the next
    // load would already make the list count as outdated, even if that load failed.
    const isNewest = loadGuard(() => latestCityLoad)
    const isInLanguage = loadGuard(getDataLocale)
    const reply = await NeighbourhoodModel.fetch_all_from_server(cityId)
    // Comes before the cache is written, so that a reply without a list is dealt with first.
    const neighbourhoods = requireList(
      reply?.data?.neighbourhoods,
      `NeighbourhoodModel.fetch_and_cache_all error [city_id: ${cityId}]`,
    )
    if (isNewest() && isInLanguage()) {
      NeighbourhoodModel._current_city_neighbourhoods_cache = neighbourhoods
      isCacheInLanguage = isInLanguage
    }
    // Returned even when it was not stored; the caller must decide whether it is still wanted, as
    // `CityModel` does with its own guard.
    return neighbourhoods
  },

  async fetch_one_from_server(id: Id | string): Promise<Reply<{ neighbourhood?: Neighbourhood }>> {
    const query = { user_location_country: deviceCountry() }
    return ajax_with_promise({ url: serviceAddress(['neighbourhoods', id], query) })
  },

  async fetch_all_from_server_by_ids(ids: Id[]): Promise<Reply<{ neighbourhoods?: Neighbourhood[] }>> {
    const query = { ids: ids.join(), user_location_country: deviceCountry() }
    return ajax_with_promise({ url: serviceAddress(['neighbourhoods', 'page', 1, 'per', 1000], query) })
  },

  async find(id: Id | string): Promise<Neighbourhood> {
    // The comparison is strict, so an id given as text does not match a numeric one and is asked
    // for.
    const cached = cachedNeighbourhoods().find((neighbourhood) => neighbourhood.id === id)
    if (cached) return cached
    const reply = await NeighbourhoodModel.fetch_one_from_server(id)
    return requireRecord(reply?.data?.neighbourhood, 'NeighbourhoodModel.find error', { data: reply })
  },

  async find_all_by_ids(ids: Id[] | null | undefined): Promise<Neighbourhood[]> {
    if (!Array.isArray(ids)) return []
    // Goes through the cached list, not the ids, so a place asked for twice appears once.
    const cached = cachedNeighbourhoods().filter(({ id }) => ids.includes(id))
    const cachedIds = new Set(cached.map(({ id }) => id))
    const missingIds = ids.filter((id) => !cachedIds.has(id))
    if (missingIds.length === 0) return cached
    const reply = await NeighbourhoodModel.fetch_all_from_server_by_ids(missingIds)
    // A reply without a list adds nothing, and the cached places are still returned. With 1 to 3
    // cached, `[3, 8, 1]` asks for 8 and gives 8, 1, 3.
    return [...(reply?.data?.neighbourhoods ?? []), ...cached]
  },
}
