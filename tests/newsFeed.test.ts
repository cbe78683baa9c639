/*
 * Follows the news feed through signing in, following, failures and push messages, mostly by the
 * badge on the Follows tab. The badge counts unseen news, so the tests compare it with totals
 * asked of the service and watch it fall once the lists have been looked at. Moving between tabs
 * is therefore part of what is tested, and the order of those steps matters. Each test gets a
 * fresh app and must end without reported errors.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { onAnotherPhone, type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({
    stored: {
      ...settledInHongKong,
      HIDE_NOTIFICATION_PROMPT: true,
      HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL: true,
      LAST_VISITED_NEIGHBOURHOOD_IDS_KEY: '[1015]',
    },
  })
})
afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const tab = (name: string | RegExp) => app.page.getByRole('tab', { name })
/**
 * The tab's text starts with the count, if there is one: "12Follows" gives "12", "99+Follows"
 * gives "99+" and "Follows" gives an empty string. The pattern also matches nothing at all, so
 * exec does not return null.
 */
const badge = async () => /^[\d+]*/.exec((await tab(/Follows$/).textContent()) ?? '')![0]

/**
 * Registers straight with the service, outside the app, and returns the password it hands out,
 * which the test then signs in with.
 */
async function registerNewcomer() {
  const reply = await fetch(`${app.service.url}/api/users/registrations`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ user: { email: 'new@example.com' } }),
  })
  const { data } = (await reply.json()) as { data: { user: { password: string } } }
  return data.user.password
}

/** What the service holds in answer to the lists' requests, as the app last sent them. */
async function totalOfLists() {
  const requests = await app.requestsTo<{ page?: number; is_rental?: boolean; ids?: number[] }>('')
  // Only first pages of searches count. Later pages repeat the same total, and requests for given
  // ids are not lists of news.
  const pages = requests.filter(
    ({ path, body }) => /\/searches(\/listings)?$/.test(path) && body.page === 1 && !body.ids,
  )
  // A later request with the same path and rental flag overwrites the earlier one, so every list
  // is counted once, by its latest filter.
  const lists = new Map(pages.map((request) => [`${request.path} ${request.body.is_rental}`, request]))
  const totals = [...lists.values()].map(async ({ path, body }) => {
    const reply = await fetch(app.service.url + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    })
    return ((await reply.json()) as { pagination: { total_record_count: number } }).pagination.total_record_count
  })
  return (await Promise.all(totals)).reduce((sum, total) => sum + total, 0)
}

it('counts on the tab what the lists then show, and leaves out what the user unticks', async () => {
  // From a hundred on, the badge no longer says how many.
  const call = await onAnotherPhone(app)
  // Dropping this category keeps the count small enough for the badge to show it as a plain
  // number.
  await call('PATCH', '/my/following/special_categories/great_deals/unfollow')
  await tab(/Inbox$/).click()
  await app.press('Sign in')
  await app.signIn()
  await expect.poll(badge).toMatch(/\d/)
  const news = Number(await badge())
  await tab(/Follows$/).click()
  // parseInt stops at the first non-digit, so "12 Search Results" gives 12.
  const rentals = async () => parseInt((await app.page.getByText(/^\d+ Search Results$/).textContent()) ?? '', 10)
  const all = await rentals()
  expect(await totalOfLists()).toBe(news)

  // What was there to be seen counts as seen when the user goes on, the rest once it is there.
  await tab(/Inbox$/).click()
  // The badge drops but need not be empty yet: lists that had not been in view keep their news
  // until the tab is opened again.
  await expect.poll(async () => Number(await badge())).toBeLessThan(news)
  await tab(/Follows$/).click()
  await expect.poll(badge).toBe('')
  await app.press('Filter')
  await app.page.getByRole('checkbox', { name: 'Central' }).click()
  await app.press('Confirm')
  await expect.poll(rentals).toBeLessThan(all)
  await app.press('Filter')
  await app.press('Reset')
  await expect.poll(rentals).toBe(all)
  // Widening the filter again brings back listings that were seen before, and these must not count
  // as new.
  expect(await badge()).toBe('')
})

