/*
 * Searches, filters and opens entries in the list of new developments, comparing the counts on
 * screen with those worked out from the sample world. The helpers card and found look things up in
 * the app that the hook has just opened. Two tests also hold back or fail requests, to see that
 * the list and the page do not mix up old, missing and empty results.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { sampleWorld } from '../service/data/world'
import { type OpenedApp, openApp, settledInHongKong } from './openApp'

const developments = sampleWorld(1).developments.filter(({ building }) => building.cityId === 1)
/**
 * The first two names are in the order of the sample data, and ids follows the same order, so
 * ids[0] belongs to first.
 */
const [first, second] = developments.map(({ building }) => building.name.en)
const ids = developments.map(({ building }) => building.id)

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: settledInHongKong })
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/**
 * A card's label starts with the name and a comma, which keeps it apart from the Contact button of
 * the same development.
 */
const card = (name: string) => app.page.getByRole('button', { name: new RegExp(`^${name}, `) })
const found = (count: number) => app.page.getByText(`${count} New Developments`, { exact: true }).waitFor()

it('finds developments by name and by filters, and lists them all again', async () => {
  await app.press('New Development')
  await found(developments.length)
  await card(first!).waitFor()

  const field = app.page.getByPlaceholder('Search New Development')
  await field.fill(second!)
  await found(1)
  expect(await card(first!).count()).toBe(0)
  await field.fill('')
  await found(developments.length)

  // A studio is a layout with zero bedrooms, and a development counts once however many of those
  // it has.
  const studios = developments.filter(({ layouts }) => layouts.some(({ bedrooms }) => bedrooms === 0)).length
  await app.press('More Filters')
  await app.press('+ Studio')
  await app.press(`Show ${studios} results`)
  await found(studios)
  await app.page.getByRole('button', { name: 'More Filters (1)' }).waitFor()
})

it('opens the development tapped last, and reaches an agent from the list', async () => {
  await app.press('New Development')
  await app.press(`Contact ${first}`)
  await app.page
    .getByRole('button', { name: /^WhatsApp/ })
    .first()
    .waitFor()
  // A trial click proves the button can be reached without pressing it.
  await app.page
    .getByRole('button', { name: /^WhatsApp/ })
    .first()
    .click({ trial: true })
  await app.page.keyboard.press('Escape')

  // The details of the first development are held back until the second page is complete. Their
  // late arrival must not replace what is open.
  const answer = await app.hold(new RegExp(`/new_property_developments/${ids[0]}/details`))
  await card(first!).click()
  await app.page.getByPlaceholder('Search New Development').fill(second!)
  await found(1)
  await card(second!).click()
  const title = (name: string) => app.page.getByRole('heading', { name, exact: true, level: 1 })
  await title(second!).waitFor()
  await app.page.getByText('Sales State', { exact: true }).waitFor()
  await answer()
  expect(await title(first!).count()).toBe(0)
})

it('tells a failure from an empty list', async () => {
  await app.control('POST', 'rules', { path: '/new_property_developments', status: 500 })
  await app.press('New Development')
  const retry = app.page.getByRole('button', { name: 'Retry' })
  await retry.waitFor()
  // A failed request must not be told as a count, not even as zero.
  expect(await app.page.getByText(/^\d+ New Developments$/).count()).toBe(0)
  await app.control('DELETE', 'rules')
  await retry.click()
  await found(developments.length)

  await app.page.getByPlaceholder('Search New Development').fill('nowhere')
  await app.page.getByText('No results', { exact: false }).waitFor()
  // An empty result is final, so no spinner may remain that suggests more is coming.
  expect(await app.page.getByRole('progressbar').count()).toBe(0)
})
