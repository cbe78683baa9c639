/*
 * Checks the followings stores in two ways: the `is_followed` lookups as plain functions on small
 * lists, and the reading of lists through the fake service. The reading tests cover start-up,
 * failure, a change of user and overlapping reads. Each begins with a signed-in user, because
 * without one no request is made.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { UserSessionAuthenticationData } from '../session/UserSessionAuthenticationData'
import { AppInitializers } from '../start/AppInitializers'
import { fakeService, settle } from '../web/fakeService.fixture'
import {
  BuildingFollowingsController,
  CountryFollowingsController,
  FollowedSchoolsAuthenticationData,
  NeighbourhoodFollowingsController,
} from './followings'

const service = fakeService()

beforeEach(() => {
  service.reset()
  UserSessionAuthenticationData.set('access', 'secret')
})

const building = { building_id: 42, is_following_for_commercial_content: true }
const neighbourhood = { neighbourhood_id: 42, is_following_for_residential_content: true }
const school = { id: 1, city_school: { id: 42, name: 'School' } }

// Buildings accept the id as text because they parse it, while neighbourhoods compare strictly, so
// "42" doesn't match 42. The lookups run while this table is built, before `beforeEach`, which is
// fine as they use only their arguments.
it.each([
  ['a building by the text of its id', BuildingFollowingsController.is_followed([building], '42', 'commercial'), true],
  ['a building for other content', BuildingFollowingsController.is_followed([building], 42, 'residential'), false],
  ['a building for unknown content', BuildingFollowingsController.is_followed([building], 42, 'all'), false],
  ['a neighbourhood', NeighbourhoodFollowingsController.is_followed([neighbourhood], 42, 'residential'), true],
  [
    'a neighbourhood by the text of its id',
    NeighbourhoodFollowingsController.is_followed([neighbourhood], '42' as never, 'residential'),
    false,
  ],
  ['a country', CountryFollowingsController.is_followed([{ country_name_en: 'Japan' }], 'Japan'), true],
  ['a school', FollowedSchoolsAuthenticationData.is_followed([school], 42), true],
  ['a list that is not loaded', FollowedSchoolsAuthenticationData.is_followed(null, 42), false],
])('tells whether the user follows %s', (_, followed, expected) => expect(followed).toBe(expected))

it('loads at start, and keeps the list after a failure', async () => {
  const setFollowings = vi.fn()
  CountryFollowingsController.add_initializer(setFollowings)
  const start = () => {
    // The initializer is registered once; the reset lets it run again at the next start.
    AppInitializers.reset_state()
    return AppInitializers.run_initializers_promise(true)
  }
  const member = 'domivera_country_user_follow_relationships'

  service.answer('/my/following/countries', { data: { [member]: [{ country_name_en: 'Japan' }] } })
  await start()
  // The missing member makes the read fail, and the setter must not be called a second time.
  service.answer('/my/following/countries', { data: {} })
  await start()
  expect(setFollowings.mock.calls).toEqual([[[{ country_name_en: 'Japan' }]]])
  // Called directly, the read passes its failure on, under a name made of the error prefix and the
  // read function's name.
  await expect(CountryFollowingsController.fetch_all_country_followings_from_server_promise()).rejects.toMatchObject({
    name: 'FollowingsController.fetch_all_country_followings_from_server_promise error',
  })

  const answer = service.hold('/my/following/countries')
  const run = start()
  // The request must be on its way before the user changes, so that its reply belongs to the
  // former user.
  await settle()
  UserSessionAuthenticationData.set('other', 'secret')
  answer({ data: { [member]: [] } })
  await run
  expect(setFollowings).toHaveBeenCalledTimes(1)

  UserSessionAuthenticationData.clear()
  // Empties the record in place, so that only requests made after signing out would show.
  service.requests.length = 0
  expect(await CountryFollowingsController.refresh_all_followings_promise()).toBeUndefined()
  expect(service.requests).toEqual([])
})

it('keeps what an earlier read has brought when a later one fails, and else the later list', async () => {
  const read = BuildingFollowingsController.refresh_all_followings_promise
  const replies = [{ building_id: 1 }, { building_id: 2 }].map((one) => ({ data: { building_followings: [one] } }))
  // Each row holds the later reply, then the results of both reads. If the later read fails, the
  // earlier keeps building 1 and the later gives nothing; if it succeeds, the earlier gives
  // nothing and the later brings building 2.
  for (const [later, expected] of [
    [{ data: {} }, [[{ building_id: 1 }], undefined]],
    [replies[1], [undefined, [{ building_id: 2 }]]],
  ]) {
    const answerEarlier = service.hold('/my/building_followings')
    const earlier = read()
    // Lets the first read take its held answer before the next one is set up.
    await settle()
    const answerLater = service.hold('/my/building_followings')
    const both = Promise.all([earlier, read()])
    // The earlier reply comes while the later read is still open, so its result has to wait for
    // that outcome.
    answerEarlier(replies[0])
    await settle()
    answerLater(later)
    expect(await both).toEqual(expected)
  }
})
