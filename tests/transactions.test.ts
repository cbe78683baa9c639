/*
 * Follows the market's transactions from the list of latest sales to the ranking of regions and
 * estates, including a ranking that fails to load. The tests compare what the screen shows with
 * the queries that the service recorded, because a filter can look right while the wrong question
 * was asked. Each starts from the page behind the button on the home screen.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
  await app.press('Get The Latest Transactions')
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const tab = (name: string) => app.page.getByRole('tab', { name }).click()
/** Earlier tabs stay beside the present one, with a duration bar of their own. */
const choosePeriod = (name: string) => app.page.getByRole('button', { name, exact: true }).last().click()
const card = (place: string) => app.page.getByText(place, { exact: true })

/** The queries that the service was asked under a path, oldest first. */
const queriesOf = async (path: string) => (await app.requestsTo(path)).map(({ query }) => query)

it('narrows the latest sales to a place found by name, and back to the whole market', async () => {
  const { page } = app
  await tab('Transaction History')
  const field = page.getByPlaceholder('Neighbourhood, Building')
  // Types letter by letter, which gives the app the chance to search for parts such as "Tai";
  // filling the field at once would not.
  await field.pressSequentially('Tai Koo', { delay: 30 })
  await page.getByRole('button', { name: 'Tai Koo', exact: true }).click()
  // The whole market may also show a sale or two from here, so the limits are more than 3 when
  // narrowed and fewer than 3 after the reset.
  await expect.poll(() => card('Tai Koo').count()).toBeGreaterThan(3)
  expect(await field.inputValue()).toBe('Tai Koo')
  // Only the whole text was searched, once.
  expect((await queriesOf('/searches/buildings/page/1/per/20')).map(({ query }) => query)).toEqual(['Tai Koo'])

  // A building still being looked up doesn't come back after the reset.
  const answer = await app.hold(/\/api\/buildings\//)
  await field.fill('Tai Wai')
  await page
    .getByRole('button', { name: /^Tai Wai .+ Street/ })
    .first()
    .click()
  await app.press('Reset')
  // Lets the held reply in only after the reset, when it has to be ignored.
  await answer()
  expect(await field.inputValue()).toBe('')
  await expect.poll(() => card('Tai Koo').count()).toBeLessThan(3)
  const last = (await queriesOf('/real_estate/transaction/records')).at(-1)!
  expect([last.building_id, last.neighbourhood_id]).toEqual([undefined, undefined])
})

it('ranks regions and their estates over the months that the user chooses', async () => {
  const { page } = app
  await tab('Most Active Estates')
  const region = page.getByRole('button', { name: /^Eastern/ })
  const lastYear = await region.textContent()

  await choosePeriod('Custom')
  const from = page.getByLabel('From', { exact: true })
  await from.fill('13/2024')
  await page.getByText('Only available between 1996 and the current month').waitFor()
  expect(await page.getByRole('button', { name: 'Confirm' }).isDisabled()).toBe(true)
  await from.fill('')
  // Only digits are typed; the field adds the slash, as "03/2024" in the button below shows.
  await from.pressSequentially('032024')
  await page.getByLabel('To', { exact: true }).fill('08/2024')
  await app.press('Confirm')
  await page.getByRole('button', { name: '03/2024 - 08/2024' }).waitFor()
  await expect.poll(() => region.textContent()).not.toBe(lastYear)

  await choosePeriod('All')
  await page.getByText(/will reset selected period comparison/).waitFor()
  await app.press('Confirm')
  // Without an earlier period to compare with, no percentage is left in the row.
  await expect.poll(() => region.textContent()).not.toContain('%')
  expect((await queriesOf('/estate_rankings/city_regions')).at(-1)!.comparison).toBeUndefined()

  await region.click()
  await page.getByRole('heading', { name: 'Eastern' }).waitFor()
  await expect.poll(() => page.getByRole('button', { name: /HK\$/ }).count()).toBeGreaterThan(0)
})

it('says when the ranking could not be loaded, and asks again', async () => {
  // Only the first request fails, so the one that Retry sends gets a real answer.
  await app.control('POST', 'rules', {
    path: '/real_estate/transaction/statistics/estate_rankings',
    status: 500,
    times: 1,
  })
  await tab('Most Active Estates')
  await app.press('Retry')
  await app.page.getByText('Kowloon', { exact: true }).last().waitFor()
})
