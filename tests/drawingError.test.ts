/*
 * Makes one screen impossible to draw and checks that the rest of the app lives on. The service's
 * real answer is altered on its way to the page, and later left alone so that Retry can succeed.
 */
import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

let app: OpenedApp
// Errors aren't compared with an empty list here, since this test causes one.
afterEach(() => app.close())

it('ends only the screen that could not be drawn, which can be left or tried again', async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
  const { page, press } = app
  const address = '**/api/real_estate/transaction/records*'
  await page.route(address, async (route) => {
    const { data } = await (await route.fetch()).json()
    // React throws when it is given a plain object as text, so the list fails while drawing, not
    // while loading.
    for (const sale of data.real_estate_transaction_records) sale.building.name = { unreadable: true }
    await route.fulfill({ json: { data } })
  })
  const retry = page.getByRole('button', { name: 'Retry' })
  const openSales = async () => {
    await press('Get The Latest Transactions')
    await page.getByRole('tab', { name: 'Transaction History' }).click()
  }

  await openSales()
  await retry.waitFor()
  expect(await page.evaluate(() => JSON.stringify(globalThis.__sent))).toContain('reportError')
  await press('Back')

  await openSales()
  await retry.waitFor()
  // Must come before Retry, or the new request would get unreadable names again.
  await page.unroute(address)
  await retry.click()
  // The tab is chosen anew because the screen starts over after Retry.
  await page.getByRole('tab', { name: 'Transaction History' }).click()
  await page
    .getByText(/^Floor: /)
    .first()
    .waitFor()
})
