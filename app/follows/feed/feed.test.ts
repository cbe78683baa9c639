// @vitest-environment happy-dom
import { act, createElement, useState } from 'react'
import { createRoot } from 'react-dom/client'
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest'

import * as navigation from '../../core/navigation/navigationRef'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { AppInitializers } from '../../core/start/AppInitializers'
import { fakeService } from '../../core/web/fakeService.fixture'
import { keyValueStore } from '../../platform/keyValueStore'
import type { Followings } from '../useFollowings'
import { countNews } from './countNews'
import { feedCriteria } from './feedCriteria'
import { feedView } from './feedView'
import { filterSections } from './filterSections'
import { type FollowingFilter, isFiltering, pristineFollowingFilter, toggleRejected } from './followingFilter'
import { announceNews } from './newsAnnouncements'
import { getSeenUntil, newsLists, setSeenUntil } from './seenNews'
import { useMarkAsSeen } from './useMarkAsSeen'
import { useNewsCount } from './useNewsCount'
import { type ShownNews, type Updates, useUpdates } from './useUpdates'

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
vi.spyOn(AppInitializers, 'run_initializers_promise').mockResolvedValue(undefined)
const service = fakeService()

const nothing: Followings = {
  buildingFollowings: [],
  neighbourhoodFollowings: [],
  countryFollowings: [],
  schoolFollowings: [],
  landmarkFollowings: [],
  publicTransportStopFollowings: [],
  streetFollowings: [],
  specialCategoriesFollowings: [],
}
const followings: Followings = {
  ...nothing,
  buildingFollowings: [
    {
      id: 1,
      building_id: 7,
      is_following_for_residential_content: true,
      is_following_for_residential_rental_content: true,
      is_following_for_residential_sale_transactions_content: true,
      is_following_for_commercial_content: true,
      is_following_for_commercial_rental_content: true,
    },
    { id: 2, building_id: 8, is_following_for_residential_content: true, is_following_for_residential_rental_content: true }, // prettier-ignore
  ],
  countryFollowings: [{ country_name_en: 'Japan' }],
  schoolFollowings: [{ id: 5, city_school: { id: 50, name: 'School' } }],
  specialCategoriesFollowings: [{ special_category_type: 'great_deals' }],
}
const without = (
  ...[member, entry]: Parameters<typeof toggleRejected> extends [unknown, ...infer Rest] ? Rest : never
) => toggleRejected(pristineFollowingFilter, member, entry)

describe('what the lists ask for', () => {
  it('follows the kinds of content and news chosen for each place', () => {
    const { rental, sale, transaction } = feedCriteria(followings, pristineFollowingFilter)
    expect(rental).toMatchObject({ is_rental: true, residential_building_ids: [8, 7], commercial_building_ids: [7] })
    expect(rental).not.toHaveProperty('country_names')
    expect(sale).toMatchObject({ is_rental: false, residential_building_ids: [], country_names: ['Japan'] })
    expect(transaction).toMatchObject({ residential_building_ids: [7], commercial_building_ids: [] })
  })

  it.each<[string, FollowingFilter, object]>([
    ['one side of a place', without('rejected_building_following_data', { id: 7, follow_type: 'residential' }), { residential_building_ids: [8], commercial_building_ids: [7] }], // prettier-ignore
    ['a school by its following', without('rejected_school_following_ids', 5), { city_school_ids: [] }],
    [
      'nothing for the id of the school itself',
      without('rejected_school_following_ids', 50),
      { city_school_ids: [50] },
    ],
    ['a category', without('rejected_special_category_identifiers', 'great_deals'), { city_school_ids: [50] }],
  ])('leaves out %s', (_, filter, expected) => {
    const { rental } = feedCriteria(followings, filter)
    expect(rental).toMatchObject(expected)
    expect('include_great_deals_listings' in rental).toBe(!filter.rejected_special_category_identifiers.length)
  })
})

