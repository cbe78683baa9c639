/*
 * Checks, against a fake service, that takeRefreshedCity asks for the city's neighbourhoods again
 * although the record is equal to the one in the store.
 */
import { expect, it } from 'vitest'

import { CityContext } from '../../core/stores/CityContext'
import type { City } from '../../core/records'
import { fakeService, settle } from '../../core/web/fakeService.fixture'
import { keepCityModelInStep } from './keepCityModelInStep'
import { takeRefreshedCity } from './takeRefreshedCity'

const service = fakeService()
const city: City = { id: 1, name: 'Hong Kong', name_en: 'Hong Kong', latitude: 0, longitude: 0 }

keepCityModelInStep()

it('loads what belongs to the city again when its record has not changed', async () => {
  const neighbourhoods = () => CityContext.getState().currentCityNeighbourhoods
  CityContext.getState().setCurrentCity(city)
  service.answer('/neighbourhoods', { data: { neighbourhoods: [{ id: 5, name: 'Central' }] } })

  // A copy, as a fresh answer from the service would be: equal in content, but another object.
  takeRefreshedCity({ ...city })
  await settle()
  const loaded = neighbourhoods()
  expect(loaded).toEqual([{ id: 5, name: 'Central' }])

  takeRefreshedCity({ ...city })
  await settle()
  // Compares identity: an equal answer leaves the list in the store as it is.
  expect(neighbourhoods()).toBe(loaded)
  // One request for each of the two runs, though the second brought nothing new.
  expect(service.paths().filter((path) => path.startsWith('/neighbourhoods'))).toHaveLength(2)
})
