/*
 * Drives the market figures from the home screen and from the trend chart, with a fresh app for
 * each test. The hooks share the app and its page with the tests, and after each test they require
 * that the app reported no errors. Chart lines are found by test id, so a test can tell which
 * series are drawn at a given moment.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, type Page, settledInHongKong } from './openApp'

let app: OpenedApp
let page: Page

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
  page = app.page
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const series = (name: string) => page.getByTestId(`transaction${name}Line`)

it('sums up the market on the home screen, by its last price or the average', async () => {
  // The ancestor axis counts outwards, so [1] picks the nearest element around the name that also
  // holds a price.
  const kowloon = page.getByText('Kowloon', { exact: true }).locator('xpath=ancestor::*[contains(., "HK$")][1]')
  await kowloon.getByText(/^HK\$/).first().waitFor()
  const last = await kowloon.textContent()
  expect(await page.getByRole('button', { name: 'Compare' }).count()).toBe(0)

  await page.getByRole('radio', { name: 'Avg. price' }).click()
  await expect.poll(() => kowloon.textContent()).not.toBe(last)
  await app.press('Compare')
  await app.press(/^By Period/)
  await page.getByRole('radio', { name: /^Previous Year/ }).click()
  await app.press('Compare')
  await page.getByRole('button', { name: /^By Period\s*Previous Year/ }).waitFor()
})

it('draws prices against an indicator, and tells the figures under the finger', async () => {
  await app.press('Get The Latest Transactions')
  await page.getByRole('tab', { name: 'Transaction Trend Analysis' }).click()
  await series('PreviousPrice').waitFor()

  await app.press('Compare')
  await app.press('Economic Indicators')
  await page.getByRole('radio', { name: 'Hang Seng Index' }).click()
  await series('Comparison').waitFor()
  // The indicator takes the place of the previous period's line, so the two are never drawn
  // together here.
  expect(await series('PreviousPrice').count()).toBe(0)
  await page.getByRole('radio', { name: 'Hang Seng Index' }).waitFor({ state: 'detached' })

  const { x, y, width } = (await series('CurrentPrice').boundingBox())!
  const figures = page.getByText(/^[A-Z][a-z]{2} \d{4}: HK\$[\d,]+$/)
  // Two pixels inside either end keep the pointer on the line.
  await page.mouse.move(x + 2, y)
  await page.mouse.down()
  const first = await figures.textContent()
  await page.mouse.move(x + width - 2, y, { steps: 8 })
  await expect.poll(() => figures.textContent()).not.toBe(first)
  await page.mouse.up()
  await figures.waitFor({ state: 'detached' })
})

it('never shows the figures of another period for those that could not be loaded', async () => {
  await app.press('Get The Latest Transactions')
  await page.getByRole('tab', { name: 'Transaction Trend Analysis' }).click()
  await series('CurrentPrice').waitFor()

  // The rule serves one failure only, which leaves the later Retry to succeed.
  await app.control('POST', 'rules', { path: 'transaction/statistics$', status: 500, times: 1 })
  const answer = await app.hold(/transaction\/statistics(\?|$)/)
  await app.press('3Y')
  // The old line must go while the answer is still held back, not just once the failure is known.
  await series('CurrentPrice').waitFor({ state: 'detached' })
  await answer()
  await app.press('Retry')
  await series('CurrentPrice').waitFor()
})
