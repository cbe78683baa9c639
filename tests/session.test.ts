/*
 * Puts the app through trouble at its start and at sign-in: no network, a refused first sign-in,
 * an action that needs an account, and stored keys that are no longer accepted. Each test opens
 * its own app, as the stored settings differ, and mostly waits for the home button before it
 * interferes. The hook at the end reads the same variable and demands that no error was recorded.
 */
import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const home = () => app.page.getByRole('button', { name: 'Residential Rent' })

it('loads after a start without network what was missing, once the network is back', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page } = app
  await home().waitFor()
  // Only addresses under /api/ are cut off, so the page itself can still be reloaded.
  await page.route('**/api/**', (route) => route.abort())
  await page.reload()
  // The last of its attempts.
  for (let attempt = 0; attempt < 4; attempt++) await page.waitForRequest(/\/api\/neighbourhoods/)
  const missing = [/\/neighbourhoods/, /\/overseas_properties\/countries/, /\/cities\/1\?/]
  // The waits start before the network returns, so that no answer can slip by unseen. Promise.all
  // needs all three.
  const loaded = Promise.all(missing.map((address) => page.waitForResponse(address)))
  await page.unroute('**/api/**')
  await loaded
})

it('opens a new account although its first sign-in fails', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page } = app
  await home().waitFor()
  // The event stands for a link that opens the app at the saved searches, where somebody without a
  // session gets the form for an account.
  await page.evaluate(() => dispatchEvent(new CustomEvent('phone:url', { detail: 'domivera://my_saved_searches' })))
  await page.getByPlaceholder('Email').fill('newcomer@example.com')
  // Only the path for sessions is refused, so the registration itself isn't touched by the rule.
  await app.control('POST', 'rules', { path: '/users/sessions', status: 500, times: 2 })
  await app.press('Register')
  await page.getByText('Sign in failed.').waitFor()
  await app.press('OK')
  await app.press('Register')
  await page.getByText('Sign up success!').waitFor()
})

it('shows what follows a sign-in, not the sign-in', async () => {
  app = await openApp({ stored: { ...settledInHongKong, is_map_view_preferred: false } })
  const { page } = app
  await home().click()
  await app.press('Skip tutorial')
  await app.press('Not now')
  await page
    .getByRole('button', { name: /shortlist/i })
    .first()
    .click()
  await app.press(/Already have an account/)
  await app.signIn()
  // The heart isn't pressed again: the listing has to be added by the sign-in that its first press
  // asked for.
  await page.getByText('Done, you have added this listing').waitFor()
})

it('asks whoever comes back to a session that has expired to sign in again', async () => {
  app = await openApp({ stored: settledInHongKong })
  const { page } = app
  await home().waitFor()
  // Both keys are replaced in storage and the page is then reloaded, so the app starts with a
  // session that the service doesn't know.
  await page.evaluate(() => {
    for (const key of ['access_key', 'secret_access_key'])
      localStorage.setItem(`protected/UserSessionAuthenticationData.${key}`, 'expired')
  })
  await page.reload()
  await app.see('Session Expired. Please Sign in again')
  await app.press('OK')
  await app.settleIn()
  // Dismissing the message has to clear out the old session, down to the last key with this
  // prefix.
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('protected/')))).toEqual([])
})
