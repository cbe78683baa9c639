/*
 * Checks the two count fetchers against a fake web service: what they send, which address they
 * call and what they make of the reply. Each test first sets the answer for a path, then calls a
 * fetcher and inspects its result or the recorded requests.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'

import { AppConfig } from '../core/config/AppConfig'
import { fakeService } from '../core/web/fakeService.fixture'
import { fetchListingCountData } from './fetchListingCountData'
import { fetchServicedListingCountData } from './fetchServicedListingCountData'

/**
 * Made anew before each test, so that answers and recorded requests from one test don't reach the
 * next.
 */
let service: ReturnType<typeof fakeService>
beforeEach(() => {
  service = fakeService()
})
afterEach(() => service.reset())

const { pristineFilters, pristineServicedApartmentFilters } = AppConfig

// The exact body matters here: the two flags ask for a count alone and keep it from being stored
// as a search of the user's.
test('counting listings saves no search and fetches none', async () => {
  service.answer('/searches/listings', { data: { listing_count: 12 } })
  expect(await fetchListingCountData(pristineFilters, 3)).toBe(12)
  expect(service.requests[0]?.body).toEqual({
    listing_search: pristineFilters,
    do_not_save_listing_search: true,
    listing_count_only: true,
    city_id: 3,
  })
})

// Both fetchers turn a missing count into 0, so a reply with no data at all has to reject, or a
// failure would look like a search without results.
test('a reply without data is a failure, not an empty result', async () => {
  service.answer('/searches/listings', {})
  service.answer('/serviced_apartments', {})
  await expect(fetchListingCountData(pristineFilters)).rejects.toThrow()
  await expect(fetchServicedListingCountData(pristineServicedApartmentFilters, [], 1, 'sa')).rejects.toThrow()
})

// Each section code must lead to its own path. The provider ids are left undefined here, which the
// fetcher has to accept.
test.each([
  ['sa', 'serviced_apartments'],
  ['cls', 'coliving_spaces'],
  ['so', 'serviced_offices'],
  ['cws', 'coworking_spaces'],
] as const)('projects of section %s are counted at %s', async (section, path) => {
  service.answer(`/${path}`, { data: { project_count: 4 } })
  expect(await fetchServicedListingCountData(pristineServicedApartmentFilters, undefined, 1, section)).toBe(4)
})

test("a provider's offices are counted within their area", async () => {
  service.answer('/serviced_offices', { data: { project_count: 1 } })
  // The spread makes a copy, so the pristine filter shared by these tests stays unchanged.
  const filter = { ...pristineServicedApartmentFilters, area_min: 100, area_max: 500, neighbourhood_ids: [7, 8] }
  await fetchServicedListingCountData(filter, [9], 1, 'so')
  // The query is parsed from the part after the question mark, which makes every value a string:
  // 100 is compared as '100'. Lists appear as repeated keys ending in [], hence getAll.
  const query = new URLSearchParams(service.paths()[0]?.split('?')[1])
  expect([query.get('area_min'), query.get('area_max')]).toEqual(['100', '500'])
  expect([query.get('net_area_min'), query.get('net_area_max')]).toEqual(['100', '500'])
  expect(query.getAll('neighbourhood_ids[]')).toEqual(['7', '8'])
  expect(query.getAll('serviced_office_provider_ids[]')).toEqual(['9'])
  expect(query.get('request_type')).toBe('project_count_only')
})
