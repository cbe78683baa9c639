/*
 * Checks the path from followings to titled groups: which records are listed, in what order and
 * under which title, and how settings are read. It also runs keepUnfollowed before followedGroups,
 * since the order on screen depends on both.
 */
import { expect, it, vi } from 'vitest'

import { UserContext } from '../../core/stores/UserContext'
import type { Building, Neighbourhood } from '../../core/records'
import { followedGroups } from './followedGroups'
import { keepUnfollowed } from './keepUnfollowed'

// Replaced so that the toast module, with whatever it imports, isn't loaded in the test.
vi.mock('../../common/blocks/sheets/toast', () => ({ showToast: vi.fn() }))

/**
 * The store's initial state serves as a base, so each test names only the lists it is about.
 */
const nothing = UserContext.getInitialState()
/**
 * Id 3 is missing on purpose: a following of it has no name to show.
 */
const places = {
  neighbourhood: new Map([
    [1, { id: 1, name: 'Central' } as Neighbourhood],
    [2, { id: 2, name: 'Tai Koo' } as Neighbourhood],
  ]),
  building: new Map<number, Building>(),
}
const forHomes = { is_following_for_residential_content: true }
const forWork = { is_following_for_commercial_content: true }

it('lists a place once for homes and once for work, the latest first, and leaves out what has no name', () => {
  const neighbourhoodFollowings = [
    { id: 9, neighbourhood_id: 1, ...forHomes, ...forWork },
    { id: 10, neighbourhood_id: 2, ...forHomes },
    { id: 11, neighbourhood_id: 3, ...forHomes },
  ]
  // Record 9 is followed both ways and so gives Central in both groups. Record 10 comes before 9
  // as the later one, and record 11 drops out because place 3 is unknown.
  const groups = followedGroups({ ...nothing, neighbourhoodFollowings }, places, [])
  expect(groups.map(({ title, data }) => [title, data.map(({ setting }) => setting.name)])).toEqual([
    ['Neighbourhood (Residential)', ['Tai Koo', 'Central']],
    ['Neighbourhood (Commercial)', ['Central']],
  ])
})

it('keeps what was unfollowed where it stood, also once it is followed again', () => {
  const arrival = {
    ...nothing,
    neighbourhoodFollowings: [
      { id: 9, neighbourhood_id: 1, ...forHomes, ...forWork },
      { id: 10, neighbourhood_id: 2, ...forHomes },
    ],
    schoolFollowings: [{ id: 1, city_school: { id: 5, name: 'King’s College' }, ...forHomes }],
  }
  // Flattens each group to its title followed by its names, so that one comparison covers groups,
  // members and order.
  const titles = (followings: typeof nothing) =>
    followedGroups(followings, places, []).map(({ title, data }) => [title, ...data.map(({ setting }) => setting.name)])
  const before = titles(arrival)
  // Three things are gone by now: Central for work, Tai Koo, and the school. All have to remain
  // listed.
  const emptied = keepUnfollowed(arrival, {
    ...nothing,
    neighbourhoodFollowings: [{ id: 9, neighbourhood_id: 1, ...forHomes, is_following_for_commercial_content: false }],
    schoolFollowings: [],
  })
  expect(titles({ ...nothing, ...emptied })).toEqual(before)
  // Central returns as record 12. Under that id it would move ahead of Tai Koo, which has 10, so
  // the test fails unless the old id 9 is kept.
  const again = keepUnfollowed(emptied, {
    ...nothing,
    neighbourhoodFollowings: [{ id: 12, neighbourhood_id: 1, ...forHomes }],
    schoolFollowings: [],
  })
  expect(titles({ ...nothing, ...again })).toEqual(before)
})

it('reads an item’s settings from its record', () => {
  const [areas, other] = followedGroups(
    {
      ...nothing,
      neighbourhoodFollowings: [
        {
          id: 9,
          neighbourhood_id: 1,
          ...forHomes,
          recent_residential_updates_email_frequency_identifier: 'weekly',
        },
      ],
      specialCategoriesFollowings: [{ special_category_type: 'luxury_homes' }],
    },
    places,
    [],
  )
  // Nothing is followed for work, so the title lacks "(Residential)". The record has no mobile
  // member, which reads as 'off'.
  expect(areas).toMatchObject({
    title: 'Neighbourhood',
    data: [
      {
        setting: {
          id: 1,
          type: 'nr',
          mobile: 'off',
          email: 'weekly',
        },
      },
    ],
  })
  // Here email is null rather than 'off', as this kind has no email frequency at all.
  expect(other?.data).toMatchObject([{ setting: { name: 'Luxury Homes', type: 'sp', mobile: 'off', email: null } }])
})
