import type { Locator } from 'playwright-core'
import { afterEach, beforeEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

const WIDTH = 320

let app: OpenedApp
beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
  await app.page.setViewportSize({ width: WIDTH, height: 568 })
})
afterEach(() => app.close())

/** Whether all of a text can be read: nothing of it is left out or runs off the edge. */
const isWhole = (text: Locator) =>
  text.evaluate((element, width) => {
    const range = document.createRange()
    range.selectNodeContents(element)
    const words = range.getBoundingClientRect()
    const box = element.getBoundingClientRect()
    return words.width <= box.width + 1 && words.height <= box.height + 4 && words.left >= 0 && words.right <= width
  }, WIDTH)

it('leaves no name, figure or button out on the smallest phones', async () => {
  const { page, press } = app
  const shows = async (text: Locator) => {
    await text.waitFor()
    await expect.poll(() => isWhole(text)).toBe(true)
  }
  await shows(page.getByText('New Territories East', { exact: true }))
  await shows(page.getByText('New Territories West', { exact: true }))

  await press('Mortgage Calculator')
  await shows(page.getByText('0 Months', { exact: true }))
  await shows(page.getByText('HK$2,400,000').first())

  await app.openLink('https://www.domivera.example/en/hong-kong/n/1013/b/20139')
  await press('Contact')
  await press('Hong Kong Property')
  await shows(page.getByText('SMS', { exact: true }).last())
})
