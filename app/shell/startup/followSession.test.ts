import { beforeEach, expect, it } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { InboxContext } from '../../core/contexts/InboxContext'
import { UserContext } from '../../core/contexts/UserContext'
import { followSession } from './followSession'

const calls = () => globalThis.__sent?.map(({ service, call, args }) => [`${service}.${call}`, ...args])

beforeEach(() => {
  globalThis.__sent = []
  AppConfig.vars.fcmToken = null
})

it('tells the outside services who is signed in', () => {
  followSession(true, { id: 7, email: 'mei@example.com', full_name: 'Mei Wong' })
  expect(calls()).toEqual(
    expect.arrayContaining([
      ['chatClient.setUserId', '7'],
      ['marketingPush.login', '7'],
      ['marketingPush.addEmail', 'mei@example.com'],
      ['marketingPush.addTags', { signed_in_to_domivera: 'true' }],
    ]),
  )
})

it('leaves nothing of a user who has signed out', () => {
  AppConfig.vars.fcmToken = 'token'
  const user = UserContext.getState()
  user.setShortlistedListingIds([1])
  user.setBuildingFollowings([])
  user.setSavedSearchUnreadCount(4)
  InboxContext.getState().setActiveChatLcrId(5)
  InboxContext.getState().setLcrMessages({ 5: [] })

  followSession(false, { id: 7 })

  expect(UserContext.getState()).toMatchObject({
    shortlistedListingIds: [],
    buildingFollowings: null,
    savedListingSearches: [],
    savedSearchTotal: 0,
    savedSearchUnreadCount: 0,
  })
  expect(InboxContext.getState()).toMatchObject({ activeChatLcrId: false, lcrMessages: {} })
  expect(calls()).toEqual(
    expect.arrayContaining([
      ['chatClient.removePushRegistrations'],
      ['chatClient.leaveAllChannels'],
      ['chatClient.setUserId', '1'],
      ['marketingPush.logout'],
      ['marketingPush.addTags', { signed_in_to_domivera: 'false' }],
    ]),
  )
})
