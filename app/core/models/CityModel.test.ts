/*
 * Checks `CityModel` against a fake service: which lookups are answered by the current city, how
 * the lists of a city are ordered and handed over, and when a late answer is dropped. Answers are
 * either registered beforehand or held back, so that a test can change the city, user or language
 * while a load is under way. The model keeps its state at module level, which is why the state is
 * set anew before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../i18n'
import type { City } from '../records'
import { AppInitializers } from '../start/AppInitializers'
import { fakeService, settle } from '../web/fakeService.fixture'
import { CityModel } from './CityModel'
import { NeighbourhoodModel } from './NeighbourhoodModel'

const service = fakeService()
const city = (id: number, name = `City ${id}`) => ({ id, name }) as City

beforeEach(() => {
  service.reset()
  setI18nConfig('en', true)
  // Must follow the language setting: the model notes the language at the moment a new record is
  // written. Set in the other order, after a test in Chinese, the city would count as read in a
  // former language and lookups would go to the service.
  CityModel.current = city(3)
  NeighbourhoodModel._current_city_neighbourhoods_cache = []
})

it('asks only for the cities it does not have', async () => {
  service.answer('/cities/page/1/per/1000?ids=5,4', { data: { cities: [city(4), city(5)] } })
  // Without duplicates the ids are 5, 3 and 4; city 3 is the current one, so `5,4` is asked for.
  // The result starts with the known city and then keeps the order of the reply.
  expect(await CityModel.find_all_by_ids([5, 3, 3, 5, 4])).toEqual([city(3), city(4), city(5)])
  expect(await CityModel.find_all_by_ids([3])).toEqual([city(3)])
  expect(await CityModel.find(3)).toEqual(city(3))
  expect(service.requests).toHaveLength(1)
})

it('names the current city in the present language, also before its record is there anew', async () => {
  setI18nConfig('zh-CN', true)
  const renamed = city(3, '城市')
  service.answer('/cities/3', { data: { city: renamed } })
  service.answer('/cities/page/1/per/1000?ids=3', { data: { cities: [renamed] } })
  expect(await CityModel.find(3)).toEqual(renamed)
  expect(await CityModel.find_all_by_ids([3])).toEqual([renamed])

  // `renamed` is another object than the current record, so writing it notes the new language, and
  // the next lookup needs no third request.
  CityModel.current = renamed
  await CityModel.find(3)
  expect(service.requests).toHaveLength(2)
})

const setters = () => ({
  neighbourhoods: vi.fn(),
  territories: vi.fn(),
  routes: vi.fn(),
  schoolAreas: vi.fn(),
})
const load = (id: number, { neighbourhoods, territories, routes, schoolAreas }: ReturnType<typeof setters>) =>
  CityModel.update_city_dependencies(city(id), neighbourhoods, territories, routes, schoolAreas)

/**
 * Reads the list given in the latest call, and throws if the setter was never called.
 */
const ids = (setter: ReturnType<typeof vi.fn>) => setter.mock.lastCall![0].map(({ id }: { id: number }) => id)

const answerNeighbourhoods = () =>
  service.answer('/neighbourhoods', {
    data: {
      neighbourhoods: [
        { id: 1, name: 'Alpha', display_order_indicator_zh: '10' },
        { id: 2, name: 'Charlie', display_order_indicator_zh: 2 },
        { id: 3, name: 'Bravo', display_order_indicator_zh: 2 },
      ],
    },
  })

it('hands over what belongs to a city in order, and an empty list for what failed', async () => {
  service.answer('/city_map_territories?city_ids[]=3&show_all=true', {
    data: {
      cities: [
        {
          city_map_territories: [
            { id: 1, display_order_indicator: '10' },
            { id: 2 },
            { id: 3, display_order_indicator: '2' },
            { id: 4, display_order_indicator: '0' },
          ],
        },
      ],
    },
  })
  answerNeighbourhoods()
  service.answer('/cities/3/schools/boundaries', {
    data: {
      city: {
        city_school_catchment_areas: [
          { id: 1, school_net_identifier: '34' },
          { id: 2, school_net_identifier: null },
          { id: 3, school_net_identifier: '5' },
        ],
      },
    },
  })
  const set = setters()
  // No answer is registered for the routes, so theirs is the one error; the other three lists
  // still arrive.
  expect(Object.keys((await load(3, set))!)).toEqual(['currentCityPublicTransportRoutes'])
  // Indicators are compared as numbers, so '2' comes before '10'; a territory without one leads.
  // School nets go the same way, 5 before 34, but there the missing one comes last.
  expect(ids(set.territories)).toEqual([2, 4, 3, 1])
  expect(ids(set.neighbourhoods)).toEqual([1, 3, 2])
  expect(ids(set.schoolAreas)).toEqual([3, 1, 2])
  expect(set.routes).toHaveBeenCalledWith([])
})

it('follows the order of the service in Chinese lists', async () => {
  setI18nConfig('zh-HK', true)
  answerNeighbourhoods()
  const set = setters()
  await load(3, set)
  // Places 2 and 3 share the indicator 2 and are told apart by name, Bravo before Charlie; place 1
  // follows with '10'.
  expect(ids(set.neighbourhoods)).toEqual([3, 2, 1])
})

it.each([
  ['another city was chosen', () => void (CityModel.current = city(4))],
  ['the user signed out', () => void (CityModel.current = null)],
  ['the language changed', () => void setI18nConfig('zh-CN', true)],
  ['a newer load of the city began', () => void load(3, setters())],
])('drops what arrives after %s', async (_, change) => {
  const answer = service.hold('/neighbourhoods')
  const set = setters()
  const loading = load(3, set)
  // The load has already taken its guard, as it runs up to its first wait within the call, so each
  // change happens while the answer is outstanding.
  change()
  answer({ data: { neighbourhoods: [{ id: 1, name: 'Alpha' }] } })
  expect(await loading).toBeNull()
  for (const setter of Object.values(set)) expect(setter).not.toHaveBeenCalled()
})

it('refreshes the current city at start, unless another one was chosen meanwhile', async () => {
  const setCurrentCity = vi.fn()
  CityModel.add_initializer(setCurrentCity)
  const start = async () => {
    AppInitializers.reset_state()
    await AppInitializers.run_initializers_promise(true)
  }

  service.answer('/cities/3', { data: { city: city(3, 'Fresh') } })
  await start()
  // The start does not wait for the refresh, so its outcome shows only after things have settled.
  await settle()
  expect(setCurrentCity.mock.calls).toEqual([[city(3, 'Fresh')]])

  const answer = service.hold('/cities/3')
  await start()
  await settle()
  CityModel.current = city(4)
  answer({ data: { city: city(3, 'Late') } })
  await settle()
  expect(setCurrentCity).toHaveBeenCalledOnce()
})
