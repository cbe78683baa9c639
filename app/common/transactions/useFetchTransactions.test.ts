// @vitest-environment happy-dom
import { act, createElement, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'

import { AppInitializers } from '../../core/start/AppInitializers'
import { fakeService, settle } from '../../core/web/fakeService.fixture'
import { useFetchTransactions } from './useFetchTransactions'

// React reads this global to learn that updates are wrapped in act; without it, act warns that the
// environment isn't set up for it.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
// Each fetch awaits the initializers before it sends a request, so a resolved promise stands in
// for them.
vi.spyOn(AppInitializers, 'run_initializers_promise').mockResolvedValue(undefined)
const service = fakeService()

type Options = Parameters<typeof useFetchTransactions>[0]
let root: ReturnType<typeof createRoot>
/**
 * What the hook returned at the latest commit. Read it only after awaiting show or after.
 */
let list: ReturnType<typeof useFetchTransactions>

function List(options: Options) {
  const result = useFetchTransactions(options)
  // Without a list of dependencies the effect runs after every commit, so list doesn't lag behind
  // the hook.
  useEffect(() => {
    list = result
  })
  return null
}

/**
 * Makes a change and waits for the replies inside one act, so that the state updates they cause
 * are applied before the test goes on.
 */
const after = (change: () => void) =>
  act(async () => {
    change()
    await settle()
  })
const show = (options: Options) => after(() => root.render(createElement(List, options)))
/**
 * Must be called before the change that sends the request. Without pagination the reply names no
 * last page.
 */
const answer = (ids: number[], pagination?: object) =>
  service.answer('/real_estate/transaction/records', {
    data: { real_estate_transaction_records: ids.map((id) => ({ id })) },
    pagination,
  })
const idsShown = () => list.transactions.map(({ id }) => id)

beforeEach(() => {
  service.reset()
  root = createRoot(document.createElement('div'))
})
afterEach(() => act(() => root.unmount()))

test('asks for one place, a building before a neighbourhood, and ends at the last page allowed', async () => {
  answer([1, 2], { last_page_number: 9 })
  const search_criteria_set = { price: { min: 5 } }
  // Both places are given, and the limit of 2 pages lies below the 9 that the service reports.
  await show({ page_size: 2, max_page_number: 2, building_id: 7, neighbourhood_id: 3, search_criteria_set })
  expect(list).toMatchObject({ limitReached: false, shouldFetch: false })
  // Sale 2 is on both pages but must be listed once.
  answer([2, 3], { last_page_number: 9 })
  await after(() => list.fetchMore())
  expect(list.limitReached).toBe(true)
  // Asks beyond the limit; a third request would show up among the paths compared below.
  await after(() => list.fetchMore())

  expect(idsShown()).toEqual([1, 2, 3])
  const rest = 'page_size=2&search_criteria_set[price][min]=5&building_id=7&allow_empty_net_area_size=false'
  expect(service.paths()).toEqual([1, 2].map((page) => `/real_estate/transaction/records?page=${page}&${rest}`))
})

test.each([
  ['an empty place', [], { last_page_number: 0 }, true],
  ['a reply that names no last page', [1], undefined, false],
])('knows whether there may be more after %s', async (_, ids, pagination, isEnd) => {
  // A last page of 0 is the end, as 1 >= 0. With none named, page 1 + 1 = 2 is assumed, and 1 >= 2
  // is false.
  answer(ids, pagination)
  await show({ page_size: 10, neighbourhood_id: 3, allow_empty_net_area_size: true })
  expect(list.limitReached).toBe(isEnd)
  expect(service.paths()[0]).toContain('&neighbourhood_id=3&allow_empty_net_area_size=true')
})

test('asks again for a page that failed, and starts over for another place', async () => {
  service.answer('/real_estate/transaction/records', new Response('{}', { status: 500 }))
  await show({ page_size: 10, building_id: 7 })
  // A failed first page must not pass for the end of the list.
  expect(list).toMatchObject({ hasFailed: true, shouldFetch: false, limitReached: false })
  answer([1], { last_page_number: 1 })
  await after(() => list.retry())
  expect(idsShown()).toEqual([1])
  answer([2], { last_page_number: 1 })
  // The same root is rendered again with other options, so sale 1 has to go instead of staying in
  // front of sale 2.
  await show({ page_size: 10, building_id: 8 })
  expect(idsShown()).toEqual([2])
})
