/*
 * Runs the advertisement store against a fake web service and a spied navigation, so that a reply
 * goes in and slots, draws and opened banners come out. The store, the key-value storage and the
 * current city are shared by the tests, hence the reset before each one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { keyValueStore } from '../../platform/keyValueStore'
import { CityModel } from '../models/CityModel'
import { NavigationHelpers } from '../navigation/NavigationHelpers'
import type { Advertisement, City } from '../records'
import { fakeService, settle } from '../web/fakeService.fixture'
import { AdsStore } from './AdsStore'

const service = fakeService()
const navigate = vi.spyOn(NavigationHelpers, 'navigate').mockImplementation(() => undefined)

const load = (advertisements: Advertisement[] | undefined) => {
  service.answer('/advertisements', { data: { advertisements } })
  // Resolves after the slots are filled and the banner is decided, so a test can check at once.
  return AdsStore.fetch_and_invoke_ads()
}

beforeEach(() => {
  navigate.mockClear()
  // Without this the last banner's time and link would carry over and hold back a banner in the
  // next test.
  keyValueStore.clearAll()
  CityModel.current = null
})
afterEach(() => vi.useRealTimers())

const wide = (ad_type: string, title: string) => ({
  ad_type: `searcher_app_${ad_type}_listing_search_page`,
  ad_position: 'searcher_app_mobile_list_view_wide_mode',
  title,
})
const fullScreen = (title: string, probability_percent: number) => ({
  ad_type: 'image_banner_with_link',
  ad_position: 'full_listing_screen',
  title,
  probability_percent,
})

it('puts each advertisement in its place until a reply no longer has it', async () => {
  // "narrow" has the right type but the wrong position, so "first" wins as the earliest match.
  await load([
    { ...wide('city_level_residential_for_rent', 'narrow'), ad_position: 'elsewhere' },
    wide('city_level_residential_for_rent', 'first'),
    wide('city_level_residential_for_rent', 'second'),
    wide('building_level_commercial_for_sale', 'building'),
    fullScreen('full', 100),
  ])
  expect(AdsStore.list_view_residential_rent_ad?.title).toBe('first')
  expect(AdsStore.building_page_cs_ad?.title).toBe('building')
  expect(AdsStore.neighbourhood_page_rr_ad).toBeNull()

  // A reply without a list changes nothing, whereas an empty list clears the slots.
  await load(undefined)
  expect(AdsStore.list_view_residential_rent_ad?.title).toBe('first')
  await load([])
  expect(AdsStore.list_view_residential_rent_ad).toBeNull()
  expect(AdsStore.get_full_screen_listing_ad()).toBeUndefined()
})

// A draw of 0.31 becomes 31: the running total is 30 after "a" and 100 after "b", so "b" is
// picked. With weights 10 and 20 the total ends at 30, below 50, and the first one is taken.
it.each([
  [0.29, [30, 70], 'a'],
  [0.31, [30, 70], 'b'],
  [0.5, [10, 20], 'a'],
  [0.5, [0], 'a'],
])('draws %d by the weights %j', async (drawn, weights, title) => {
  await load(weights.map((weight, index) => fullScreen('abc'.charAt(index), weight)))
  vi.spyOn(Math, 'random').mockReturnValueOnce(drawn)
  expect(AdsStore.get_full_screen_listing_ad()?.title).toBe(title)
})

it('opens the first banner of the session once in twelve hours, and a new one at once', async () => {
  // Only `Date` is faked; real timers keep running, so awaited replies still arrive.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2024-05-01T00:00:00Z') })
  const banner = (link: string, times = {}) => ({ ad_type: 'session_banner', link_url: link, campaign_id: 1, ...times })
  const opened = () => navigate.mock.calls.map(([, params]) => (params as Advertisement).link_url)

  await load([banner('a'), banner('b')])
  vi.setSystemTime(Date.parse('2024-05-01T11:59:00Z'))
  await load([banner('a')])
  expect(opened()).toEqual(['a'])
  // Another link needs no pause. This also restarts the twelve hours at 11:59, now for "b".
  await load([banner('b')])
  await load([banner('c', { end_time: '2024-05-01T11:00:00Z' })])
  await load([banner('c', { start_time: '2024-05-01T13:00:00Z' })])
  expect(opened()).toEqual(['a', 'b'])
  vi.setSystemTime(Date.parse('2024-05-02T00:00:00Z'))
  // 12 hours and 1 minute after "b" was last opened, and past its start time.
  await load([banner('b', { start_time: '2024-05-01T13:00:00Z' })])
  expect(opened()).toEqual(['a', 'b', 'b'])
})

it('opens nothing over another city’s screens', async () => {
  const answer = service.hold('/advertisements')
  const loading = AdsStore.fetch_and_invoke_ads()
  // Lets the request get under way before the city changes from none to 4.
  await settle()
  CityModel.current = { id: 4 } as City
  answer({ data: { advertisements: [{ ad_type: 'session_banner', link_url: 'a' }] } })
  await loading
  expect(navigate).not.toHaveBeenCalled()
})
