/*
 * Answers the app's version request with a minimum of 99.0.0, then checks that the Update Now
 * button stays uncovered after two links and an Escape press. The test opens the app itself, and
 * the hook closes what it left in the shared variable.
 */
import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

let app: OpenedApp
afterEach(() => app.close())

it('keeps the mandatory upgrade above what links open, and past the back button', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page, service } = app
  await page.route('**/api/minimum_supported_version*', (route) =>
    route.fulfill({ json: { android_version: '99.0.0' } }),
  )
  // The route above must stand before this load, whose version request it answers.
  await page.goto(service.url)
  const upgrade = page.getByRole('button', { name: 'Update Now' })
  const happens = (name: string, detail: unknown) =>
    page.evaluate(([event, given]) => dispatchEvent(new CustomEvent(`phone:${event}`, { detail: given })), [
      name,
      detail,
    ] as const)
  await upgrade.waitFor()

  for (const open of [
    () => happens('url', 'domivera://my_enquiries'),
    () => happens('url', 'domivera://home'),
    () => page.keyboard.press('Escape'),
  ]) {
    await open()
    await app.lookOn(800)
    // A trial click fails where anything lies above the button.
    await upgrade.click({ trial: true })
  }
  expect(app.errors).toEqual([])
})
