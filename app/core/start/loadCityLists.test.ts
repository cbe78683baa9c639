import { beforeEach, expect, it } from 'vitest'

import { CityContext } from '../stores/CityContext'
import { CityModel } from '../models/CityModel'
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

it('tells a list that failed from an empty one, until it is there', async () => {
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
  await load()
  expect(transport()).toEqual(['loaded', lines])

  choose(city(4))
  expect(transport()).toEqual(['loading', []])
})