it('keeps suggestions in view after a follow, until the user refreshes them', async () => {
  const password = await registerNewcomer()
  await tab(/Follows$/).click()
  await app.press('+ Follow Quarry Bay')
  // Following needs an account, so the press above leads to signing in, and the follow goes
  // through afterwards.
  await app.signIn('new@example.com', password)
  await app.see('You have followed Quarry Bay.')
  await app.page.keyboard.press('Escape')
  // The suggestions stay and only offer a refresh; the search results appear once the user asks
  // for them.
  await app.see(/^You have followed Quarry Bay\. Refresh the page/)
  await app.page.getByRole('button', { name: 'Refresh' }).press('Enter')
  await app.see(/^\d+ Search Results$/)
})

it('says so when followings or news can’t be loaded, keeps the news unseen, and tries again', async () => {
  // The optional group covers all three kinds of followings, and the method limits the failure to
  // reading them.
  await app.control('POST', 'rules', {
    path: 'api/my/(building_|neighbourhood_)?following',
    method: 'GET',
    status: 422,
  })
  await tab(/Follows$/).click()
  await app.press('Sign in')
  await app.signIn()
  await app.see('Sorry, an error occurred. Kindly try again.')
  await app.control('DELETE', 'rules')
  // The listings load while the transactions fail, so one list can be shown with the other still
  // missing.
  await app.control('POST', 'rules', { path: '/transactions/searches', status: 422, times: 2 })
  await app.press('Retry')
  await app.see(/^\d+ Search Results$/)
  await tab('Trans').click()
  await app.lookOn(3500)
  // Looking at the failed list for a while must not mark its news as seen.
  await expect.poll(badge).toMatch(/\d/)
  await app.press('Retry')
  await app.see('Tai Koo')
  await expect.poll(badge).toBe('')
})

it('keeps the reader’s place when he follows something from a listing, and shows its news when he asks', async () => {
  await tab(/Inbox$/).click()
  await app.press('Sign in')
  await app.signIn()
  await tab(/Follows$/).click()
  await app.see(/^\d+ Search Results$/)
  const { page } = app
  // The card in the middle of the screen, and where it stands.
  const inMiddle = () =>
    page.evaluate(() => {
      let card = document.elementFromPoint(195, 500)
      // The point may hit a picture or a line of text, so the search climbs to the nearest element
      // that also contains a price.
      while (card && !card.textContent.includes('HK$')) card = card.parentElement
      // Icons come and go with the pictures.
      return [card!.textContent.replace(/\p{Co}/gu, ''), card!.getBoundingClientRect().y]
    })
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 2500)
  // The scrolling has to come to rest, or the position taken below would already be out of date.
  await page.waitForTimeout(800)
  const place = await inMiddle()
  await page.mouse.click(195, 500)
  await page.getByText('Report this listing').waitFor()
  await page
    .getByRole('button', { name: /^\+ Follow / })
    .first()
    .click()
  await app.see(/^You have followed /)
  await page.keyboard.press('Escape')
  await app.press('Back')

  await page.getByRole('button', { name: 'See Updates' }).waitFor()
  // Both the card's text and its height on the screen must match, so neither new entries nor a
  // lost scroll position may shift the list.
  expect(await inMiddle()).toEqual(place)
  await app.press('See Updates')
  await app.see(/^\d+ Search Results$/)
  expect(await page.getByRole('button', { name: 'See Updates' }).count()).toBe(0)
})

it('offers the news that a notification announces at once, also to whoever reads a listing of the feed', async () => {
  await tab(/Inbox$/).click()
  await app.press('Sign in')
  await app.signIn()
  await tab(/Follows$/).click()
  await app.see(/^\d+ Search Results$/)
  // The badge is empty before the message comes, so the news offered later is not left over from
  // signing in.
  await expect.poll(badge).toBe('')
  const { page } = app
  await page.mouse.click(195, 500)
  await page.getByText('Report this listing').waitFor()

  // Listings of a moment ago.
  await app.control('POST', 'rules', {
    path: '/searches/listings',
    body: { data: { listings: [] }, pagination: { total_record_count: 4 } },
  })
  await page.evaluate(() => {
    const data = { category: 'news_feed_updates', title: 'News', message: 'In the places you follow' }
    dispatchEvent(new CustomEvent('phone:push_message', { detail: { data } }))
  })
  await app.press('See Updates')
  await app.see(/^\d+ Search Results$/)
  await app.control('DELETE', 'rules')
  // The offer is pressed twice: first from the open listing with the fixed answer in force, then
  // with the service's real answers, after which it has to go away.
  await app.press('See Updates')
  await page.getByRole('button', { name: 'See Updates' }).waitFor({ state: 'detached' })
})
