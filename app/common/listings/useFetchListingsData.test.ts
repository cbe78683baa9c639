/*
 * Checks how a page of listings is fetched, joined with its places and given a sponsored row,
 * against a fake service that records requests and answers by path. A search goes first, then
 * look-ups of buildings, neighbourhoods and cities, where one reply supplies the ids for the next.
 * The service and the advertisement slot are shared by the tests, so both are cleared after each.
 */
import { afterEach, expect, it, vi } from 'vitest'

import { AppInitializers } from '../../core/start/AppInitializers'
import { AdsStore } from '../../core/loaders/AdsStore'
import { fakeService, settle } from '../../core/web/fakeService.fixture'
import { fetchData, fetchPageWithAdvertisement } from './useFetchListingsData'

const service = fakeService()
vi.spyOn(AppInitializers, 'run_initializers_promise').mockResolvedValue(undefined)
afterEach(() => {
  service.reset()
  AdsStore.list_view_residential_rent_ad = null
})

const listings = (...ids: number[]) => ids.map((id) => ({ id, building_id: 70 }))
const answerListings = (found: object[]) =>
  service.answer('/searches/listings', { data: { listings: found }, pagination: { last_page_number: 3 } })

it('joins each listing with its building, neighbourhood and city, asking once for each', async () => {
  // Building 71 is asked for but not returned, and listing 3 names no building; both keep their
  // row, with the places undefined.
  answerListings([{ id: 1, building_id: 70 }, { id: 2, building_id: 71 }, { id: 3 }, { id: 4, building_id: 70 }])
  service.answer('/buildings/page/1/per/1000', { data: { buildings: [{ id: 70, neighbourhood_id: 5 }] } })
  service.answer('/neighbourhoods/page/1/per/1000', { data: { neighbourhoods: [{ id: 5, city_id: 9 }] } })
  service.answer('/cities/page/1/per/1000', { data: { cities: [{ id: 9 }] } })

  const [items, pagination] = await fetchData({ sort: 'price_asc', city_id: undefined, price: null }, 2)

  // An undefined member is dropped from the body, while null is sent on.
  expect(service.requests[0]!.body).toEqual({ page: 2, page_size: 20, sort: 'price_asc', price: null })
  expect(
    service
      .paths()
      .slice(1)
      .map((path) => path.replace(/&.*/, '')),
  ).toEqual([
    '/buildings/page/1/per/1000?ids=70,71',
    '/neighbourhoods/page/1/per/1000?ids=5',
    '/cities/page/1/per/1000?ids=9',
  ])
  expect(items.map(({ id, building, neighbourhood, city }) => [id, building?.id, neighbourhood?.id, city?.id])).toEqual(
    [
      [1, 70, 5, 9],
      [2, undefined, undefined, undefined],
      [3, undefined, undefined, undefined],
      [4, 70, 5, 9],
    ],
  )
  expect(pagination).toEqual({ last_page_number: 3 })
})

it('sends nothing for an empty list of ids', async () => {
  expect(await fetchData({ ids: [] }, 1)).toEqual([[], {}])
  expect(service.requests).toEqual([])
})

it('fails on a reply without listings', async () => {
  service.answer('/searches/listings', { data: {} })
  await expect(fetchData({}, 1)).rejects.toThrow()
})

it.each([
  ['third', [1, 2, 3, 4], [1, 2, 'advertisement', 3, 4]],
  ['last on a short page', [1], [1, 'advertisement']],
])('puts what the slot holds when the page arrives %s', async (_place, ids, expected) => {
  answerListings(listings(...ids))
  // Holding the buildings reply leaves the page half fetched while the slot is filled. The
  // advertisement still shows up, because the slot is read only after the join.
  const release = service.hold('/buildings/page/1/per/1000')
  const page = fetchPageWithAdvertisement({ advertisement_identifier: 'list_view_residential_rent_ad' }, 1)
  await settle()
  AdsStore.list_view_residential_rent_ad = { ad_type: 'x', title: 'Moving', campaign_id: 4 }
  release({ data: { buildings: [] } })

  const { items } = await page
  // A splice at index 2 of a one-row list appends, so [1] becomes [1, 'advertisement'].
  expect(items.map(({ id }) => id)).toEqual(expected)
  // ad_type and campaign_id aren't copied; the link, image and subtitle are undefined members,
  // which toEqual ignores.
  expect(items.find(({ id }) => id === 'advertisement')).toEqual({ id: 'advertisement', title: 'Moving' })
})
