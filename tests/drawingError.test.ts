import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

let app: OpenedApp
afterEach(() => app.close())

it('reports an error while drawing and can be started again', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page } = app
  const unreadableBanner = { ad_type: 'session_banner', image_url: 5 }
  await page.route('**/api/advertisements*', (route) =>
    route.fulfill({ json: { data: { advertisements: [unreadableBanner] } } }),
  )
  await page.reload()
  const retry = page.getByRole('button', { name: 'Retry' })
  await retry.waitFor()
  expect(await page.evaluate(() => JSON.stringify(globalThis.__sent))).toContain('reportError')

  await page.unroute('**/api/advertisements*')
  await retry.click()
  await page.getByText('Residential Rent').waitFor()
})
