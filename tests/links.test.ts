/*
 * Opens the app's pages from outside, by links, push messages and a start from a notification, and
 * checks where the user ends up. Events named after the phone are dispatched in the page while the
 * app is open; a cold start gets its notification in the address instead. The hook only closes the
 * app, so each test checks the collected errors itself as its last step.
 */
import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

let app: OpenedApp
afterEach(() => app.close())

/**
 * The code runs inside the page, where the test's variables don't exist, and evaluate passes on a
 * single argument. Name and detail therefore travel as one pair: 'url' is dispatched as
 * 'phone:url'.
 */
const happens = (name: string, detail: unknown) =>
  app.page.evaluate(([event, given]) => dispatchEvent(new CustomEvent(`phone:${event}`, { detail: given })), [
    name,
    detail,
  ] as const)

it('shows the page of a newcomer’s first link before it asks for a city', async () => {
  app = await openApp()
  const { page, service } = app
  // The id is taken from the service's own search, so the link leads to a listing that it has.
  const reply = await page.request.post(`${service.url}/api/searches/listings`, { data: { city_id: 1, page: 1 } })
  const { id } = (await reply.json()).data.listings[0]
  const link = `https://www.domivera.example/en/listings/${id}`
  const pageView = page.waitForRequest((request) => request.url().includes('/tracking/events/page_view/'))
  await app.openLink(link)
  await pageView
  await app.press('Skip tutorial')
  // This looks once without waiting, which is enough because the listing's page has already
  // reported its view and shown its tutorial. The question for a city comes only with the Home
  // tab.
  expect(await page.getByText('Select City').isVisible()).toBe(false)
  await page.getByRole('tab', { name: /Home/ }).click()
  await page.getByText('Select City').waitFor()
  expect(app.errors).toEqual([])
})

it('follows links and tells of push messages while it is open', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page } = app
  await page.getByText('Residential Rent').waitFor()

  await happens('push_message', { id: '1', data: { title: 'Good news', message: 'There is some' } })
  await page.getByRole('alertdialog', { name: 'Good news' }).getByText('OK').click()
  // Nobody is signed in, so this message asks for a login. Home is left all the same, which the
  // wait for its hidden button shows.
  await happens('push_opened', { data: { category: 'news_feed_updates' } })
  await page.getByRole('alertdialog').getByText('You need to be logged in').waitFor()
  await page.getByRole('alertdialog').getByText('OK').click()
  await page.getByText('Residential Rent').waitFor({ state: 'hidden' })

  await happens('url', 'domivera://home')
  await page.getByText('Residential Rent').waitFor()
  await happens('url', 'domivera://my_enquiries')
  await page.getByText('Residential Rent').waitFor({ state: 'hidden' })
  expect(app.errors).toEqual([])
})

it('opens a page from whichever tab is in front, and leads back there', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page, press } = app
  const title = (name: string) => page.getByRole('heading', { level: 1, name, exact: true }).filter({ visible: true })
  await page.getByRole('tab', { name: /Setting/ }).click()
  // Each path is paired with the main heading its page must show. The last one, a blog post, is
  // expected under the plain name and not a title of its own.
  for (const [path, name] of [
    ['hong-kong/n/1013/b/20139', 'Hillview Collection'],
    ['hong-kong/n/1003/b/20021/for-rent', 'Royal Tower'],
    ['hong-kong/n/1003/transactions', 'Sheung Wan Transactions'],
    ['hong-kong/mortgages/calculator', 'Mortgage Calculator'],
    ['hong-kong/serviced-office/regus', 'Serviced Offices'],
    ['blog/a-post', 'Domivera'],
  ] as const) {
    const mobile_launch_url = `https://www.domivera.example/en/${path}`
    await happens('push_opened', { marketing: { a: { mobile_launch_url } } })
    await title(name).waitFor()
    await press('Back')
    await title(name).waitFor({ state: 'detached' })
    // The tab from which the page was opened must be in front again. The trial click needs the
    // heading to be uncovered, but presses nothing.
    await title('Profile Settings').click({ trial: true })
  }
  expect(app.errors).toEqual([])
})

it('starts with what a notification opens, and asks the rest afterwards, once', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page, service, press } = app
  await page.getByRole('tab', { name: /Inbox/ }).click()
  await press('Sign in')
  await app.signIn()
  await page
    .getByRole('button', { name: /^More: / })
    .first()
    .waitFor()

  // The chat's answer is held before the restart, and the record of requests is emptied after the
  // hold, so that what the first start asked for doesn't count below.
  const answer = await app.hold(/contacts\/requests\/40001/)
  await app.control('DELETE', 'requests')
  const data = { category: 'lcr_chat', lcr_id: '40001' }
  await page.goto(`${service.url}/?notification=${encodeURIComponent(JSON.stringify(data))}`)
  await page.getByRole('button', { name: 'Residential Rent' }).waitFor()
  await app.lookOn(1000)
  const later = [
    '/my/shortlisted_buildings/ids',
    '/my/following/streets',
    '/neighbourhoods',
    '/public_transport/routes',
  ]
  // One second has passed with the chat still unanswered, and none of these may have been asked
  // for yet.
  for (const path of later) expect(await app.requestsTo(path)).toEqual([])
  await answer()
  await page.getByRole('log').getByText('See you on Saturday 👋').waitFor()

  const once = [...later, '/schools/boundaries', '/city_map_territories', '/advertisements', '/cities/1']
  // Polling ends as soon as the count is 1 and would miss a repeat. The second round after a pause
  // catches it, and names the path if it fails.
  for (const path of once) await expect.poll(async () => (await app.requestsTo(path)).length).toBe(1)
  await app.lookOn()
  for (const path of once) expect(await app.requestsTo(path), path).toHaveLength(1)
  expect(app.errors).toEqual([])
})
