/*
 * Walks through the search page and the blog as a user would. Searches are typed into the one text
 * field, a result opens a page over it, and Escape leads back to the field. Rules and held answers
 * make the service fail or come late where a test needs it. Each test opens the app itself,
 * because the stored settings and the rules at the start differ.
 */
import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/**
 * Looks `app` up at each call, since every test assigns a new one.
 */
const press = (name: string | RegExp) => app.press(name)
const field = () => app.page.getByRole('textbox')
const rows = (name: string | RegExp) => app.page.getByRole('button', { name, exact: true })

const settled = {
  ...settledInHongKong,
  HIDE_SEARCH_FILTER_TUTORIAL: true,
  HIDE_NOTIFICATION_PROMPT: true,
  is_map_view_preferred: false,
}

async function openSearch() {
  await press('Neighbourhood / Buildings / Address')
  await app.see('Popular searches')
}

/**
 * The field is hidden while a result is open, so its return shows that the search page is back.
 */
async function leavePage() {
  await app.page.keyboard.press('Escape')
  await field().waitFor()
}

it('finds places, and offers again what was opened', async () => {
  app = await openApp({ stored: settled })
  await openSearch()

  await field().fill('quarry')
  await press('Quarry Bay')
  await field().waitFor({ state: 'hidden' })
  await leavePage()
  await field().fill('pearl bay')
  // The digit after the name tells these rows from the plain name; several can match, so the first
  // is taken.
  await rows(/^Pearl Bay \d/)
    .first()
    .click()
  await field().waitFor({ state: 'hidden' })
  await leavePage()
  await press('clear')

  // Developments are opened from the suggestions, too, and aren't remembered.
  await app.see('Popular new development')
  await rows('Hillview Vista').click()
  await field().waitFor({ state: 'hidden' })
  await leavePage()

  await app.see('Recent searches')
  const chips = await app.page.getByRole('button').allTextContents()
  // The place opened last comes first: Pearl Bay was opened after Quarry Bay.
  expect(chips.indexOf('Pearl Bay')).toBeLessThan(chips.indexOf('Quarry Bay'))
  await app.page.getByRole('switch', { name: 'Commercial' }).click()
  // Recent searches belong to homes here: they go when the switch is turned to commercial
  // property, and are back once it is turned again.
  await app.page.getByText('Recent searches').waitFor({ state: 'detached' })
  await app.page.getByRole('switch', { name: 'Commercial' }).click()
  await rows('Quarry Bay').click()
  expect(await field().inputValue()).toBe('Quarry Bay')
})

it('tells a failed search from one without matches, and never shows an overtaken one', async () => {
  app = await openApp({ stored: settled })
  await openSearch()
  // One pattern makes the searches for neighbourhoods and for buildings fail together.
  await app.control('POST', 'rules', { path: 'searches/(neigh|build)', status: 500 })
  await field().fill('quarry')
  await app.see('Sorry, an error occurred. Kindly try again.')
  await app.control('DELETE', 'rules')
  await press('Retry')
  await rows('Quarry Bay').waitFor()

  const answer = await app.hold(/query=kowloon/)
  // Set up before the typing, because a request made before the wait begins would be missed.
  const sent = app.page.waitForRequest(/buildings.*query=kowloon/)
  await field().fill('kowloon')
  await sent
  await field().fill('repulse')
  await rows('Repulse Bay').waitFor()
  // The answer for "kowloon" arrives only now, after "repulse" has its results, and must not
  // replace or join them.
  await answer()
  expect(await rows(/Kowloon/).count()).toBe(0)
  expect(await rows('Repulse Bay').count()).toBe(1)
  await field().fill('nowhere at all')
  await app.see(/^Sorry, there are no matches/)
})

it('leaves a search of homes for sale one for sale, and turns it to the user’s own position', async () => {
  app = await openApp({ stored: settled })
  await app.page.context().grantPermissions(['geolocation'])
  await app.page.context().setGeolocation({ latitude: 22.28, longitude: 114.16 })
  await press('Residential Sale')
  // The first digit can't be 0, so an empty list doesn't pass.
  await app.see(/^[1-9][\d,]* Sale Listings$/)
  await openSearch()
  await press('Cancel')
  await app.see(/^[1-9][\d,]* Sale Listings$/)
  await openSearch()
  await press('Use current location')
  // The count inside the frame must still speak of sales, although the position has replaced the
  // place searched for.
  await app.page.frameLocator('iframe').locator('#count').getByText(/Sale/).waitFor()
})

it('shows a newcomer around once, and reads the blog', async () => {
  app = await openApp({
    stored: { ...settled, HIDE_LAUNCH_PAD_TUTORIAL: false },
    rule: { path: 'wp/v2/categories', status: 500 },
  })
  const { page } = app
  for (const text of [/2nd hand residential/, /other property types$/, /by neighbourhood, building/, /shortlisted/]) {
    await app.see(text)
    // A tap at a fixed point of the screen moves the tour on to its next text.
    await page.mouse.click(195, 700)
  }
  await press('Skip tutorial')

  // A blog that can't be had leaves no trace, and is there at the next visit.
  await press('Neighbourhood / Buildings / Address')
  // The rule has failed the blog's categories since the app was opened; it is lifted while the
  // search page covers the first screen.
  await app.control('DELETE', 'rules')
  await press('Cancel')
  await page.getByRole('tab', { name: 'Market news' }).click()
  await app.see(/^Prices and rents in/)
  await press('See More')
  const posts = page.getByRole('button', { name: /^Prices and rents in/ })
  const lastYear = String(new Date().getFullYear() - 1)
  await field().fill(lastYear)
  // The old posts may stay until the search is answered, so this waits until each post left names
  // the year.
  await expect.poll(() => posts.filter({ hasNotText: lastYear }).count()).toBe(0)
  await posts.first().click()
  await page.frameLocator('iframe').getByRole('heading', { name: lastYear }).waitFor()
})
