/*
 * Checks the three home screen counters against a made-up user: their sums, the effect of being
 * signed out, and the missing number while data isn't loaded.
 */
import { expect, it } from 'vitest'

import { emptyUserData, UserContext } from '../core/stores/UserContext'
import { followCount, savedSearchCount, shortlistCount } from './counters'

/**
 * Finds the shortlists by name in the real state, so that a newly added one starts out empty here
 * as well.
 */
const shortlists = Object.keys(UserContext.getState()).filter((name) => /^shortlisted/.test(name))
const user = {
  ...UserContext.getState(),
  ...Object.fromEntries(shortlists.map((list) => [list, []])),
  shortlistedListingIds: [1, 2],
  shortlistedExpiredBuildingIds: [3],
  savedSearchTotal: 4,
  buildingFollowings: [
    { building_id: 1, is_following_for_residential_content: true, is_following_for_commercial_content: true },
    { building_id: 2 },
  ],
  neighbourhoodFollowings: [],
  countryFollowings: [{ country_name_en: 'Japan' }],
  schoolFollowings: [],
  landmarkFollowings: [],
  publicTransportStopFollowings: [],
  streetFollowings: [],
  specialCategoriesFollowings: [],
}
const counters = [shortlistCount, followCount, savedSearchCount]

it('counts what is kept, but only a signed-in user keeps shortlists and searches', () => {
  const counts = (loggedIn: boolean) => counters.map((count) => count({ ...user, loggedIn }))
  // Shortlists give 2 + 1 = 3. Follows give 2 for building 1, 0 for building 2 and 1 for Japan,
  // again 3, and they still count when signed out.
  expect(counts(true)).toEqual([3, 3, 4])
  expect(counts(false)).toEqual([0, 3, 0])
})

it('gives no number of what isn’t loaded', () => {
  const atStart = { ...UserContext.getState(), loggedIn: true }
  expect(counters.map((count) => count(atStart))).toEqual([undefined, undefined, undefined])
  const partly = {
    ...user,
    loggedIn: true,
    shortlistedBuildingIds: atStart.shortlistedBuildingIds,
    streetFollowings: null,
  }
  // One list that isn't loaded withholds the number of its own counter only; saved searches still
  // give 4.
  expect(counters.map((count) => count(partly))).toEqual([undefined, undefined, 4])
  emptyUserData()
  expect(counters.map((count) => count(UserContext.getState()))).toEqual([0, 0, 0])
})
