/*
 * Checks what followSession tells the outside services, and what it leaves in the stores after a
 * sign-out. Calls to the chat client are watched by spies, while those to the marketing push are
 * read from the global list __sent, which is emptied before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest'

import { AppConfig } from '../../core/config/AppConfig'
import { InboxContext } from '../../core/stores/InboxContext'
import { UserContext } from '../../core/stores/UserContext'
import { chatClient } from '../../platform/chatClient'
import { followSession } from './followSession'

/**
 * Flattens a recorded call into its name and arguments, such as ['marketingPush.login', '7'], so
 * that both are compared at once.
 */
const calls = () => globalThis.__sent?.map(({ service, call, args }) => [`${service}.${call}`, ...args])

/**
 * A spy without an implementation still runs the real method. Only the removal of the
 * registrations is replaced, by a promise that resolves.
 */
const chat = {
  setUserId: vi.spyOn(chatClient, 'setUserId'),
  leaveAllChannels: vi.spyOn(chatClient, 'leaveAllChannels'),
  removePushRegistrations: vi.spyOn(chatClient, 'removePushRegistrations').mockResolvedValue(),
}

beforeEach(() => {
  globalThis.__sent = []
  AppConfig.vars.fcmToken = null
})

it('tells the outside services who is signed in', () => {
  followSession(true, { id: 7, email: 'mei@example.com', full_name: 'Mei Wong' })
  expect(chat.setUserId).toHaveBeenLastCalledWith('7')
  // Neither the order nor further calls matter, only that these three are among them.
  expect(calls()).toEqual(
    expect.arrayContaining([
      ['marketingPush.login', '7'],
      ['marketingPush.addEmail', 'mei@example.com'],
      ['marketingPush.addTags', { signed_in_to_domivera: 'true' }],
    ]),
  )
})

it('leaves nothing of a user who has signed out', () => {
  AppConfig.vars.fcmToken = 'token'
  // These fields are filled first, so that finding them empty afterwards proves that they were
  // emptied.
  const user = UserContext.getState()
  user.setShortlistedListingIds([1])
  user.setBuildingFollowings([])
  user.setSavedSearchUnreadCount(4)
  InboxContext.getState().setActiveChatLcrId(5)
  InboxContext.getState().setLcrMessages({ 5: { messages: [], hasOlder: true, unbrokenUntil: '0' } })

  // The profile is still passed although the user is signed out: loggedIn alone is enough to
  // forget them.
  followSession(false, { id: 7 })

  // The id that stands for nobody, not that of user 7.
  expect(chat.setUserId).toHaveBeenLastCalledWith('1')
  expect(chat.leaveAllChannels).toHaveBeenCalled()
  expect(chat.removePushRegistrations).toHaveBeenCalledWith('token')
  expect(UserContext.getState()).toMatchObject({
    shortlistedListingIds: [],
    buildingFollowings: null,
    savedListingSearches: [],
    savedSearchTotal: 0,
    savedSearchUnreadCount: 0,
  })
  expect(InboxContext.getState()).toMatchObject({ activeChatLcrId: false, lcrMessages: {} })
  expect(calls()).toEqual(
    expect.arrayContaining([['marketingPush.logout'], ['marketingPush.addTags', { signed_in_to_domivera: 'false' }]]),
  )
})
