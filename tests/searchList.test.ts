import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({
    stored: {
      onboardingComplete: true,
      is_map_view_preferred: false,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_NOTIFICATION_PROMPT: true,
    },
  })
  await app.settleIn()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

async function pagesAskedFor(): Promise<number[]> {
  const requests = await app.requestsTo<{ page: number; page_size: number }>('/searches/listings')
  return requests.filter(({ body }) => body.page_size === 20).map(({ body }) => body.page)
}

it('pages through the listings in recycled rows, and keeps them when a page fails', async () => {
  const { page } = app
  await app.press('Residential Rent')
  await page.getByText(/^[1-9][\d,]* Rental Listings$/).waitFor()
  await page.getByText('Sponsored').waitFor()

  const scrollUntil = async (isThere: () => Promise<boolean>) => {
    await page.mouse.move(195, 500)
    for (let turn = 0; turn < 100 && !(await isThere()); turn++) {
      await page.mouse.wheel(0, 500)
      await page.waitForTimeout(50)
    }
  }
  await scrollUntil(async () => (await pagesAskedFor()).includes(3))
  expect(await pagesAskedFor()).toEqual([1, 2, 3])
  expect(await page.getByRole('button', { name: 'Add to Shortlist' }).count()).toBeLessThan(15)

  const cardInView = page.getByRole('button', { name: /HK\$/ }).nth(2)
  const place = await cardInView.boundingBox()
  await page.getByRole('button', { name: 'Map', exact: true }).click()
  await page.getByRole('button', { name: 'List', exact: true }).click()
  expect(await cardInView.boundingBox()).toEqual(place)
  // Nor does another screen over it move it, or make it go on loading.
  await page.getByRole('button', { name: /^Neighbourhood/ }).click()
  await page.waitForTimeout(500)
  await page.keyboard.press('Escape')
  await cardInView.waitFor()
  expect(await cardInView.boundingBox()).toEqual(place)
  expect(await pagesAskedFor()).toEqual([1, 2, 3])

  await app.control('POST', 'rules', { path: '/searches/listings', status: 500 })
  const retry = page.getByRole('button', { name: 'Retry' })
  await scrollUntil(() => retry.isVisible())
  await app.control('DELETE', 'rules')
  await retry.click()
  await retry.waitFor({ state: 'detached' })
  expect((await pagesAskedFor()).slice(-2)).toEqual([4, 4])
})

it('offers to load serviced projects again instead of claiming that there are none', async () => {
  const { page } = app
  await app.control('POST', 'rules', { path: '/serviced_apartments', status: 500 })
  await app.press('Serviced Apartments')
  const retry = page.getByRole('button', { name: 'Retry' })
  await retry.waitFor()
  expect(await page.getByText(/^\d+ Serviced Apartments$/).count()).toBe(0)
  await page.getByText('Domivera Concierge').waitFor()

  await app.control('DELETE', 'rules')
  await retry.click()
  await page.getByText(/^[1-9]\d* Serviced Apartments$/).waitFor()
})
