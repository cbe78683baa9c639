/*
 * Checks which neighbourhoods are served from memory and which lists may enter it. Before each
 * test the list of city 1 is loaded in English, so memory holds the places 1, 2 and 3. Held
 * answers let a test decide the order in which loads finish.
 */
import { beforeEach, expect, it } from 'vitest'

import { AppConfig } from '../config/AppConfig'
import { setI18nConfig } from '../i18n'
import { fakeService } from '../web/fakeService.fixture'
import { NeighbourhoodModel } from './NeighbourhoodModel'

const service = fakeService()
const neighbourhood = (id: number) => ({ id, city_id: 1, name: `Place ${id}` })
const ofCity = (...ids: number[]) => ({ data: { neighbourhoods: ids.map(neighbourhood) } })

beforeEach(async () => {
  service.reset()
  setI18nConfig('en', true)
  AppConfig.vars.deviceLocationCountryCode = null
  service.answer('/neighbourhoods', ofCity(1, 2, 3))
  await NeighbourhoodModel.fetch_and_cache_all(1)
})

it('takes neighbourhoods of the current city from memory and asks for the others', async () => {
  service.answer('/neighbourhoods/page/1/per/1000', ofCity(9, 8))
  const found = await NeighbourhoodModel.find_all_by_ids([3, 8, 1, 9, 8])
  // The reply comes first in its own order, then the places from memory in the order of the cached
  // list, not in that of the ids asked for.
  expect(found.map(({ id }) => id)).toEqual([9, 8, 1, 3])
  expect(await NeighbourhoodModel.find(2)).toEqual(neighbourhood(2))
  expect(await NeighbourhoodModel.find_all_by_ids([2])).toEqual([neighbourhood(2)])
  expect(await NeighbourhoodModel.find_all_by_ids(null)).toEqual([])
  // The request for a city leaves out an unknown country, while the one by ids writes it as null.
  // Ids missing from memory are sent as given, so 8 appears twice.
  expect(service.paths()).toEqual([
    '/neighbourhoods?city_id=1',
    '/neighbourhoods/page/1/per/1000?ids=8,9,8&user_location_country=null',
  ])
})

it('keeps neither a former city’s nor a former language’s list', async () => {
  // Reads the stored list directly, as a lookup would treat it as empty once the language has
  // changed.
  const cachedIds = () => NeighbourhoodModel._current_city_neighbourhoods_cache.map(({ id }) => id)
  const load = (cityId: number) => {
    const answer = service.hold(`/neighbourhoods?city_id=${cityId}`)
    return { answer, loading: NeighbourhoodModel.fetch_and_cache_all(cityId) }
  }

  const former = load(4)
  const newer = load(5)
  newer.answer(ofCity(50))
  await newer.loading
  // City 4 was asked for first but answers last, so its list must not replace that of city 5.
  former.answer(ofCity(40))
  await former.loading
  expect(cachedIds()).toEqual([50])

  const inEnglish = load(6)
  setI18nConfig('zh-TW', true)
  // This load is the newest, so the language alone keeps its list out.
  inEnglish.answer(ofCity(60))
  await inEnglish.loading
  expect(cachedIds()).toEqual([50])
})

it('never names a neighbourhood from memory in a former language', async () => {
  setI18nConfig('zh-TW', true)
  const renamed = { ...neighbourhood(2), name: '中環' }
  service.answer('/neighbourhoods/2', { data: { neighbourhood: renamed } })
  service.answer('/neighbourhoods/page/1/per/1000', { data: { neighbourhoods: [renamed] } })
  expect(await NeighbourhoodModel.find(2)).toEqual(renamed)
  expect(await NeighbourhoodModel.find_all_by_ids([2])).toEqual([renamed])
})