test('the filter names what is known by name, and a second tap takes an exclusion back', () => {
  const places = { neighbourhood: new Map(), building: new Map([[7, { id: 7, name: 'Seven' }]]) }
  const sections = filterSections(followings, places, [{ id: 1, name: '日本', name_en: 'Japan', cities: [] }])
  expect(sections.map(({ title, lines }) => [title, ...lines.map(({ label }) => label)])).toEqual([
    ['Estate (Residential)', 'Seven'],
    ['Building (Commercial)', 'Seven'],
    ['Other', '日本', 'School', 'Great Deals'],
  ])
  const [line] = sections[0]!.lines
  const excluded = line!.toggle(pristineFollowingFilter)
  expect([line!.isShown(excluded), sections[1]!.lines[0]!.isShown(excluded)]).toEqual([false, true])
  expect([excluded, line!.toggle(excluded)].map(isFiltering)).toEqual([true, false])
})

test('a kind that can’t be loaded is never taken for nothing', () => {
  const onlyCountries = { ...nothing, countryFollowings: followings.countryFollowings }
  const view = (held: Followings, isComplete: boolean, areListsEmpty = true) =>
    feedView({ followings: held, isComplete, isLoading: false }, areListsEmpty)
  expect(view(nothing, true)).toBe('invitation')
  expect(view({ ...nothing, streetFollowings: null }, false)).toBe('failed')
  expect(view({ ...followings, streetFollowings: null }, false)).toBe('feed')
  expect([view(onlyCountries, true), view(onlyCountries, true, false)]).toEqual(['invitation', 'feed'])
})

test('a count that fails leaves the others and what was known, and none looks further back than the feed', async () => {
  const criteria = feedCriteria(followings, pristineFollowingFilter)
  service.answer('/searches/listings', { data: {}, pagination: { total_record_count: 3 } })
  service.answer('/transactions/searches', new Response('{}', { status: 422 }))
  expect(
    await countNews(criteria, { transaction: 1, rental: 1, sale: 1 }, { transaction: 2, rental: 2, sale: 2 }),
  ).toMatchObject({
    counts: { transaction: 2, rental: 3, sale: 3 },
    failure: { response_status: 422 },
  })
  const { body } = service.requests.find(({ path }) => path === '/searches/listings')!
  const { earliest_posted_time_limit: earliest } = body as { earliest_posted_time_limit: string }
  expect(Date.now() - Date.parse(earliest)).toBeLessThan(31 * 24 * 3600_000)
})

