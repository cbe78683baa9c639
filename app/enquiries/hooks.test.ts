// @vitest-environment happy-dom
import { act, createElement, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'

import { InboxContext, useInboxContext } from '../core/stores/InboxContext'
import { UserContext } from '../core/stores/UserContext'
import type { ListingContactRequest } from '../core/records'
import { useOpenChat } from './messages/useOpenChat'
import { useFetchInboxChatData } from './threads/useFetchInboxChatData'

/**
 * Vitest lifts vi.mock calls above the imports, so the mocks their factories use have to be
 * created in vi.hoisted.
 */
const { pages, history } = vi.hoisted(() => ({ pages: vi.fn(), history: vi.fn() }))
vi.mock('./threads/fetchInboxChatsData', () => ({ fetchInboxChatsData: pages }))
vi.mock('./messages/fetchMessages', () => ({ fetchNewestMessages: history, fetchOlderMessages: history }))
// Always ready and on the chat screen, with a listener that does nothing and a function to remove
// it.
vi.mock('../core/navigation/navigationRef', () => ({
  navigationRef: { isReady: () => true, getCurrentRoute: () => ({ name: 'Chat' }), addListener: () => () => {} },
}))
vi.mock('../common/listings/useFetchListingsData', () => ({ joinPlaces: async () => [] }))
vi.mock('../core/models/ListingModel', () => ({ ListingModel: { find_all_by_ids: async () => [] } }))
// Tells React that updates are wrapped in act, without which it would warn about each of them.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

/**
 * The listing shares the thread's id, so one number identifies both.
 */
const thread = (id: number) =>
  ({ id, listing: { id }, created_at: '2024-03-05T10:00:00Z', response: null }) as ListingContactRequest

let root: ReturnType<typeof createRoot>
let inbox: ReturnType<typeof useFetchInboxChatData>

/**
 * Renders nothing; it wires the hook to the real inbox store and hands its latest result to the
 * tests.
 */
function Inbox() {
  const result = useFetchInboxChatData({
    chatType: 'not_archived',
    listingContactRequests: useInboxContext((state) => state.listingContactRequests),
    setListingContactRequests: InboxContext.getState().setListingContactRequests,
  })
  // Without a dependency list, this runs after each render, so the variable doesn't keep a stale
  // retry.
  useEffect(() => {
    inbox = result
  })
  return null
}

function Chat() {
  useOpenChat(thread(1))
  return null
}

const held = () => InboxContext.getState().listingContactRequests.map(({ id }) => id)

// The stores outlive a test, so signing in again here undoes the sign-out at the end of the first
// one.
beforeEach(() => {
  pages.mockReset().mockResolvedValue({ threads: [thread(1), thread(2)], pagination: { last_page_number: 1 } })
  history.mockReset().mockResolvedValue(undefined)
  UserContext.getState().setLoggedIn(true)
  root = createRoot(document.createElement('div'))
})
// Unmounting in act lets the hooks' clean-up finish before the next test starts.
afterEach(() => act(async () => root.unmount()))

// Three requests in all: the first load, the refresh that fails and the retry. Signing out empties
// the list without adding a fourth.
test('loads the inbox once, again after a refresh, and not while signed out', async () => {
  await act(async () => root.render(createElement(Inbox)))
  expect(held()).toEqual([1, 2])
  expect(pages).toHaveBeenCalledTimes(1)

  // Rejects a single call; the retry gets the default answer with both threads again.
  pages.mockRejectedValueOnce(new Error('lost'))
  await act(async () => InboxContext.getState().refreshInbox())
  // After a failure the hook doesn't ask again by itself: it waits for retry.
  expect(inbox).toMatchObject({ hasFailed: true, shouldFetch: false })
  await act(async () => inbox.retry())
  expect(held()).toEqual([1, 2])

  await act(async () => UserContext.getState().setLoggedIn(false))
  expect(held()).toEqual([])
  expect(pages).toHaveBeenCalledTimes(3)
})

test('names the open chat, and catches up with it after each refresh', async () => {
  await act(async () => root.render(createElement(Chat)))
  expect(InboxContext.getState().activeChatLcrId).toBe(1)
  expect(history).toHaveBeenCalledTimes(1)
  await act(async () => InboxContext.getState().refreshInbox())
  expect(history).toHaveBeenCalledTimes(2)
  // Takes the chat away but keeps the root, which afterEach still has to unmount.
  await act(async () => root.render(null))
  expect(InboxContext.getState().activeChatLcrId).toBeNull()
})
