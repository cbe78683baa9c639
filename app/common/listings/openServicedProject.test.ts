/*
 * Runs openServicedProject with navigation, the toast and the co-working look-up replaced by
 * mocks, and checks what reaches them. The guard in openOnce keeps its state in module variables,
 * so it outlives a test; the fake clock is moved on before each test to let the next call through.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { CoworkingSpaceModel } from '../../core/models/servicedProjectModels'
import type { City, Neighbourhood, ServicedProject } from '../../core/records'
import { openServicedProject } from './openServicedProject'

/**
 * vi.mock is hoisted above the imports, so the functions its factories use have to be hoisted as
 * well.
 */
const push = vi.hoisted(() => vi.fn())
const showToast = vi.hoisted(() => vi.fn())
vi.mock('../../core/navigation/NavigationHelpers', () => ({ NavigationHelpers: { push } }))
vi.mock('../blocks/sheets/toast', () => ({ showToast }))

const place = { neighbourhood: { id: 5 } as Neighbourhood, city: { id: 1 } as City }
const project = { id: 3, entry_type_identifier: 'coworking_space' } as ServicedProject
const find = vi.spyOn(CoworkingSpaceModel, 'find')

vi.useFakeTimers()

beforeEach(() => {
  vi.clearAllMocks()
  // Past the moment in which a second tap opens nothing.
  vi.advanceTimersByTime(60_000)
})

it('loads a co-working space before its page opens', async () => {
  const setLoading = vi.fn()
  find.mockResolvedValue({ ...project, name: 'Loaded' })
  // The record's own entry type wins over the property_type passed: 'sa' goes in, yet the
  // co-working model is asked and 'cws' is pushed.
  await openServicedProject({ project, ...place, property_type: 'sa', setLoading })
  expect(push).toHaveBeenCalledWith('ServicedApartmentDetails', {
    project: { ...project, name: 'Loaded' },
    ...place,
    propertyType: 'cws',
  })
  expect(setLoading.mock.calls).toEqual([[true], [false]])
})

it('stays and says so when that fails', async () => {
  const setLoading = vi.fn()
  find.mockRejectedValue(new Error('lost'))
  await openServicedProject({ project, ...place, property_type: 'cws', setLoading })
  expect(push).not.toHaveBeenCalled()
  expect(showToast).toHaveBeenCalledWith('Sorry, an error occurred. Kindly try again.')
  expect(setLoading).toHaveBeenLastCalledWith(false)
})

it('opens nothing without a neighbourhood', async () => {
  await openServicedProject({ project, city: place.city, property_type: 'cws' })
  expect(find).not.toHaveBeenCalled()
  expect(push).not.toHaveBeenCalled()
})
