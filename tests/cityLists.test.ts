/*
 * Makes the call for public transport lines fail and checks both ways out of it in the Location
 * menu: the Retry button when the menu itself meets the refusal, and a fresh attempt on opening it
 * when the refusal came earlier.
 */
import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

let app: OpenedApp
afterEach(() => app.close())

const LINES = '**/api/public_transport/routes?**'

it('says that stations could not be loaded, and loads them for whoever opens their menu', async () => {
  app = await openApp({
    stored: {
      ...settledInHongKong,
      is_map_view_preferred: false,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_SAVE_SEARCH_TUTORIAL: true,
      HIDE_NOTIFICATION_PROMPT: true,
    },
  })
  const { page, press, see } = app
  // A refusal, which the app doesn't try to get past by itself.
  await page.route(LINES, (route) => route.fulfill({ status: 404, json: {} }))
  await page.reload()
  await press('Residential Rent')
  await press('Location')
  await press('MTR')
  const retry = page.getByRole('button', { name: 'Retry' })
  await retry.waitFor()
  await page.unroute(LINES)
  await retry.click()
  await see('Island Line')

  await page.route(LINES, (route) => route.fulfill({ status: 404, json: {} }))
  // Set up before the reload so that the early refusal isn't missed. The route is lifted only
  // after it, so the menu has to ask again without Retry.
  const refused = page.waitForResponse(LINES)
  await page.reload()
  await press('Residential Rent')
  await refused
  await page.unroute(LINES)
  await press('Location')
  await press('MTR')
  await see('Island Line')
  expect(app.errors).toEqual([])
})