describe('on the screen', () => {
  let root: ReturnType<typeof createRoot>
  beforeEach(() => {
    vi.useFakeTimers({ now: 1_000_000_000 })
    UserSessionAuthenticationData.set('key', 'secret')
    keyValueStore.clearAll()
    root = createRoot(document.createElement('div'))
  })
  afterEach(() => {
    act(() => root.unmount())
    vi.useRealTimers()
  })

  function Seen({ shownUntil }: { shownUntil: number | null }) {
    useMarkAsSeen('rental', shownUntil)
    return null
  }
  const show = (shownUntil: number | null) => act(() => root.render(createElement(Seen, { shownUntil })))

  it('counts news as seen after a moment, or when the user leaves before, up to what was shown', () => {
    show(500)
    vi.advanceTimersByTime(2999)
    expect(getSeenUntil('rental')).toBe(0)
    vi.advanceTimersByTime(1)
    expect(getSeenUntil('rental')).toBe(500)
    show(700)
    show(null)
    expect(getSeenUntil('rental')).toBe(700)
    expect(getSeenUntil('sale')).toBe(0)
  })

  it('takes what an earlier version noted for all lists', () => {
    keyValueStore.set('MY_NEWS_FEED_PAGE_LAST_VIEWED_AT', 300)
    setSeenUntil('rental', 500)
    expect(newsLists.map(getSeenUntil)).toEqual([300, 500, 300])
  })

  it('writes nothing once the user has signed out', () => {
    show(500)
    UserSessionAuthenticationData.clear()
    show(null)
    vi.runAllTimers()
    expect(getSeenUntil('rental')).toBe(0)
  })

  it('counts again while the feed is open, at once for an announcement, and keeps what it knows when that fails', async () => {
    const criteria = feedCriteria(followings, pristineFollowingFilter)
    let total = 0
    function Count({
      of,
      isAway = false,
      isOpen = true,
    }: {
      of: typeof criteria | null
      isAway?: boolean
      isOpen?: boolean
    }) {
      ;({ total } = useNewsCount(of, isAway, isOpen && !isAway))
      return null
    }
    const askedIn = async (minutes: number, change = () => {}) => {
      service.requests.length = 0
      await act(async () => change())
      await act(() => vi.advanceTimersByTimeAsync(minutes * 60_000))
      return service.requests.length
    }
    const render = (props: Parameters<typeof Count>[0]) => () => root.render(createElement(Count, props))
    const holds = (count: number) => {
      const reply = { data: { real_estate_transaction_records: [] }, pagination: { total_record_count: count } }
      for (const path of ['/searches/listings', '/transactions/searches']) service.answer(path, reply)
    }
    const COUNT = newsLists.length
    const lost = () => {
      throw new TypeError('Failed to fetch')
    }

    holds(0)
    expect([await askedIn(4, render({ of: criteria })), total]).toEqual([COUNT, 0])
    holds(2)
    expect([await askedIn(3), total]).toEqual([COUNT, 6])
    holds(3)
    expect([await askedIn(1, announceNews), total]).toEqual([COUNT, 9])

    service.answer('/searches/listings', lost)
    expect(await askedIn(2, announceNews)).toBeGreaterThan(COUNT)
    expect(total).toBe(9)
    // That another list was seen meanwhile tells nothing about those that can't be counted.
    await askedIn(1, () => setSeenUntil('transaction', Date.now()))
    expect(total).toBe(9)
    // Nor does it go on trying unseen.
    await askedIn(2, render({ of: criteria, isAway: true }))
    expect(await askedIn(60)).toBe(0)

    holds(4)
    expect([await askedIn(60, render({ of: criteria, isOpen: false })), total]).toEqual([COUNT, 12])
    expect([await askedIn(60, render({ of: null })), total]).toEqual([0, 0])
  })

  describe('while there is more than the feed shows', () => {
    const all = feedCriteria(followings, pristineFollowingFilter)
    const some = feedCriteria({ ...followings, buildingFollowings: [] }, pristineFollowingFilter)
    const again = { ...all, rental: { ...all.rental, residential_building_ids: [7, 8] } }
    const filter = without('rejected_school_following_ids', 5)
    const news = { newsAfter: () => ['sale' as const] }
    const start = { criteria: all, filter: pristineFollowingFilter, isReading: true, newsAfter: () => [] }

    it.each([
      ['news after a listing or another app', 'FollowStack', 60, news, 'offered'],
      ['another place that is followed since', 'FollowStack', 1, { criteria: some }, 'offered'],
      ['a place that was unfollowed and followed again', 'FollowStack', 1, { criteria: again }, 'kept'],
      ['nothing new', 'FollowStack', 60, {}, 'kept'],
      ['a changed filter', 'FollowStack', 0, { criteria: some, filter }, 'started over'],
      ['news where there was none', 'FollowStack', 1, { ...news, isReading: false }, 'started over'],
      ['news after another tab', 'Home', 1, news, 'started over'],
      ['nothing new after another tab', 'Home', 1, {}, 'kept'],
      ['a long time in another tab', 'Home', 6, {}, 'started over'],
    ])('%s', (_, tab, minutes, change, expected) => {
      let shown: ShownNews | null = null
      let offer: Updates | undefined
      function Feed(props: Parameters<typeof useUpdates>[2]) {
        const [news, setNews] = useState<ShownNews | null>(null)
        offer = useUpdates(news, setNews, props)
        shown = news
        return null
      }
      const visit = (props: Parameters<typeof useUpdates>[2]) => act(() => root.render(createElement(Feed, props)))
      const isNew = () => shown?.end === Date.now()
      vi.spyOn(navigation, 'currentTab').mockReturnValue(tab)
      visit({ ...start, isFocused: true })
      expect([isNew(), offer]).toEqual([true, undefined])

      visit({ ...start, isFocused: false })
      vi.advanceTimersByTime(minutes * 60_000 + 1)
      visit({ ...start, ...change, isFocused: true })
      expect(isNew() ? 'started over' : offer ? 'offered' : 'kept').toBe(expected)
      if (offer) act(offer.show)
      expect(isNew()).toBe(expected !== 'kept')
    })
  })
})
