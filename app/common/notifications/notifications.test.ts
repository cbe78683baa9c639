/*
 * Checks changeFrequency against a spied request function and the real UserContext. The table test
 * follows one change per row through a refusal and a success, comparing the stored list after
 * each. The other tests cover an item that is already gone, and market news, which are switched by
 * named operations. As the request is replaced before each test, its last call shows what would
 * have been sent.
 */
import { beforeEach, expect, test, vi } from 'vitest'

import { UserContext } from '../../core/stores/UserContext'
import { AuthenticationUtils } from '../../core/session/AuthenticationUtils'
import { AppInitializers } from '../../core/start/AppInitializers'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { showToast } from '../blocks/sheets/toast'
import { changeFrequency } from './changeFrequency'
import type { Channel } from '../followings/followedKinds'
import type { FollowingItemType } from './FollowingItemSubscriptionSetting'

vi.mock('../blocks/sheets/toast', () => ({ showToast: vi.fn() }))
const send = vi.spyOn(AuthenticationUtils, 'ajax_with_auth_promise')

beforeEach(() => {
  // The reset drops earlier calls and answers still queued, so that a rejection meant for one test
  // can't reach the next. The default answer then keeps requests from going out.
  send.mockReset().mockResolvedValue(null)
  vi.spyOn(AppInitializers, 'run_initializers_promise').mockResolvedValue(undefined)
})

/**
 * The member that the street and special category rows share.
 */
const RECENT = 'recent_residential_updates_mobile_push_notification_frequency_identifier'

// Each row gives the type, the id, the channel, a part of the address, the list in the state, the
// record's own id and the member that holds the frequency.
test.each<[FollowingItemType, number | string, Channel, string, string, object, string]>([
  [
    'br',
    5,
    'mobile',
    'buildings/5/update_app',
    'buildingFollowings',
    { building_id: 5 },
    'residential_updates_mobile_notification_frequency_identifier',
  ],
  [
    'nc',
    5,
    'email',
    'neighbourhoods/5/update_email',
    'neighbourhoodFollowings',
    { neighbourhood_id: 5 },
    'recent_commercial_updates_email_frequency_identifier',
  ],
  [
    'co',
    'Japan',
    'email',
    'countries/update_email',
    'countryFollowings',
    { country_name_en: 'Japan' },
    'recent_overseas_updates_email_notification_frequency_identifier',
  ],
  ['st', 5, 'mobile', 'streets/update_app', 'streetFollowings', { domivera_street: { id: 5 } }, RECENT],
  [
    'sp',
    'luxury_homes',
    'mobile',
    'special_categories/luxury_homes/update_app',
    'specialCategoriesFollowings',
    { special_category_type: 'luxury_homes' },
    RECENT,
  ],
  [
    'ls',
    5,
    'email',
    'listing_searches/5/update_email',
    'savedListingSearches',
    { id: 5 },
    'email_notification_frequency_identifier',
  ],
])(
  'changes how often "%s" notifies, once the service has taken it',
  async (type, id, channel, path, list, own, member) => {
    // Carries a different id under the key that each row's list uses, so one neighbour serves all
    // rows and must come through unchanged.
    const other = { building_id: 6, neighbourhood_id: 6, country_name_en: 'Spain', domivera_street: { id: 6 }, id: 6 }
    const records = [{ ...own, [member]: 'daily' }, other]
    UserContext.setState({ [list]: records })
    const read = () => (UserContext.getState() as unknown as Record<string, unknown>)[list]

    // Refused once; the second call below gets the default answer again.
    send.mockRejectedValueOnce(new Error('refused'))
    await expect(changeFrequency({ id, type }, channel, 'off')).rejects.toThrow('refused')
    // toBe compares identity: after a refusal the very same array must still be there, not an
    // equal copy.
    expect(read()).toBe(records)

    await changeFrequency({ id, type }, channel, 'off')
    expect(send.mock.lastCall![0]).toMatchObject({ url: expect.stringContaining(path), data: { frequency: 'off' } })
    // "off" is sent as such but stored as null, and just in the record whose id matches.
    expect(read()).toEqual([{ ...own, [member]: null }, other])
  },
)

test.each<[FollowingItemType, string]>([
  ['br', 'You are no longer following Island Garden'],
  ['ls', 'This saved search has been deleted.'],
])('says that "%s" is gone, when another phone was quicker', async (type, text) => {
  // The building is followed for residential content alone, so the "br" row expects its record to
  // go. The "ls" row uses the same id 5 and must leave the building in place.
  UserContext.setState({ buildingFollowings: [{ building_id: 5, is_following_for_residential_content: true }] })
  // NOT_FOUND is the one failure here that must not reject: the call below resolves and a message
  // is shown.
  send.mockRejectedValueOnce(new CustomError('', ErrorCodes.NOT_FOUND))
  await changeFrequency({ id: 5, type, name: 'Island Garden' }, 'email', 'off')
  expect(showToast).toHaveBeenLastCalledWith(text)
  expect(UserContext.getState().buildingFollowings).toHaveLength(type === 'br' ? 0 : 1)
})

test('market news are switched by the operation of the channel', async () => {
  const operation = {
    enable: ['app_on', 'mail_on'] as [string, string],
    disable: ['app_off', 'mail_off'] as [string, string],
    frequency: { mobile: 'app', email: 'mail' },
  }
  const settings = vi.fn()
  await changeFrequency({ id: 'x', type: 'mn', operation }, 'email', 'off', settings)
  // Off for email picks the second entry of disable. No city is set in this test, so the city id
  // falls back to 1.
  expect(send.mock.lastCall![0]).toMatchObject({ data: { city_id: 1, batch_operations: ['mail_off'] } })
  // The callback gets a function, not a record. Applied to a sample, it must change mail and leave
  // app as it was.
  expect(settings.mock.lastCall![0]({ app: true, mail: true })).toEqual({ app: true, mail: false })
})
