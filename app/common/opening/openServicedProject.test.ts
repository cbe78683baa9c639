/*
 * Checks how a serviced project gets from a list to its page: which record is loaded, which kind
 * is passed on, and what happens when the neighbourhood is missing or the load fails. The real
 * openPage runs here, so the calls return before the page opens and the tests wait for the push or
 * the toast.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { NeighbourhoodModel } from '../../core/models/NeighbourhoodModel'
import { CoworkingSpaceModel } from '../../core/models/servicedProjectModels'
import type { City, Neighbourhood, ServicedProject } from '../../core/records'
import { openServicedProject } from './openServicedProject'

const push = vi.hoisted(() => vi.fn())
const showToast = vi.hoisted(() => vi.fn())
vi.mock('../../core/navigation/NavigationHelpers', () => ({ NavigationHelpers: { push } }))
vi.mock('../blocks/sheets/toast', () => ({ showToast }))

const place = { neighbourhood: { id: 5 } as Neighbourhood, city: { id: 1 } as City }
const project = { id: 3, entry_type_identifier: 'coworking_space' } as ServicedProject
const find = vi.spyOn(CoworkingSpaceModel, 'find')

// Clears the recorded calls, without which the last test would see those of find from the tests
// before it.
beforeEach(() => void vi.clearAllMocks())

it('loads a co-working space before its page opens', async () => {
  find.mockResolvedValue({ ...project, name: 'Loaded' })
  // The kind passed in is 'sa', but the project's own entry type wins, so it is loaded as a
  // co-working space and the page gets 'cws'.
  openServicedProject({ project, ...place, property_type: 'sa' })
  const page = { project: { ...project, name: 'Loaded' }, ...place, propertyType: 'cws' }
  await vi.waitFor(() => expect(push).toHaveBeenCalledWith('ServicedApartmentDetails', page))
})

it('looks up the neighbourhood that a list couldn’t name', async () => {
  find.mockResolvedValue(project)
  vi.spyOn(NeighbourhoodModel, 'find').mockResolvedValue(place.neighbourhood)
  // Only the id is named here; the full neighbourhood is fetched by it.
  const building = { name: 'Tower', latitude: 0, longitude: 0, neighbourhood: { id: 5 } }
  openServicedProject({ project: { ...project, building }, city: place.city, property_type: 'cws' })
  await vi.waitFor(() => expect(push).toHaveBeenCalledWith('ServicedApartmentDetails', expect.objectContaining(place)))
  expect(NeighbourhoodModel.find).toHaveBeenCalledWith(5)
})

it('stays and says so when that fails', async () => {
  find.mockRejectedValue(new Error('lost'))
  openServicedProject({ project, ...place, property_type: 'cws' })
  await vi.waitFor(() => expect(showToast.mock.calls[0]?.[0]).toBe('Sorry, an error occurred. Kindly try again.'))
  expect(push).not.toHaveBeenCalled()
})

it('opens nothing without a neighbourhood', async () => {
  openServicedProject({ project, city: place.city, property_type: 'cws' })
  // No waiting is needed for find: with no id to look up, the code reaches its check without a
  // pause.
  expect(find).not.toHaveBeenCalled()
  expect(push).not.toHaveBeenCalled()
})
