/*
 * Runs the record models against a fake service and checks what they send, what they hand on and
 * how they fail. Most tests register answers by path, call a model and compare the recorded
 * requests or the result. Service, settings, session and start-up registry are shared by the whole
 * file, so the session is set again before each test, and tests that depend on the registry reset
 * it themselves.
 */
import { shuffle } from 'es-toolkit'
import { beforeEach, describe, expect, it, vi } from 'vitest'

import { AppConfig } from '../config/AppConfig'
import type { ListingContactRequest } from '../records'
import { SessionOver } from '../session/SessionOver'
import { UserSessionAuthenticationData } from '../session/UserSessionAuthenticationData'
import { AppInitializers } from '../start/AppInitializers'
import { fakeService, settle } from '../web/fakeService.fixture'
import { BuildingModel } from './BuildingModel'
import { CityModel } from './CityModel'
import { CitySchoolCatchmentAreaModel } from './CitySchoolCatchmentAreaModel'
import { DomiveraCountryEntryModel } from './DomiveraCountryEntryModel'
import { ListingContactRequestModel } from './ListingContactRequestModel'
import { ListingModel } from './ListingModel'
import { ListingSearchModel } from './ListingSearchModel'
import { NeighbourhoodModel } from './NeighbourhoodModel'
import { PublicTransportRouteModel } from './PublicTransportRouteModel'
import { RealEstateDeveloperEntityModel } from './RealEstateDeveloperEntityModel'

const service = fakeService()

// One test below switches to another user's session, so each test has to start from the same one
// again.
beforeEach(() => {
  service.reset()
  AppConfig.vars.deviceLocationCountryCode = 'HK'
  UserSessionAuthenticationData.set('access', 'secret')
})

// Each row holds the path to answer, the call that reads it and the name that its error must
// carry. The name is what tells the failing call apart, as the message is the same for all.
it.each([
  ['/cities/7', () => CityModel.find(7), 'CityModel.find error'],
  ['/cities/page/1/per/1000', () => CityModel.find_all_by_ids([7]), 'CityModel.find_all_by_ids error'],
  ['/neighbourhoods/7', () => NeighbourhoodModel.find(7), 'NeighbourhoodModel.find error'],
  [
    '/neighbourhoods',
    () => NeighbourhoodModel.fetch_and_cache_all(7),
    'NeighbourhoodModel.fetch_and_cache_all error [city_id: 7]',
  ],
  [
    '/public_transport/routes',
    () => PublicTransportRouteModel.fetch_and_cache_all(7),
    'PublicTransportRouteModel.fetch_and_cache_all error [city_id: 7]',
  ],
  [
    '/cities/7/schools/boundaries',
    () => CitySchoolCatchmentAreaModel.fetch_and_cache_all(7),
    'CitySchoolCatchmentAreaModel.fetch_and_cache_all error [city_id: 7]',
  ],
  ['/listings/7', () => ListingModel.find(7), 'ListingModel.find error'],
  ['/buildings/7', () => BuildingModel.find(7), 'BuildingModel.find error'],
  ['/buildings/page/1/per/1000', () => BuildingModel.find_all_by_ids([7]), 'BuildingModel.find_all_by_ids error'],
  ['/new_property_developments/7/details', () => BuildingModel.find_new_development(7), 'BuildingModel.find error'],
  [
    '/my/listings/contacts/requests/7',
    () => ListingContactRequestModel.find(7),
    'ListingContactRequestModel.fetch_one_from_server error in push notifications',
  ],
  ['/my/listing_searches', ListingSearchModel.fetch_all_promise, 'ListingSearchModel.fetch_all_promise error'],
])('a reply of %s without its member is a failure', async (path, call, name) => {
  // The first reply has data without the expected member, the second is no reply object at all.
  // Both must reject instead of handing undefined to the caller.
  for (const reply of [{ data: {} }, null]) {
    service.answer(path, reply)
    await expect(call()).rejects.toMatchObject({ name, message: 'UNKNOWN_SERVER_SCHEMA_ERROR' })
  }
})

it('never lets an id change the called endpoint', async () => {
  // As a path segment, ".." would lead up to another endpoint. The id has to be refused before
  // anything is sent, which the empty request list proves.
  await expect(ListingModel.find('..')).rejects.toMatchObject({ message: 'INPUT_INVALID' })
  expect(service.requests).toEqual([])
})

it('asks once for each listing, and not at all for none', async () => {
  service.answer('/searches/listings', { data: { listings: [{ id: 9 }, { id: 7 }] } })
  // The repeated 7 is sent once, and the result keeps the order of the reply, 9 before 7, not that
  // of the ids asked for.
  expect(await ListingModel.find_all_by_ids([7, 7, 9])).toEqual([{ id: 9 }, { id: 7 }])
  expect(await ListingModel.find_all_by_ids([])).toEqual([])
  expect(await BuildingModel.find_all_by_ids(undefined)).toEqual([])
  // The whole list is compared, so this single entry also shows that the calls with an empty and
  // with an undefined list sent nothing.
  expect(service.requests).toEqual([
    { method: 'POST', path: '/searches/listings', body: { ids: [7, 9], page: 1, page_size: 1000 }, hasSession: false },
  ])

  // A missing list counts as no hits here, unlike in the models above; a member that is there but
  // isn't an array is still an error.
  service.answer('/searches/listings', { data: {} })
  expect(await ListingModel.find_all_by_ids([7])).toEqual([])
  service.answer('/searches/listings', { data: { listings: {} } })
  await expect(ListingModel.find_all_by_ids([7])).rejects.toMatchObject({ name: 'ListingModel.find_all_by_ids error' })
})

