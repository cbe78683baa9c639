/*
 * Drives the search for homes abroad in a browser, through its filters and results to a project's
 * enquiry and brochure, and through failed requests. Each journey gets an app and service of its
 * own, with Hong Kong as the city and an earlier search for Japan in the store. Afterwards an
 * uncaught page error fails the journey even if its steps passed. The helpers read `app` when they
 * are called, so they follow each new one.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

const lastSearch = { country_names_en: ['Japan'], city_ids: [], price_min: '9', forgotten: true }

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, last_saved_search_storage_op: JSON.stringify(lastSearch) } })
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const card = (place: RegExp) => app.page.getByRole('button', { name: place }).filter({ visible: true }).first()
/**
 * The button carries the number of results, as in "Show 1 result" or "Show 12 results", so
 * pressing it also waits until that number is known.
 */
const show = () => app.press(/^Show \d+ results?$/)

it('finds projects by country and city, then second-hand homes', async () => {
  const { page } = app
  await app.press('Overseas Properties')
  await app.press('Restore')
  await card(/Japan \| Tokyo/).waitFor()

  await app.press('City')
  await page.getByRole('checkbox', { name: 'Osaka' }).click()
  await page.getByRole('tab', { name: 'Japan (1)' }).waitFor()
  await show()
  await card(/Japan \| Osaka/).waitFor()
  // `count()` doesn't wait, so this is only asked once Osaka's card shows that the new results are
  // in.
  expect(await card(/Japan \| Tokyo/).count()).toBe(0)

  // Left without a confirmation, a choice is forgotten.
  await app.press('Country')
  await page.getByRole('checkbox', { name: 'Japan' }).click()
  await app.press('Country')
  // The press before closed the panel with Japan unticked; this one opens it again, and the box is
  // ticked as the restored search had it.
  await app.press('Country')
  expect(await page.getByRole('checkbox', { name: 'Japan' }).getAttribute('aria-checked')).toBe('true')
  await app.press('Reset')
  await show()
  await card(/Japan \| Tokyo/).waitFor()

  await app.press('Others')
  await page.getByRole('radio', { name: 'Second Hand Listings' }).click()
  await show()
  await card(/Tokyo, Japan/).click()
  await app.press('Skip tutorial')
  await page.getByRole('button', { name: 'Contact' }).waitFor()
  await app.press('Back')
  await card(/Tokyo, Japan/).waitFor()
})

it('shows a project, and leads to its enquiry and brochure', async () => {
  const { page } = app
  await app.press('Overseas Properties')
  await app.press('Dismiss')
  await card(/Japan \| Tokyo/).click()
  await page.getByRole('row', { name: /Studio.*ft².*HK\$/ }).waitFor()

  await app.press('Contact')
  await page.getByRole('radio', { name: /2 bedrooms.*ft²/ }).waitFor()
  await app.press('Back')
  await app.press('Request Brochure')
  await page.getByRole('heading', { name: 'Request Brochure', exact: true }).waitFor()
})

it('says what could not be loaded or counted, and asks again', async () => {
  await app.control('POST', 'rules', { path: '/overseas_properties/available', status: 500 })
  await app.press('Overseas Properties')
  await app.press('Restore')
  const retry = app.page.getByRole('button', { name: 'Retry' })
  await retry.waitFor()
  await app.press('Country')
  // Without a count the button reads "Confirm"; once the rule is gone, `show` finds a number on it
  // again.
  await app.press('Confirm')
  await app.control('DELETE', 'rules')
  await retry.click()
  await card(/Japan \| Tokyo/).waitFor()
  await app.press('Country')
  await show()
})
