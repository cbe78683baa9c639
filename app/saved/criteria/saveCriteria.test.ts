/*
 * Checks that newly saved criteria end up in the user's store whatever becomes of the list request
 * made around the same time. A fake service answers or holds requests by path, and price_max tells
 * the versions apart: 1 is old, 2 is new.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

import { refreshSavedSearches } from '../../common/criteria/refreshSavedSearches'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { AppInitializers } from '../../core/start/AppInitializers'
import { UserContext } from '../../core/stores/UserContext'
import { fakeService, settle } from '../../core/web/fakeService.fixture'
import type { EditedSearch } from './editedSearch'
import { saveCriteria } from './saveCriteria'

const service = fakeService()
const LIST = '/my/listing_searches'
const UPDATE = '/my/listing_searches/7/update'
vi.spyOn(AppInitializers, 'run_initializers_promise').mockResolvedValue(undefined)

const search = (price_max: number) => ({ id: 7, city_id: 1, created_at: '', price_max }) as EditedSearch
const listWith = (price_max: number) => ({ data: { listing_searches: [search(price_max)] } })
const held = () => UserContext.getState().savedListingSearches?.map(({ price_max }) => price_max)

beforeEach(() => {
  service.reset()
  UserSessionAuthenticationData.set('access', 'secret')
  // The store starts with the old criteria.
  UserContext.setState({ savedListingSearches: [search(1)] })
})
// Fake timers left on would stop the waits of later tests.
afterEach(() => vi.useRealTimers())

it('keeps new criteria when an older list arrives after them', async () => {
  // This first request stays open until after the save, and its late answer still has price 1.
  // Storing that answer as it is would undo the save.
  const answerOlder = service.hold(LIST)
  const reading = refreshSavedSearches()
  await settle()
  service.answer(LIST, listWith(1))
  service.answer(UPDATE, {})
  await saveCriteria(search(2))
  service.answer(LIST, listWith(2))
  answerOlder(listWith(1))
  await reading
  expect(held()).toEqual([2])
})

it('saves while the list can’t be had', async () => {
  vi.useFakeTimers()
  service.hold(LIST)
  service.answer(UPDATE, {})
  const saving = saveCriteria(search(2))
  // As long as saveCriteria waits for the list. After that it must go on with the stored one.
  await vi.advanceTimersByTimeAsync(5000)
  await saving
  expect(held()).toEqual([2])
})
