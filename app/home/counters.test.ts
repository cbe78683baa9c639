import { expect, it } from 'vitest'

import { UserContext } from '../core/contexts/UserContext'
import { followCount, savedSearchCount, shortlistCount } from './counters'

const user = {
  ...UserContext.getState(),
  shortlistedListingIds: [1, 2],
  shortlistedExpiredBuildingIds: [3],
  savedSearchTotal: 4,
  buildingFollowings: [
    { building_id: 1, is_following_for_residential_content: true, is_following_for_commercial_content: true },
    { building_id: 2 },
  ],
  countryFollowings: [{ country_name_en: 'Japan' }],
}

it('counts what is kept, but only a signed-in user keeps shortlists and searches', () => {
  const counts = (loggedIn: boolean) =>
    [shortlistCount, followCount, savedSearchCount].map((count) => count({ ...user, loggedIn }))
  expect(counts(true)).toEqual([3, 3, 4])
  expect(counts(false)).toEqual([0, 3, 0])
})
