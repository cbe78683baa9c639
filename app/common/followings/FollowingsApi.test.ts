/*
 * Checks which request some of the calls send: method, path, body and that it carries the session.
 * The cases take in calls for places, calls that name their thing by a member of the body, and
 * special categories, which are named in the path.
 */
import { beforeEach, expect, it } from 'vitest'

import { UserSessionAuthenticationData } from '../../core/session/UserSessionAuthenticationData'
import { fakeService } from '../../core/web/fakeService.fixture'
import { FollowingsApi } from './FollowingsApi'

const service = fakeService()

// The requests are compared as a whole list, so those of an earlier case must be gone. The session
// data is set anew for `hasSession`.
beforeEach(() => {
  service.reset()
  UserSessionAuthenticationData.set('access', 'secret')
})

const options = { rental: true, sale: false, rental_transactions: true, sale_transactions: true }

it.each([
  [
    () => FollowingsApi.unfollow_building(7, 'commercial'),
    'PATCH',
    '/buildings/unfollow',
    { id: 7, follow_type: 'commercial' },
  ],
  [
    () => FollowingsApi.update_neighbourhood_follow_setting(7, 'residential', options),
    'PATCH',
    '/neighbourhoods/7/update_follow_options',
    { follow_type: 'residential', follow_options: options },
  ],
  [
    () => FollowingsApi.change_country_email_subscription('Japan', 'off'),
    'PATCH',
    '/countries/update_email_notifications_subscription',
    { country_name_en: 'Japan', frequency: 'off' },
  ],
  [() => FollowingsApi.follow_station(7), 'POST', '/public_transport_stops', { public_transport_stop_id: 7 }],
  [() => FollowingsApi.follow_special_categories('great_deals'), 'POST', '/special_categories/great_deals', {}],
])('%s', async (call, method, path, body) => {
  // The answer is put under the very path that the call is expected to ask for.
  service.answer(`/my/following${path}`, {})
  await call()
  expect(service.requests).toEqual([{ method, path: `/my/following${path}`, body, hasSession: true }])
})
