/*
 * Tests the inbox against a service that can write as the lister at any moment: order, archiving,
 * search, unread counts and a chat opened by a notification. Messages go straight to the service
 * and not through the page, so whatever the app shows of them it has received by itself. Each test
 * signs in first, because the chats belong to an account, and shares the opened app with the
 * helpers and the closing hook.
 */
import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const ENQUIRIES = '/my/listings/contacts/requests'
const WORDS = 'The keys are at the door'

/**
 * A function and not a constant, because each test assigns a new app, and the locator has to
 * belong to its page. The chat is found by the message in its row.
 */
const thread = () => app.page.getByRole('button', { name: new RegExp(WORDS) }).last()
const listerWrites = (text: string, lcr_id = 40003) =>
  fetch(`${app.service.url}/__test/lister`, { method: 'POST', body: JSON.stringify({ lcr_id, text }) })

it('keeps the chats in order, on the phone and on the service', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page, press, control } = app
  // A refusal: what only got no answer is asked for again without the user.
  const failOnce = (path: string) => control('POST', 'rules', { path: ENQUIRIES + path, status: 403, times: 1 })

  await page.getByText('Inbox').last().click()
  await press('Sign in')
  await app.signIn()
  await page.getByText('Messages').waitFor()
  const rows = page.getByRole('button', { name: /^More: / })
  await rows.first().waitFor()

  // A refresh that fails says so and takes no chat away.
  await failOnce('')
  // The rule set just before refuses the list once, so this refresh fails and the Retry further
  // down succeeds.
  await page.getByRole('button', { name: 'Refresh' }).press('Enter')
  await page.getByRole('button', { name: 'Retry' }).waitFor()
  expect(await rows.count()).toBeGreaterThan(5)
  await press('Retry')
  await page.getByRole('button', { name: 'Retry' }).waitFor({ state: 'detached' })

  // A new message is announced, and its chat moves up.
  await page.getByText('Home').last().click()
  await page.evaluate(() => {
    // The announcement doesn't go by itself, however long the rest takes.
    const start = globalThis.setTimeout
    // A timer of 6000 ms is never started and gives 0, while one of 3000 ms runs as usual. Only
    // timers set after this replacement are affected, so it has to be in place before the message
    // is sent.
    const startShort = (action: () => void, ms = 0) => (ms > 5000 ? 0 : start(action, ms))
    globalThis.setTimeout = startShort as typeof start
  })
  await listerWrites(WORDS)
  await page.getByRole('alert').getByText(WORDS).waitFor()
  await page.getByText('Inbox').last().click()
  // Its own chat needs no announcement.
  await thread().click()
  await page.getByRole('alert').waitFor({ state: 'detached' })
  await press('Back')
  await thread().waitFor()

  // A refusal puts the chat back, and leaves it selected for another try.
  await press('Edit')
  // In edit mode a tap on the row selects the chat instead of opening it.
  await thread().click()
  await page.getByText('1 Selected').waitFor()
  await failOnce('/mark_as_archived')
  await press('Archive')
  await page.getByText('Sorry, an error occurred.').waitFor()
  await thread().waitFor()
  await press('Archive')
  await page.getByText('All selected enquiries marked as archived').waitFor()
  await thread().waitFor({ state: 'detached' })

  await press('Archived Chats')
  await thread().waitFor()
  await press('Back')

  // Searching ends the edit mode, so that the three dots open their sheet.
  await press('Edit')
  await press('Name, Listing, Neighbourhood')
  await page.getByRole('textbox').fill('a')
  await thread().waitFor()
  await rows.last().click()
  await page.getByRole('button', { name: /^(Pin|Unpin)$/ }).waitFor()
})

it('brings archived chats back, and counts what the user has not before him', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page, press } = app
  const ARCHIVED = 40006
  const inboxTab = page.getByRole('tab', { name: /Inbox$/ })
  // The digits stand before the word in the tab. Without any, as with a plain Inbox, the count is
  // 0.
  const unread = async () => Number(/\d+/.exec(await inboxTab.innerText())?.[0] ?? 0)
  const said = (text: string) => page.getByRole('log').getByText(text, { exact: true }).waitFor()

  // The wait begins before the sign-in, which may bring the subscription at once. It is awaited
  // before the lister writes, as a message sent earlier could find nobody listening to the
  // archived chat.
  const followed = page.waitForResponse(new RegExp(`/messaging/v2/subscribe/.*enquiry-${ARCHIVED}`))
  await inboxTab.click()
  await press('Sign in')
  await app.signIn()
  // All that the sample inbox has.
  const before = 5
  await expect.poll(unread).toBe(before)
  await followed

  await page.getByText('Home').last().click()
  await listerWrites(WORDS, ARCHIVED)
  await page.getByRole('alert').getByText(WORDS).waitFor()
  // A message in an archived chat counts like any other: 5 becomes 6, and opening the chat brings
  // it back to 5.
  await expect.poll(unread).toBe(before + 1)
  await inboxTab.click()
  await thread().click()
  await said(WORDS)
  await expect.poll(unread).toBe(before)

  // Seen as it comes.
  await listerWrites('And the light is on', ARCHIVED)
  await said('And the light is on')
  // One look without polling, taken once the message is on the screen: polling would also accept a
  // count that had gone up and come down again.
  expect(await unread()).toBe(before)
  // With the contact's page in front, the chat no longer counts as being read. The next message
  // makes the count 6 until Back shows the chat again.
  await press('Contact Info')
  await listerWrites('Ring twice', ARCHIVED)
  await expect.poll(unread).toBe(before + 1)
  await press('Back')
  await expect.poll(unread).toBe(before)
})

it('lists a chat that a notification opened before the inbox was there', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page, press, control } = app
  await page.getByRole('tab', { name: /Inbox$/ }).click()
  await press('Sign in')
  await app.signIn()
  await page.getByText('Messages').waitFor()
  await listerWrites(WORDS)

  // The list answers after two seconds and the channels after six, so the notification below is
  // handled while the inbox is still empty. The rules are kept by the service and therefore
  // outlast the reload.
  await control('POST', 'rules', { path: 'contacts/requests$', delay_ms: 2000 })
  await control('POST', 'rules', { path: '/domivera_chat_channels/', delay_ms: 6000 })
  await page.reload()
  await page.getByText('Residential Rent').waitFor()
  await page.evaluate(() => {
    // The id comes as a string here, while the lister's helper sends the number 40003; both mean
    // the same chat.
    const detail = { data: { category: 'lcr_chat', lcr_id: '40003' } }
    dispatchEvent(new CustomEvent('phone:push_opened', { detail }))
  })
  await page.getByRole('log').getByText(WORDS).waitFor()
  await press('Back')
  await thread().waitFor()
})
