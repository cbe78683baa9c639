/*
 * Checks how fetchServicedRows copes with partial results, against a fake service that is reset
 * and given the same places and offices before each test.
 */
import { beforeEach, expect, it } from 'vitest'

import { fakeService } from '../../core/web/fakeService.fixture'
import { fetchServicedRows } from './fetchServicedApartments'

const service = fakeService()
/**
 * Without a neighbourhood id the building has none at all, which differs from naming one that the
 * service doesn't know.
 */
const project = (id: number, neighbourhood?: number) => ({
  id,
  building: { name: 'Tower', neighbourhood: neighbourhood ? { id: neighbourhood } : null },
})

beforeEach(() => {
  service.reset()
  service.answer('/neighbourhoods/page/1/per/1000', { data: { neighbourhoods: [{ id: 5, city_id: 2 }] } })
  service.answer('/cities/page/1/per/1000', { data: { cities: [{ id: 2, name: 'Taipei' }] } })
  service.answer('/serviced_offices', { data: { serviced_offices: [project(7, 5)] } })
})

it('leaves out a project whose place is unknown, and a kind that fails', async () => {
  // Neighbourhood 99 isn't among the answers and project 2 has none, so of this kind only project
  // 3 remains. No answer is set for cls, the kind that fails.
  service.answer('/serviced_apartments', { data: { serviced_apartments: [project(1, 99), project(2), project(3, 5)] } })
  const rows = await fetchServicedRows({ sa: [1, 2, 3], cls: [4], so: [7], cws: [] })
  expect(rows.map(({ id }) => id)).toEqual(['sa_3', 'so_7'])
  expect(rows[0]!.data_item.city.name).toBe('Taipei')
})

it('fails when no kind arrives', async () => {
  await expect(fetchServicedRows({ cls: [4] })).rejects.toThrow()
  // With no ids nothing is asked, so the result is empty rather than an error.
  expect(await fetchServicedRows({ cls: [] })).toEqual([])
})
