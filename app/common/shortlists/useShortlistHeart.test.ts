/*
 * Checks listing and project hearts against the shared user state, with a fake web service to
 * answer the calls. The tests tap through setHeart and then compare the id lists or the calls that
 * the service received. The service, the session and the listing lists are set to the same start
 * before each test, and the expected numbers build on that.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { UserContext } from '../../core/stores/UserContext'
import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { fakeService, settle } from '../../core/web/fakeService.fixture'
import { readShortlist } from './readShortlists'
import { setHeart } from './useOptimisticHeart'
import { isProjectShortlisted, listingHeart, projectHeart } from './useShortlistHeart'

vi.mock('../blocks/sheets/toast', () => ({ showToast: () => {} }))

const service = fakeService()

const listings = () => {
  const { shortlistedListingIds, shortlistedExpiredListingIds } = UserContext.getState()
  return { current: shortlistedListingIds, expired: shortlistedExpiredListingIds }
}

beforeEach(() => {
  service.reset()
  for (const id of [1, 2, 3, 9]) service.answer(`/listings/${id}/shortlistings`, {})
  UserSessionAuthenticationData.set('key', 'secret')
  // 10 stands before 9 because the lists are sorted as text.
  UserContext.setState({ shortlistedListingIds: [10, 9], shortlistedExpiredListingIds: [3] })
})

// Adding 2 to [10, 9] sorts to [10, 2, 9]. The second time, 2 is taken out before it is put back,
// so it doesn't double. The expired 1 joins 3 in the other list.
it('keeps current and expired listings apart, in text order and once each', async () => {
  await setHeart(listingHeart({ id: 2 }, false), true)
  await setHeart(listingHeart({ id: 2 }, false), true)
  await setHeart(listingHeart({ id: 1, is_expired: true }, false), true)
  expect(listings()).toEqual({ current: [10, 2, 9], expired: [1, 3] })
})

// The flags contradict the lists here: 3 isn't marked as expired but lies among the expired, and 9
// is the other way round. Removal must therefore look in both lists.
it('takes a listing out of whichever list holds it', async () => {
  await setHeart(listingHeart({ id: 3 }, true), false)
  await setHeart(listingHeart({ id: 9, is_expired: true }, true), false)
  expect(listings()).toEqual({ current: [10], expired: [] })
})

it('tells the service of quick taps one after the other', async () => {
  const answer = service.hold('POST /listings/2/shortlistings')
  // Both taps are made before the first answer. The DELETE has to wait for the POST, or the
  // service could handle them in the wrong order and keep the listing.
  const taps = [setHeart(listingHeart({ id: 2 }, false), true), setHeart(listingHeart({ id: 2 }, true), false)]
  await settle()
  expect(service.calls()).toEqual(['POST /listings/2/shortlistings'])
  answer({})
  await Promise.all(taps)
  expect(service.calls()).toEqual(['POST /listings/2/shortlistings', 'DELETE /listings/2/shortlistings'])
})

it('keeps a listing whose saving outlasts the loading of the lists', async () => {
  const LIST = '/my/shortlisted_listings/ids'
  const answerTap = service.hold('POST /listings/2/shortlistings')
  service.answer(LIST, { data: { listing_ids: [9], expired_listing_ids: [] } })
  const tap = setHeart(listingHeart({ id: 2 }, false), true)
  const load = readShortlist.listings()
  await settle()
  // The lists are read while the POST is still open, and the answer prepared for that lacks 2. The
  // listing must not vanish because of it.
  expect(listings().current).toContain(2)
  service.answer(LIST, { data: { listing_ids: [2, 9], expired_listing_ids: [] } })
  answerTap({})
  await Promise.all([tap, load])
  // 10 is gone because the service's answers don't name it.
  expect(listings()).toEqual({ current: [2, 9], expired: [] })
})

it('reads the lists back after a failure', async () => {
  // With its answers cleared, the service has none for the saving calls, so both fail, and only
  // the two lists can be read.
  service.reset()
  service.answer('/my/shortlisted_listings/ids', { data: { listing_ids: [5], expired_listing_ids: [6] } })
  service.answer('/my/shortlisted_coworking_space_entries/ids', { data: { coworking_space_ids: [8] } })
  await setHeart(listingHeart({ id: 2 }, false), true)
  await setHeart(projectHeart(2, 'cws', false), true)
  expect(listings()).toEqual({ current: [5], expired: [6] })
  expect(UserContext.getState().shortlistedCoworkingSpaceEntryIds).toEqual([8])
})

it('shortlists an office under its own kind', async () => {
  service.answer('/my/shortlisted_domivera_business_center_entries/create', {})
  // Only the office list may gain 4; the serviced apartments are compared as well, to show that
  // the kinds don't mix.
  await setHeart(projectHeart(4, 'so', false), true)
  expect(UserContext.getState()).toMatchObject({
    shortlistedServicedOfficeEntryIds: [4],
    shortlistedServicedApartmentEntryIds: [],
  })
  expect(service.calls()[0]).toBe(
    'POST /my/shortlisted_domivera_business_center_entries/create?domivera_business_center_entry_id=4',
  )
})

it('fills the heart of an expired project, and takes it out of the list that holds it', async () => {
  service.answer('/my/shortlisted_buildings/destroy', {})
  UserContext.setState({ shortlistedBuildingIds: [7], shortlistedExpiredBuildingIds: [4, 5] })
  expect(isProjectShortlisted(4, 'op', UserContext.getState())).toBe(true)
  // The expired list holds project 4, so that one shrinks from [4, 5] to [5], and [7] is left
  // alone.
  await setHeart(projectHeart(4, 'op', true), false)
  expect(UserContext.getState()).toMatchObject({ shortlistedBuildingIds: [7], shortlistedExpiredBuildingIds: [5] })
})
