/*
 * Checks the orders that sortServicedProjects gives, and the requests and the failure of
 * fetchServicedApartmentListData against a fake service that is reset after each test.
 */
import { afterEach, expect, it } from 'vitest'

import { sortServicedProjects } from '../common/listings/sortServicedProjects'
import { pristineServicedApartmentFilters } from '../core/config/pristineFilters'
import type { Listing, SearchSectionCode, ServicedProject } from '../core/records'
import { fakeService } from '../core/web/fakeService.fixture'
import { fetchServicedApartmentListData } from './fetchServicedApartmentListData'

const service = fakeService()
afterEach(service.reset)

const building = { name: '', latitude: 0, longitude: 0 }
/**
 * The cast lets the tests leave out the fields they do not need.
 */
const project = (id: number, listings?: Partial<Listing>[]) => ({ id, building, listings }) as ServicedProject
const priced = (id: number, ...prices: number[]) =>
  project(
    id,
    prices.map((price) => ({ price })),
  )
const sized = (id: number, ...sizes: (string | null)[]) =>
  project(
    id,
    sizes.map((net_area_size) => ({ price: 1, net_area_size })),
  )

/**
 * Projects 1 and 4 share the lowest price of 800 and swap places between the directions:
 * descending is the exact reverse, and the 1200 does not lift project 1. Project 3, without
 * listings, comes last ascending and first descending.
 */
const byPrice = [priced(1, 800, 1200), priced(2, -1000000001, 500), project(3), priced(4, 800)]
/**
 * Ascending goes by the smallest size, descending by the largest: project 2 leads with 200.5, then
 * follows project 4 with 900 against 1000. Compared as text, 1000 would come before 200.5, so the
 * orders hold only for numbers.
 */
const bySize = [sized(1, '500'), sized(2, '200.5', '900'), sized(3, null), sized(4, '1000', 'n/a')]

it.each([
  ['price_asc', byPrice, [2, 1, 4, 3]],
  ['price_desc', byPrice, [3, 4, 1, 2]],
  ['gross_asc', bySize, [2, 1, 4, 3]],
  ['gross_desc', bySize, [3, 4, 2, 1]],
  ['score_desc', byPrice, [1, 2, 3, 4]],
])('sorts projects by %s', (sortValue, projects, ids) => {
  expect(sortServicedProjects(projects, sortValue).map(({ id }) => id)).toEqual(ids)
})

const criteria = (section: SearchSectionCode, neighbourhood_ids: number[] = []) => ({
  ...pristineServicedApartmentFilters,
  neighbourhood_ids,
  section,
  cityId: 1,
  sortValue: 'score_desc',
})

it('asks for the projects of each section', async () => {
  for (const kind of ['serviced_apartments', 'coliving_spaces', 'serviced_offices', 'coworking_spaces'])
    service.answer(`/${kind}`, { data: { [kind]: [project(7)] } })
  // Awaiting inside the loop keeps the requests in a fixed order for the comparison below. Only so
  // gets neighbourhoods, so both forms are covered: neighbourhood_ids[] repeated for each id, and
  // a bare neighbourhood_ids= for none.
  for (const section of ['sa', 'cls', 'so', 'cws'] as const)
    expect(await fetchServicedApartmentListData(criteria(section, section === 'so' ? [5, 9] : []))).toHaveLength(1)

  const flags = 'price_min=&price_max=&include_serviced_apartment=true&include_coliving_space=true'
  expect(service.paths()).toEqual([
    `/serviced_apartments?city_id=1&neighbourhood_ids=&${flags}`,
    `/coliving_spaces?city_id=1&neighbourhood_ids=&${flags}`,
    `/serviced_offices?city_id=1&neighbourhood_ids[]=5&neighbourhood_ids[]=9&${flags}`,
    `/coworking_spaces?city_id=1&neighbourhood_ids=&${flags}`,
  ])
})

it('takes a reply without the list for a failure, not for an empty list', async () => {
  service.answer('/serviced_offices', { data: {} })
  await expect(fetchServicedApartmentListData(criteria('so'))).rejects.toThrow()
})
