/*
 * Tries taps at awkward moments: while a page is loading, twice in a row, and while content is
 * being measured. The moment is forced by holding back a reply or by observers in the page, so the
 * tests don't depend on luck. Each one starts with a fresh app whose prompts are hidden.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { sampleWorld } from '../service/data/world'
import { type OpenedApp, openApp, settledInHongKong } from './openApp'

const development = sampleWorld(1).developments.find(({ building }) => building.cityId === 1)!.building

let app: OpenedApp
beforeEach(async () => {
  app = await openApp({
    stored: {
      ...settledInHongKong,
      is_map_view_preferred: false,
      HIDE_NOTIFICATION_PROMPT: true,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_SAVE_SEARCH_TUTORIAL: true,
    },
  })
})
afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

it('opens no page over the one that the user has gone on to', async () => {
  await app.press('New Development')
  // The hold must stand before the card is tapped, or the details could arrive at once.
  const release = await app.hold(/\/new_property_developments\/\d+\/details/)
  const card = app.page.getByRole('button', { name: new RegExp(`^${development.name.en}, `) })
  await card.click()
  // Proves that the load is under way before the user leaves.
  await app.page.locator('[aria-busy=true]').filter({ visible: true }).first().waitFor()
  await app.page.getByRole('tab', { name: /Setting/ }).click()
  await app.see('Profile Settings')
  await release()
  await app.page.getByRole('tab', { name: /Home/ }).click()
  // A trial click succeeds only when nothing lies over the card, which a late page would.
  await card.click({ trial: true })
  expect(await app.page.getByText('Sales State', { exact: true }).count()).toBe(0)
})

it('takes a double tap for one on what lay there first', async () => {
  await app.press('Saved Search 0')
  await app.press('Sign in')
  await app.signIn()
  await app.page
    .getByRole('button', { name: /^All Central and Western District/ })
    .first()
    .click()
  await app.page.getByRole('button', { name: 'Edit', exact: true }).dblclick()
  await app.page.getByRole('heading', { name: 'Listing Type' }).waitFor()
  // Nothing on the screen tells that a request was not sent, so a fixed second leaves time for a
  // wrong one.
  await app.page.waitForTimeout(1000)
  await app.page.getByRole('heading', { name: 'Listing Type' }).click({ trial: true })
  expect(await app.requestsTo('/update')).toEqual([])
})

it('unfolds a group that is tapped while its content is being measured', async () => {
  await app.press('Residential Rent')
  await app.press('Location')
  await app.page.evaluate(() => {
    const builds = new MutationObserver(() => {
      const station = document.querySelector('[role=checkbox][aria-label=Admiralty]')
      if (!station) return
      // Stops at the first sighting, so the group is tapped only once.
      builds.disconnect()
      // Told after the app was, which then still has to read how high the content is.
      new ResizeObserver((_, measuring) => {
        measuring.disconnect()
        document.querySelector<HTMLElement>('[aria-label="Island Line"]')!.click()
      }).observe(station)
    })
    builds.observe(document.body, { childList: true, subtree: true })
  })
  await app.press('MTR')
  await app.page.getByRole('checkbox', { name: 'Admiralty' }).first().click()
})
