/*
 * Checks how lists of listings and serviced projects load, fail and keep their place on screen.
 * The hook before each test opens an app that starts in list view with its tutorials put away, and
 * the one after it demands that no error was recorded. Pages are followed through the requests
 * that the service received, while positions are read from the boxes of cards in the browser.
 * Failures come from rules set at the service and taken away again before a retry.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({
    stored: {
      onboardingComplete: true,
      is_map_view_preferred: false,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL: true,
      HIDE_NOTIFICATION_PROMPT: true,
    },
  })
  await app.settleIn()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/**
 * Only requests for 20 listings count as pages of the list. They stay in the order received and
 * repeats are kept, so a page that is asked for twice shows up twice.
 */
async function pagesAskedFor(): Promise<number[]> {
  const requests = await app.requestsTo<{ page: number; page_size: number }>('/searches/listings')
  return requests.filter(({ body }) => body.page_size === 20).map(({ body }) => body.page)
}

it('pages through the listings in recycled rows, and keeps them when a page fails', async () => {
  const { page } = app
  await app.press('Residential Rent')
  await page.getByText(/^[1-9][\d,]* Rental Listings$/).waitFor()
  await page.getByText('Sponsored').waitFor()

  await app.scrollUntil(async () => (await pagesAskedFor()).includes(3))
  expect(await pagesAskedFor()).toEqual([1, 2, 3])
  // Three pages of 20 were asked for, yet fewer than 15 hearts stand in the document, which holds
  // only if rows are reused.
  expect(await page.getByRole('button', { name: 'Add to Shortlist' }).count()).toBeLessThan(15)

  // By its name, as rows are put to new use when the next page arrives.
  const name = await page.evaluate(() => {
    const cards = [...document.querySelectorAll('[role=button][aria-label*="HK$"]')]
    // Takes the first card in document order that ends lower than 450 pixels from the top of the
    // viewport.
    return cards.find((card) => card.getBoundingClientRect().bottom > 450)!.getAttribute('aria-label')!
  })
  const cardInView = page.getByRole('button', { name, exact: true })
  const place = await cardInView.boundingBox()
  await page.getByRole('button', { name: 'Map', exact: true }).click()
  await page.getByRole('button', { name: 'List', exact: true }).click()
  expect(await cardInView.boundingBox()).toEqual(place)
  // Nor does another screen over it move it, or make it go on loading.
  await page.getByRole('button', { name: /^Neighbourhood/ }).click()
  await app.lookOn(500)
  await page.keyboard.press('Escape')
  await cardInView.waitFor()
  expect(await cardInView.boundingBox()).toEqual(place)
  expect(await pagesAskedFor()).toEqual([1, 2, 3])

  await app.control('POST', 'rules', { path: '/searches/listings', status: 500 })
  const retry = page.getByRole('button', { name: 'Retry' })
  await app.scrollUntil(() => retry.isVisible())
  // The rule has to go before the click, or the retry would fail as well.
  await app.control('DELETE', 'rules')
  await retry.click()
  await retry.waitFor({ state: 'detached' })
  // One request for page 4 failed and the retry made the other, so no page was skipped or loaded
  // anew.
  expect((await pagesAskedFor()).slice(-2)).toEqual([4, 4])
})

it('offers to load serviced projects again instead of claiming that there are none', async () => {
  const { page } = app
  await app.control('POST', 'rules', { path: '/serviced_apartments', status: 500 })
  await app.press('Serviced Apartments')
  const retry = page.getByRole('button', { name: 'Retry' })
  await retry.waitFor()
  // count doesn't wait, so it is read only once Retry is there. The pattern lets a zero through on
  // purpose, as "0 Serviced Apartments" is the claim that must not appear.
  expect(await page.getByText(/^\d+ Serviced Apartments$/).count()).toBe(0)
  await page.getByText('Domivera Concierge').waitFor()

  await app.control('DELETE', 'rules')
  await retry.click()
  await page.getByText(/^[1-9]\d* Serviced Apartments$/).waitFor()
})

it('shows the cards where they were after a scroll and a quick tap on one', async () => {
  const { page } = app
  await app.press('Residential Rent')
  const card = page.getByRole('button', { name: /HK\$/ })
  await card.first().waitFor()
  await app.scrollUntil(async () => (await pagesAskedFor()).includes(2))
  // In the page, as the tap has to follow within a tenth of a second.
  const tapped = await page.evaluate(async () => {
    // Asked anew each time, since scrolling puts rows to other use.
    const cards = () => [...document.querySelectorAll<HTMLElement>('[role=button][aria-label*="HK$"]')]
    const inMiddle = () =>
      cards().find((each) => {
        const { top, bottom } = each.getBoundingClientRect()
        // The card has to cover 440 to 460, which leaves 10 pixels on either side of the 450
        // checked at the end. One from 300 to 500 fits, one that starts at 445 doesn't.
        return top < 440 && bottom > 460
      })
    let list = cards()[0]!.parentElement!
    // Climbs from the card to the nearest ancestor that scrolls by itself.
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!
    // Scrolls at least five steps of 100 pixels, one a frame, and goes on while no card covers the
    // middle.
    for (let step = 0; step < 5 || !inMiddle(); step++) {
      list.scrollBy(0, 100)
      await new Promise(requestAnimationFrame)
    }
    const found = inMiddle()!
    found.click()
    return found.getAttribute('aria-label')!
  })
  await page.getByRole('button', { name: 'Contact', exact: true }).waitFor()
  await app.lookOn()
  await app.press('Back')
  const { y, height } = (await page.getByRole('button', { name: tapped, exact: true }).boundingBox())!
  expect(y).toBeLessThan(450)
  expect(y + height).toBeGreaterThan(450)
})
