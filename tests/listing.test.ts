/*
 * Follows one visitor through a listing for sale: the tutorials, a shortlisting that has to pass
 * the sign-in, then the next listing and the way back. The app starts in list view, with the
 * contact tutorial left on because the test checks it. The steps build on each other, as the title
 * read early on later tells the first listing from the next.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({
    stored: {
      ...settledInHongKong,
      is_map_view_preferred: false,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_NOTIFICATION_PROMPT: true,
    },
  })
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

it('shows a listing, shortlists it through the sign-in, and leads on to the next one and back', async () => {
  const { page } = app
  await app.press('Residential Sale')
  await page.getByRole('button', { name: /HK\$/ }).first().click()

  // Taught once: the contact bar, then the follow buttons.
  await page.getByText(/start a chat with the landlord/).click()
  await page.getByText(/get updates the moment/).click()
  await page.getByText('Skip tutorial').waitFor({ state: 'detached' })

  const title = page.getByRole('heading', { level: 1 }).filter({ visible: true })
  const name = await title.textContent()
  await page.getByRole('button', { name: 'Add to Shortlist' }).filter({ visible: true }).click()
  await app.press(/Already have an account/)
  await page.getByPlaceholder('Email').fill('demo@example.com')
  await page.getByPlaceholder('Password').fill('demo-pass')
  // The wait has to exist before the press, because the lists may be asked for as soon as the
  // sign-in succeeds.
  const loadedLists = page.waitForResponse(/\/my\/shortlisted_listings\/ids/)
  await app.press('Sign in')
  await page.getByText('Done, you have added this listing').waitFor()
  // The lists that load after a sign-in leave it in.
  await (await loadedLists).finished()
  // The body has arrived, but the app may still be working it in. The pause gives a list without
  // the new entry time to undo the button, which the next line would notice.
  await app.lookOn()
  await page.getByRole('button', { name: 'Remove from Shortlist' }).filter({ visible: true }).waitFor()
  expect(await title.textContent()).toBe(name)

  // Two steps up from the heading lies the element that holds both it and its listings. The search
  // for a price is thus confined to this section.
  const nextListing = page
    .getByRole('heading', { name: 'Other Listings in Neighbourhood' })
    .locator('xpath=../..')
    .getByRole('button', { name: /HK\$/ })
    .first()
  await app.scrollUntil(() => nextListing.isVisible())
  for (const section of ['Mortgage Calculator', 'Map', 'Other Listings in Building']) {
    await page.getByRole('heading', { name: section }).waitFor()
  }
  await nextListing.click()
  // Any visible title would do without the last filter, including that of the listing just left.
  await page.getByRole('heading', { level: 1 }).filter({ visible: true }).filter({ hasNotText: name! }).waitFor()
  await app.press('Back')
  await page.getByRole('heading', { level: 1, name: name! }).waitFor()
  // Where he left off.
  expect(await nextListing.isVisible()).toBe(true)
})
