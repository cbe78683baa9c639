/*
 * Checks that a followed place opens with the city it lies in, not with the one the user searches
 * in. The real models and page choice run against a faked service, and only the final push is
 * observed.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { CityModel } from '../../core/models/CityModel'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { City, Neighbourhood } from '../../core/records'
import { fakeService } from '../../core/web/fakeService.fixture'
import { openBuilding, openNeighbourhood } from './openPlace'

vi.mock('../../core/navigation/NavigationHelpers', () => ({ NavigationHelpers: { push: vi.fn() } }))
// Reduced to looking up and opening at once, so these cases don't depend on screens, spinners or
// timers.
vi.mock('./openPage', () => ({
  openPage: async (lookUp: () => Promise<() => void>) => (await lookUp())(),
}))

const service = fakeService()
const taipei = { id: 2, name: 'Taipei' }
const daan = { id: 2001, city_id: 2, name: 'Da’an' } as Neighbourhood
const house = { id: 7, name: 'Harbour House', neighbourhood_id: 2001 }
const development = { id: 7, name: 'Harbour House', units: [] }

beforeEach(() => {
  vi.mocked(NavigationHelpers.push).mockClear()
  service.reset()
  // The current city has id 1 and the places lie in city 2, so using the current one would fail
  // each case.
  CityModel.current = { id: 1, name: 'Hong Kong' } as City
  service.answer('/cities/2', { data: { city: taipei } })
  service.answer('/neighbourhoods/2001', { data: { neighbourhood: daan } })
  service.answer('/new_property_developments/7/details', { data: { new_property_development: development } })
})

// The third building has the same id 7 but is a new development, so its page must get the record
// from the details request.
it.each([
  [() => openNeighbourhood(daan), house, 'NeighbourhoodOrBuildingPage', { neighbourhood: daan }],
  [() => openBuilding(7), house, 'NeighbourhoodOrBuildingPage', { building: house }],
  [() => openBuilding(7), { ...house, is_new_development: true }, 'NewDevelopmentDetails', { building: development }],
])('opens a followed place with its own city (%#)', async (open, building, page, place) => {
  service.answer('/buildings/7', { data: { building } })
  open()
  await vi.waitFor(() =>
    expect(NavigationHelpers.push).toHaveBeenCalledWith(page, expect.objectContaining({ ...place, city: taipei })),
  )
})
