/*
 * Tries the filter menus above a list of rental listings. The button that confirms a menu shows a
 * live count, and most tests lean on it: they read it, change a filter, wait for another number,
 * and check that the list then promises the same. Each change must therefore alter the count, or
 * the wait runs out. Every test starts on the list, with the hints and the map switched off.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp } from './openApp'

let app: OpenedApp

const button = (name: string | RegExp) => app.page.getByRole('button', { name, exact: true })
const press = (name: string | RegExp) => app.press(name)
const field = (name: string) => app.page.getByRole('textbox', { name })

/** The number on the confirm button, once it has taken in the last change. */
async function liveCount(before?: string) {
  // The button is busy while a count is on its way, so only a settled one is matched.
  const confirm = button(/^Show [\d,]+ listings$/).and(app.page.locator('[aria-busy=false]'))
  // The comma is kept, because the number is looked up in the list's heading just as it is
  // written.
  const read = async () => (await confirm.textContent())!.replace(/[^\d,]/g, '')
  // Without an earlier count, any number will do.
  await expect.poll(read).not.toBe(before)
  return read()
}

/** Confirms the open menu; the list then has as many listings as the button promised. */
async function confirm(before: string) {
  const count = await liveCount(before)
  await press(/^Show /)
  await app.page.getByText(`${count} Rental Listings`, { exact: true }).waitFor()
  // Reset is part of an open menu, so its absence shows that the menu has closed.
  await button('Reset').waitFor({ state: 'detached' })
  return count
}

beforeEach(async () => {
  app = await openApp({
    stored: {
      onboardingComplete: true,
      is_map_view_preferred: false,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_SAVE_SEARCH_TUTORIAL: true,
      HIDE_NOTIFICATION_PROMPT: true,
    },
  })
  await app.settleIn()
  await press('Residential Rent')
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

it('drops a menu down also while the list is scrolled a little or still glides, and keeps its bar', async () => {
  const { page } = app
  const listing = page.getByRole('button', { name: /HK\$/ }).first()
  // With 0 the list rests when the menu opens; with 200 it moves on for another 20 steps of 10
  // pixels after the click.
  for (const glide of [0, 200]) {
    await listing.evaluate(async (card, end) => {
      let list = card.parentElement!
      // The element that scrolls is some way above the card, and is known by its style.
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!
      const scroll = async (distance: number) => {
        for (let moved = 0; moved < distance; moved += 10) {
          list.scrollBy(0, 10)
          await new Promise(requestAnimationFrame)
        }
      }
      await scroll(40)
      // Clicked from inside the page, so that no wait for the list to rest comes between the click
      // and the rest of the glide.
      document.querySelector<HTMLElement>('[role=button][aria-label=Price]')!.click()
      await scroll(end)
    }, glide)
    await button('Reset').click()
    // A second press on the same button closes the menu, which needs the bar to be still in reach.
    await press('Price')
    await button('Reset').waitFor({ state: 'detached' })
  }
})

it('narrows a search menu by menu, and keeps only what is confirmed', async () => {
  const { page } = app
  await press('Price')
  const all = await liveCount()
  await field('Maximum').fill('30000')
  await field('Maximum').blur()
  const affordable = await confirm(all)

  await press('Area')
  await field('Minimum').fill('400')
  await field('Minimum').blur()
  const roomy = await confirm(affordable)

  await press('Location')
  await press('Neighbourhoods')
  await page.getByRole('checkbox', { name: /^All / }).first().click()
  const near = await confirm(roomy)
  await press('Location')
  await button(/^Neighbourhoods \(\d+\)$/).waitFor()

  await press('More Filters')
  await page.getByRole('checkbox', { name: 'Balcony' }).click()
  const few = await confirm(near)
  await button('More Filters(1)').waitFor()

  // What is given up in one menu doesn't count in the next.
  await press('Price')
  expect(await field('Maximum').inputValue()).toBe('30,000')
  await press('Reset')
  await liveCount(few)
  // Closes the menu without confirming, so the reset must be forgotten.
  await press('Price')
  await button('Reset').waitFor({ state: 'detached' })
  await press('Area')
  // The count is back at the confirmed number, which it couldn't be if the price limit had been
  // given up.
  await expect.poll(() => liveCount()).toBe(few)
  await press('Reset')
  await confirm(few)
  await press('Price')
  // The reset in Area was confirmed, but it covers that menu alone.
  expect(await field('Maximum').inputValue()).toBe('30,000')
})

it('still confirms when the count fails', async () => {
  await press('Price')
  await liveCount()
  await app.control('POST', 'rules', { path: '/searches/listings', status: 500 })
  await field('Maximum').fill('30000')
  await field('Maximum').blur()
  // Without a count the button offers a plain confirmation instead of a number.
  await button('Confirm').waitFor()
  // The list uses the same search, so it must work again before the menu is confirmed.
  await app.control('DELETE', 'rules')
  await press('Confirm')
  await app.page.getByText(/^[1-9][\d,]* Rental Listings$/).waitFor()
})

it('shows a wider search from its top, not from where the narrower one began', async () => {
  const top = async (count: string) => (await app.page.getByText(`${count} Rental Listings`).boundingBox())?.y
  await press('Price')
  const all = await liveCount()
  await field('Maximum').fill('20000')
  await field('Maximum').blur()
  const affordable = await confirm(all)
  const place = await top(affordable)
  await press('Price')
  await press('Reset')
  await confirm(affordable)
  await app.page.getByRole('button', { name: /HK\$/ }).first().waitFor()
  // Had the list kept its place among the longer results, the heading would have moved from where
  // it stood before.
  await expect.poll(() => top(all)).toBe(place)
})

it('puts a typed value right only when its field is left', async () => {
  const { page } = app
  await press('Price')
  await field('Minimum').pressSequentially('10000.50')
  await field('Maximum').click()
  // Leaving the field drops the fraction and groups the digits.
  expect(await field('Minimum').inputValue()).toBe('10,000')
  await page.keyboard.press('Escape')
  await field('Minimum').waitFor({ state: 'detached' })

  await press('More Filters')
  await page.getByRole('tab', { name: 'Building Features' }).click()
  await field('Minimum').fill('10')
  // The pause after "1" is long enough for a correction while typing to strike: 1 is below the
  // minimum of 10 and would be raised before the 5 came.
  await field('Maximum').pressSequentially('15', { delay: 1300 })
  expect(await field('Maximum').inputValue()).toBe('15')
  await field('Maximum').fill('5')
  await field('Maximum').blur()
  // Once the field is left, a maximum of 5 is raised to the minimum, 10.
  await expect.poll(() => field('Maximum').inputValue()).toBe('10')
})
