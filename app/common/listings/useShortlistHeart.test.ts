/*
 * Drives hearts through setHeart and checks the shortlists in UserContext and the requests made.
 * One mock takes both kinds of authenticated request, so a test can fail, delay or record them in
 * one place. Requests that change something carry a method and the read-backs don't, which is how
 * the failure test tells them apart.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { UserContext } from '../../core/contexts/UserContext'
import { setHeart } from '../blocks/useOptimisticHeart'
import { listingHeart, servicedProjectHeart } from './useShortlistHeart'

const ajax = vi.hoisted(() => vi.fn())
vi.mock('../../core/session/AuthenticationUtils', () => ({
  AuthenticationUtils: { ajax_with_auth_promise: ajax, ajax_with_optional_auth_promise: ajax },
}))
vi.mock('../blocks/toast', () => ({ showToast: () => {} }))

const listings = () => {
  const { shortlistedListingIds, shortlistedExpiredListingIds } = UserContext.getState()
  return { current: shortlistedListingIds, expired: shortlistedExpiredListingIds }
}

beforeEach(() => {
  ajax.mockReset().mockResolvedValue({})
  UserContext.setState({ shortlistedListingIds: [10, 9], shortlistedExpiredListingIds: [3] })
})

it('keeps current and expired listings apart, in text order and once each', async () => {
  await setHeart(listingHeart({ id: 2 }, false), true)
  await setHeart(listingHeart({ id: 2 }, false), true)
  await setHeart(listingHeart({ id: 1, is_expired: true }, false), true)
  // Sorted as text, '10' comes before '2' and '2' before '9'; the second tap on 2 adds nothing.
  expect(listings()).toEqual({ current: [10, 2, 9], expired: [1, 3] })
})

it('takes a listing out of whichever list holds it', async () => {
  // The flag disagrees with the list in both cases: 3 sits among the expired without is_expired, 9
  // among the current with it.
  await setHeart(listingHeart({ id: 3 }, true), false)
  await setHeart(listingHeart({ id: 9, is_expired: true }, true), false)
  expect(listings()).toEqual({ current: [10], expired: [] })
})

it('tells the service of quick taps one after the other', async () => {
  const arrived: string[] = []
  ajax.mockImplementation(async ({ method }) => {
    // The delay would let DELETE arrive first if the second request didn't wait for the first.
    if (method === 'POST') await new Promise((resolve) => setTimeout(resolve, 20))
    arrived.push(method)
  })
  await Promise.all([setHeart(listingHeart({ id: 2 }, false), true), setHeart(listingHeart({ id: 2 }, true), false)])
  expect(arrived).toEqual(['POST', 'DELETE'])
})

it('reads the lists back after a failure', async () => {
  ajax.mockImplementation(async ({ method }) => {
    if (method) throw new Error('lost')
    return { data: { listing_ids: [5], expired_listing_ids: [6], coworking_space_ids: [8] } }
  })
  await setHeart(listingHeart({ id: 2 }, false), true)
  // The failure above reads back both listing lists; this one reads back only the co-working ids.
  await setHeart(servicedProjectHeart(2, 'cws', false), true)
  expect(listings()).toEqual({ current: [5], expired: [6] })
  expect(UserContext.getState().shortlistedCoworkingSpaceEntryIds).toEqual([8])
})

it('shortlists an office under its own kind', async () => {
  await setHeart(servicedProjectHeart(4, 'so', false), true)
  expect(UserContext.getState()).toMatchObject({
    shortlistedServicedOfficeEntryIds: [4],
    shortlistedServicedApartmentEntryIds: [],
  })
  expect(ajax.mock.calls[0]![0].url).toContain('domivera_business_center_entry_id=4')
})
