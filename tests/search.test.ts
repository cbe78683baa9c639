/*
 * Plays two long visits to the property search in a browser page: a newcomer who filters, sorts
 * and saves a search, and a returning user who works with the map. Each test opens its own app
 * through openHome, which stores it in the shared `app` that press and the closing hook read, so
 * openHome has to come first. The map lives in an iframe: its count and bubbles are read through a
 * frame locator, while taps go to the outer page by coordinates. After each test no error may have
 * been recorded.
 */
import { minBy } from 'es-toolkit'
import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, type Page } from './openApp'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const press = (name: string | RegExp) => app.press(name)

async function openHome(stored: Record<string, boolean>) {
  app = await openApp({ stored })
  await app.settleIn()
  return app.page
}

/**
 * The button's label holds a count, so the pattern accepts digits and commas. Waiting for the
 * field to leave the document keeps the caller's next step from acting on a sheet that is still
 * closing.
 */
async function limitPrice(page: Page, maximum: string) {
  await press('Price')
  const field = page.getByRole('textbox', { name: 'Maximum' })
  await field.fill(maximum)
  await press(/^Show [\d,]+ listings$/)
  await field.waitFor({ state: 'detached' })
}

const foundOnMap = (page: Page) => page.frameLocator('iframe').locator('#count').textContent()

it('takes a newcomer from the home screen to a filtered, sorted and saved search', async () => {
  const page = await openHome({ is_map_view_preferred: false })
  await press('Residential Rent')
  await app.see('How many bedrooms do you want?')
  await press('Cancel')
  await app.see('Click here to switch between map view and list view')
  await press('Skip tutorial')
  await press('Not now')

  // The first digit can't be zero, so "0 Rental Listings" doesn't match and the wait goes on until
  // there is a real count.
  const all = await page.getByText(/^[1-9][\d,]* Rental Listings$/).textContent()
  await press('Sort')
  await page.getByRole('radio', { name: 'Price | Low to High' }).click()
  await limitPrice(page, '20000')
  await app.see(/^Click here to save the search/)
  await press('Skip tutorial')
  // Until the unfiltered count is gone, the prices on screen may still belong to the old list.
  await page.getByText(all!, { exact: true }).waitFor({ state: 'detached' })
  const shownPrices = page.getByText(/^HK\$/).filter({ visible: true })
  // Counted from zero, so this waits for the third price. It is needed because allTextContents
  // takes what is there without waiting.
  await shownPrices.nth(2).waitFor()
  // Dropping all but the digits turns "HK$12,500" into 12500.
  const prices = (await shownPrices.allTextContents()).map((text) => Number(text.replace(/\D/g, '')))
  // Each slice is a copy, so sorting the second one leaves the first in the order shown.
  expect(prices.slice(0, 3)).toEqual(prices.slice(0, 3).sort((a, b) => a - b))
  expect(prices[0]).toBeLessThan(10000)

  await press('Save Search')
  await press(/Already have an account/)
  await app.signIn()
  await app.see('Search Saved')
  await page.getByRole('button', { name: 'Save Search' }).waitFor({ state: 'detached' })

  // It isn't offered again, and one that the service refuses is known there.
  await limitPrice(page, '15000')
  // A maximum of 15000 makes a search that isn't saved yet, so the button returns. With 20000 it
  // is the saved one again, and the button goes.
  await page.getByRole('button', { name: 'Save Search' }).waitFor()
  await limitPrice(page, '20000')
  await page.getByRole('button', { name: 'Save Search' }).waitFor({ state: 'detached' })
  await limitPrice(page, '15000')
  // The delay keeps the request under way long enough for the busy button to be seen before the
  // refusal arrives.
  await app.control('POST', 'rules', { path: '/my/listing_searches', method: 'POST', delay_ms: 1500, status: 422 })
  await press('Save Search')
  await page.getByRole('button', { name: 'Save Search' }).and(page.locator('[aria-busy=true]')).waitFor()
  await app.see('You have already saved this search before.')
})

it('shows the search on the map, lists what is picked there, and takes up the last search', async () => {
  const page = await openHome({
    onboardingComplete: true,
    HIDE_SEARCH_FILTER_TUTORIAL: true,
    HIDE_SAVE_SEARCH_TUTORIAL: true,
    HIDE_NOTIFICATION_PROMPT: true,
  })
  await press('Residential Rent')
  await limitPrice(page, '20000')
  await press('List')
  const found = await page.getByText(/^[1-9][\d,]* Rental Listings$/).textContent()
  await press('Map')
  await expect.poll(() => foundOnMap(page)).toBe(found)

  await press('Map Overlay')
  await press('Schools')
  await page.getByRole('radio', { name: 'All Universities' }).click()
  await page.frameLocator('iframe').locator('#legend').getByText('All Universities').waitFor()
  await press('Map Overlay')
  await press('Reset')

  const picked = page.getByRole('heading', { name: /^\d+ Listings?$/ })
  // isVisible answers at once instead of waiting, so each round asks afresh whether the last tap
  // has opened the list.
  while (!(await picked.isVisible())) {
    // A tap may miss its bubble while the map still moves: then there is another one.
    await tapNearestToMiddle(page)
    await app.lookOn(1500)
  }
  // parseInt stops at the first character that isn't a digit, so "12 Listings" gives 12.
  const count = Number.parseInt((await picked.textContent())!)
  const rows = page.getByRole('button', { name: /HK\$/ })
  await expect.poll(() => rows.count()).toBe(count)
  await press('Building Filter')
  await page.getByRole('radio').first().click()
  await press('Confirm')
  await expect.poll(() => rows.count()).toBe(count)
  // The first press closes the sheet, the next one leaves.
  await page.keyboard.press('Escape')
  await picked.waitFor({ state: 'detached' })
  await page.keyboard.press('Escape')

  await press('Residential Rent')
  await press('Restore')
  await expect.poll(() => foundOnMap(page)).toBe(found)
  // The map stands where it was left, among single buildings.
  await page.frameLocator('iframe').locator('.bubble.building').first().waitFor()
})

/**
 * Gives the middle of each bubble that has a box: one at x 100 with a width of 40 yields 120.
 * Playwright reports null for an element that isn't visible, and those are left out.
 */
async function spotsOfBubbles(page: Page) {
  const bubbles = await page.frameLocator('iframe').locator('.bubble').all()
  const boxes = (await Promise.all(bubbles.map((bubble) => bubble.boundingBox()))).filter((box) => !!box)
  return boxes.map(({ x, y, width, height }) => ({ x: x + width / 2, y: y + height / 2 }))
}

/**
 * Boxes inside the iframe are measured from the outer page's viewport too. The frame's own offset
 * therefore counts in the distance to its middle, but the tap takes x and y as they are. minBy has
 * no result for an empty list, hence the wait for a first bubble.
 */
async function tapNearestToMiddle(page: Page) {
  const frame = (await page.locator('iframe').boundingBox())!
  await page.frameLocator('iframe').locator('.bubble').first().waitFor()
  const distance = ({ x, y }: { x: number; y: number }) =>
    Math.hypot(x - frame.x - frame.width / 2, y - frame.y - frame.height / 2)
  const { x, y } = minBy(await spotsOfBubbles(page), distance)!
  await page.touchscreen.tap(x, y)
}