it('sorts enquiries by pin, then by latest activity', () => {
  // Every enquiry is created at 08:00, the time that counts for those without a chat or an answer.
  const enquiry = (id: number, members: object) =>
    ({ id, created_at: '2024-05-01T08:00:00Z', response: null, ...members }) as ListingContactRequest
  // Both pinned ones lead, and the date of the pin doesn't matter: 1 was pinned years before 2 but
  // has activity at 09:30 against 08:00. Then follow 3 with 11:00, 4 with 10:00 from its chat, and
  // 5 with 08:00.
  const inOrder = [
    enquiry(1, { searcher_pinned_at: '2020-01-01', response: { created_at: '2024-05-01T09:30:00Z' } }),
    enquiry(2, { searcher_pinned_at: '2024-06-01' }),
    enquiry(3, { response: { created_at: '2024-05-01T11:00:00Z' } }),
    // The chat counts before the answer, even when it is older.
    enquiry(4, {
      domivera_chat_channel: { last_message_created_at: '2024-05-01T10:00:00Z' },
      response: { created_at: '2024-05-01T12:00:00Z' },
    }),
    enquiry(5, {}),
  ]
  // Shuffling keeps the expected order from being merely the order of the input.
  expect(shuffle(inOrder).sort(ListingContactRequestModel.sortListingContactRequests)).toEqual(inOrder)
})

describe('saved searches', () => {
  it('are read for all cities and sent with their criteria', async () => {
    service.answer('/my/listing_searches', { data: { listing_searches: [] } })
    service.answer('/my/listing_searches/7/update_last_seen_timestamp', {})
    service.answer('/my/listing_searches/7/update_email_notifications_subscription', {})
    await ListingSearchModel.fetch_all_promise()
    await ListingSearchModel.create_promise({ price_min: 5 }, { id: 3 })
    await ListingSearchModel.update_last_seen_timestamp(7, 1714550400000)
    await ListingSearchModel.change_neighbourhood_email_subscription(7, 'weekly')
    const base = '/my/listing_searches'
    // The requests must match in number and order, but each is compared only by the members given
    // here.
    expect(service.requests).toMatchObject([
      { method: 'GET', path: `${base}?features[]=listing_search__multiple_neighbourhoods&city_id=all` },
      { method: 'POST', path: `${base}?city_id=3`, body: { listing_search: { price_min: 5 } } },
      {
        method: 'PATCH',
        path: `${base}/7/update_last_seen_timestamp?last_seen_listings_logical_posted_at=1714550400000`,
      },
      { method: 'PATCH', path: `${base}/7/update_email_notifications_subscription`, body: { frequency: 'weekly' } },
    ])
  })

  it('are created only when the app is ready, and never in the next session', async () => {
    let becomeReady = () => {}
    const ready = new Promise<void>((resolve) => (becomeReady = resolve))
    // This initializer stays pending until becomeReady is called, which keeps the app from being
    // ready.
    AppInitializers.add_initializer(() => ready)
    AppInitializers.reset_state()
    service.answer('/my/listing_searches', {})
    const searchCalls = () => service.paths().filter((path) => path.startsWith('/my/listing_searches'))
    const creating = ListingSearchModel.create_promise({}, { id: 3 })
    await settle()
    // Settling gives a request that didn't wait the chance to show up; none may.
    expect(searchCalls()).toEqual([])
    // The session changes while the first search is still waiting. That one belongs to the former
    // user and must be rejected, while the second, begun under the new session, goes through once
    // the app is ready.
    UserSessionAuthenticationData.set('of another user', 'secret')
    const ofNextUser = ListingSearchModel.create_promise({}, { id: 4 })
    becomeReady()
    await expect(creating).rejects.toBeInstanceOf(SessionOver)
    await ofNextUser
    // Only city 4 was sent; a request for city 3 would have saved one user's search in the account
    // of another.
    expect(searchCalls()).toEqual(['/my/listing_searches?city_id=4'])
  })
})

it('loads countries and developers without holding up the start, and reports a failure', async () => {
  const setCountries = vi.fn()
  const setDevelopers = vi.fn()
  DomiveraCountryEntryModel.add_initializer(setCountries)
  RealEstateDeveloperEntityModel.add_initializer(setDevelopers)
  // The reply for the countries is held back until answerCountries is called. If the start waited
  // for it, the awaited run below would never end.
  const answerCountries = service.hold('/overseas_properties/countries')
  service.answer('/real_estate/developer_entities', { data: {} })

  AppInitializers.reset_state()
  await AppInitializers.run_initializers_promise(true)
  answerCountries({ data: { countries: [] } })
  await settle()
  // One call with one argument, an empty list: that is a valid reply and is handed on.
  expect(setCountries.mock.calls).toEqual([[[]]])
  expect(setDevelopers).not.toHaveBeenCalled()
  const reported = globalThis.__sent?.filter(({ call }) => call === 'reportError').map(({ args }) => args[0])
  // Exactly one report is expected, so the countries must not have caused any.
  expect(reported).toEqual([expect.stringContaining('RealEstateDeveloperEntityModel.fetch_all_from_server error')])
})
