import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp } from './openApp'

let app: OpenedApp
afterEach(() => app.close())

it('reports an error while drawing and can be started again', async () => {
  const city = { id: 1, name: 'Hong Kong', name_en: 'Hong Kong', country_code: 'HK', latitude: 22.3, longitude: 114.2 }
  app = await openApp({ stored: { 'I18n.locale': 'en', CURRENT_CITY: JSON.stringify(city) } })
  const { page } = app
  const unreadableBanner = { ad_type: 'session_banner', image_url: 5 }
  await page.route('**/api/advertisements*', (route) =>
    route.fulfill({ json: { data: { advertisements: [unreadableBanner] } } }),
  )
  await page.reload()
  const retry = page.getByRole('button', { name: 'Retry' })
  await retry.waitFor()
  expect(await page.evaluate(() => JSON.stringify((globalThis as { __sent?: object[] }).__sent))).toContain(
    'reportError',
  )

  await page.unroute('**/api/advertisements*')
  await retry.click()
  await page.getByText('Residential Rent').waitFor()
})
