/*
 * Loads a city's lists from a fake service and watches one of them, the public transport routes,
 * together with its state. The city has to be set in two places: the loader asks CityModel which
 * city to load, and CityContext clears its lists when the city's id changes. Both outlive a test,
 * so what was loaded for city 3 is still there in the next test unless another city came between.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { AppConfig } from '../config/AppConfig'
import { CityContext } from '../stores/CityContext'
import { CityModel } from '../models/CityModel'
import { DeviceLocationUtils } from '../models/deviceLocation'
import type { City } from '../records'
import { fakeService, settle } from '../web/fakeService.fixture'
import { loadCityLists } from './loadCityLists'

const service = fakeService()
const city = (id: number) => ({ id, name: `City ${id}` }) as City
const lines = [{ id: 1, name: 'Island Line' }]

const choose = (chosen: City) => {
  CityModel.current = chosen
  CityContext.getState().setCurrentCity(chosen)
}
const load = async () => {
  loadCityLists()
  await settle()
}
const transport = () => {
  const { currentCityPublicTransportRoutes: routes, currentCityListStates: states } = CityContext.getState()
  return [states.currentCityPublicTransportRoutes, routes]
}
const serve = (public_transport_routes: object[]) =>
  service.answer('/public_transport/routes', { data: { public_transport_routes } })

beforeEach(() => {
  service.reset()
  choose(city(3))
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

it('tells a list that failed from an empty one, until it is there', async () => {
  // Held open so that the loading state can be seen before a reply without the list turns it into
  // failed.
  const answer = service.hold('/public_transport/routes')
  await load()
  expect(transport()).toEqual(['loading', []])
  answer({})
  await settle()
  expect(transport()).toEqual(['failed', []])

  serve([])
  await load()
  expect(transport()).toEqual(['loaded', []])
})

it('keeps what it has when a later load fails, but not for another city', async () => {
  serve(lines)
  await load()
  service.reset()
  // A list that was loaded keeps its state and its content through a failed load.
  await load()
  expect(transport()).toEqual(['loaded', lines])

  // No load runs here; the new id alone resets the list and its state.
  choose(city(4))
  expect(transport()).toEqual(['loading', []])
})

it('shows no list of a city that was left while the device’s country was looked for', async () => {
  vi.useFakeTimers()
  AppConfig.vars.deviceLocationCountryCode = null
  vi.spyOn(DeviceLocationUtils, 'detect_and_set_device_info_and_location').mockReturnValue(new Promise(() => {}))
  serve(lines)
  loadCityLists()
  // Each load waits up to 3000 ms for the country. City 3's wakes at 3000, finds city 4 chosen at
  // 2000 and asks for nothing; city 4's wakes at 5000, between the looks at 4000 and 6000.
  await vi.advanceTimersByTimeAsync(2000)
  choose(city(4))
  loadCityLists()
  await vi.advanceTimersByTimeAsync(2000)
  expect(transport()).toEqual(['loading', []])
  await vi.advanceTimersByTimeAsync(2000)
  expect(transport()).toEqual(['loaded', lines])
  expect(service.paths().filter((path) => path.includes('city_id=3'))).toEqual([])
})
