import { expect, it, vi } from 'vitest'

import { UserContext } from '../../core/contexts/UserContext'
import type { Building, Neighbourhood } from '../../core/records'
import { followedGroups } from './followedGroups'

vi.mock('../../common/blocks/sheets/toast', () => ({ showToast: vi.fn() }))

const nothing = UserContext.getInitialState()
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
    { id: 9, neighbourhood_id: 1, ...forHomes, ...forWork, temp_commercial_unfollowed: true },
    { id: 10, neighbourhood_id: 2, ...forHomes },
    { id: 11, neighbourhood_id: 3, ...forHomes },
  ]
  const groups = followedGroups({ ...nothing, neighbourhoodFollowings }, places, [])
  expect(groups.map(({ title, data }) => [title, data.map(({ name }) => name)])).toEqual([
    ['Neighbourhood (Residential)', ['Tai Koo', 'Central']],
    ['Neighbourhood (Commercial)', ['Central']],
  ])
  expect(groups.flatMap(({ data }) => data.map(({ setting }) => setting.unfollow_status))).toEqual([false, false, true])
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
          is_following_for_residential_rental_content: true,
          is_following_for_residential_sale_transactions_content: true,
          recent_residential_updates_email_frequency_identifier: 'weekly',
        },
      ],
      specialCategoriesFollowings: [{ special_category_type: 'luxury_homes' }],
    },
    places,
    [],
  )
  expect(areas).toMatchObject({
    title: 'Neighbourhood',
    data: [
      {
        setting: {
          id: 1,
          type: 'nr',
          mobile: 'off',
          email: 'weekly',
          following: { rental: true, sale: false, transactions: true },
        },
      },
    ],
  })
  expect(other?.data).toMatchObject([{ name: 'Luxury Homes', setting: { type: 'sp', mobile: 'off', email: null } }])
})
