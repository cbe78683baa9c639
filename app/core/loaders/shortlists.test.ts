/*
 * Drives the shortlist stores through the start-up initializers and through direct calls, with the
 * fake service in place of the web. The mocked setters stand for the shared state: what they
 * receive is what the app would show. They are registered once for the whole run, so each test
 * clears their calls and signs the same user in again.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'

import { setI18nConfig } from '../i18n'
import { UserSessionAuthenticationData } from '../session/UserSessionAuthenticationData'
import { AppInitializers } from '../start/AppInitializers'
import { fakeService, settle } from '../web/fakeService.fixture'
import {
  ShortlistedBuildingsAuthenticationData,
  ShortlistedCoworkingSpaceEntriesAuthenticationData,
  ShortlistedListingsController,
  ShortlistedServicedOfficeEntriesAuthenticationData,
} from './shortlists'

const service = fakeService()
const setBuildings = vi.fn()
const setExpiredBuildings = vi.fn()
const setOffices = vi.fn()

const start = () => {
  AppInitializers.reset_state()
  return AppInitializers.run_initializers_promise(true)
}

// Registered once, because `start` runs the same initializers again; doing this before each test
// would add them repeatedly.
beforeAll(() => {
  ShortlistedBuildingsAuthenticationData.add_initializer(setBuildings, setExpiredBuildings)
  ShortlistedServicedOfficeEntriesAuthenticationData.add_initializer(setOffices)
})

beforeEach(() => {
  service.reset()
  vi.clearAllMocks()
  // One test below switches to Chinese, so the language is put back here.
  setI18nConfig('en', true)
  UserSessionAuthenticationData.set('access', 'secret')
})

it('fills the lists at every start while a user is signed in', async () => {
  // The reply has no `expired_building_ids`; a missing expired list is read as empty, which is why
  // the second setter gets `[]`.
  service.answer('/my/shortlisted_buildings/ids', { data: { building_ids: [4, 5] } })
  service.answer('/my/shortlisted_serviced_office_entries/ids', { data: { serviced_office_ids: [6] } })
  await start()
  expect(setBuildings).toHaveBeenCalledWith([4, 5])
  expect(setExpiredBuildings).toHaveBeenCalledWith([])
  expect(setOffices).toHaveBeenCalledWith([6])
  expect(service.requests.every(({ hasSession }) => hasSession)).toBe(true)

  // Signed out, a start sends no request at all. The record is emptied first, so the earlier
  // requests don't count.
  UserSessionAuthenticationData.clear()
  service.requests.length = 0
  await start()
  expect(service.requests).toEqual([])
})

it('keeps the lists when a reply fails or has the wrong form', async () => {
  // An object in place of the expired list spoils the whole reply: the valid `building_ids` aren't
  // handed over either, so the two lists can't drift apart.
  service.answer('/my/shortlisted_buildings/ids', { data: { building_ids: [4], expired_building_ids: {} } })
  await start()
  expect(setBuildings).not.toHaveBeenCalled()
  expect(setOffices).not.toHaveBeenCalled()
  // At start-up the failure stays quiet, but a direct refresh rejects, with the reply's data
  // attached as JSON text.
  await expect(ShortlistedBuildingsAuthenticationData.refresh_all_ids_promise()).rejects.toMatchObject({
    name: 'ShortlistedBuildingsAuthenticationData.fetch_all_ids_from_server_promise error',
    message: 'UNKNOWN_SERVER_SCHEMA_ERROR',
    data: '{"building_ids":[4],"expired_building_ids":{}}',
  })
})

// A change of user or of language while a request is open makes its reply stale.
it.each([
  ['the user signed out', () => UserSessionAuthenticationData.clear()],
  ['another user signed in', () => void UserSessionAuthenticationData.set('other', 'secret')],
  ['the language changed', () => void setI18nConfig('zh-CN', true)],
])('writes nothing that arrives after %s', async (_, change) => {
  const answer = service.hold('/my/shortlisted_buildings/ids')
  const run = start()
  // The request has to be out before the change; otherwise the test wouldn't cover a late reply.
  await settle()
  change()
  answer({ data: { building_ids: [4] } })
  await run
  expect(setBuildings).not.toHaveBeenCalled()
})

it('gives no screen the ids of a former user', async () => {
  const answer = service.hold('/my/shortlisted_listings/ids')
  const refresh = ShortlistedListingsController.refresh_all_ids_promise()
  UserSessionAuthenticationData.set('other', 'secret')
  answer({ data: { listing_ids: [4], expired_listing_ids: [] } })
  // A refresh hands its ids to the caller and not to a setter, so it must reject here instead of
  // resolving with the other user's list.
  await expect(refresh).rejects.toMatchObject({ message: 'CANNOT_BE_AUTHENTICATED' })
})

it('adds and removes one id', async () => {
  service.answer('/my/shortlisted_buildings/create', {})
  service.answer('/my/shortlisted_domivera_business_center_entries/destroy', {})
  await ShortlistedBuildingsAuthenticationData.shortlist(7)
  await ShortlistedCoworkingSpaceEntriesAuthenticationData.unshortlist(8)
  // The id travels in the query under each store's own key, and the action is the last part of the
  // path.
  expect(service.requests.map(({ method, path }) => `${method} ${path}`)).toEqual([
    'POST /my/shortlisted_buildings/create?building_id=7',
    'DELETE /my/shortlisted_domivera_business_center_entries/destroy?domivera_business_center_entry_id=8',
  ])
})
