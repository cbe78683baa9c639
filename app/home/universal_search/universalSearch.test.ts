// @vitest-environment happy-dom
import { act, createElement, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, test, vi } from 'vitest'

import { findMatches } from '../../common/search/findMatches'
import { CityContext } from '../../core/stores/CityContext'
import { AppInitializers } from '../../core/start/AppInitializers'
import { fakeService } from '../../core/web/fakeService.fixture'
import { startOver } from './startOver'
import { searchHistoryKey, useSearchHistory } from './useSearchHistory'

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
vi.spyOn(AppInitializers, 'run_initializers_promise').mockResolvedValue(undefined)
const service = fakeService()
beforeEach(() => service.reset())

test('remembers the last five places, each once, for each kind and city', async () => {
  let history: ReturnType<typeof useSearchHistory>
  const Holder = ({ name }: { name: string }) => {
    const latest = useSearchHistory(name)
    useEffect(() => {
      history = latest
    })
    return null
  }
  const root = createRoot(document.createElement('div'))
  const show = (name: string) => act(async () => root.render(createElement(Holder, { name })))
  await show(searchHistoryKey('residential', 7))
  expect(history!.searchHistoryItems).toBeUndefined()
  await act(async () => ['a', 'b', 'c', 'd', 'e', 'b', 'f'].forEach((name) => history.updateSearchHistory(name)))
  expect(history!.searchHistoryItems).toEqual(['f', 'b', 'e', 'd', 'c'])
  await show(searchHistoryKey('commercial', 7))
  expect(history!.searchHistoryItems).toBeUndefined()
  await show(searchHistoryKey('residential', 7))
  await act(async () => history.clearSearchHistory())
  expect(history!.searchHistoryItems).toEqual([])
  await act(async () => root.unmount())
})

const NEIGHBOURHOODS = '/searches/neighbourhoods/page/1/per/20'
const BUILDINGS = '/searches/buildings/page/1/per/20'
const found = { id: 1, name: 'Bay' }
const failed = () => new Response('{}', { status: 500 })

test.each<[string, unknown, unknown, object | 'failure']>([
  [
    'both',
    { data: { neighbourhoods: [found] } },
    { data: { buildings: [found] } },
    { neighbourhoods: [found], buildings: [found] },
  ],
  ['nothing', { data: {} }, { data: { buildings: [] } }, { neighbourhoods: [], buildings: [] }],
  ['half, the other half failed', failed, { data: { buildings: [found] } }, { neighbourhoods: [], buildings: [found] }],
  ['nothing, as half failed', { data: { neighbourhoods: [] } }, failed, 'failure'],
])('finds %s', async (_, neighbourhoods, buildings, outcome) => {
  service.answer(NEIGHBOURHOODS, neighbourhoods)
  service.answer(BUILDINGS, buildings)
  expect(await findMatches(' a&b ', 3, 'commercial').catch(() => 'failure')).toEqual(outcome)
  expect(service.paths()).toEqual([
    `${NEIGHBOURHOODS}?city_id=3&query= a&b `,
    `${BUILDINGS}?city_id=3&query= a&b &page_property_type=commercial`,
  ])
})

test('drops the criteria, but keeps sale a sale', () => {
  CityContext.getState().setGlobalFilter((filter) => ({ ...filter, is_rental: false, price_max: 5 }))
  startOver('commercial')
  expect(CityContext.getState().globalFilter).toMatchObject({
    is_rental: false,
    is_commercial_listing: true,
    price_max: null,
  })
})
