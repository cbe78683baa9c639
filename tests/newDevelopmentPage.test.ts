/*
 * Opens single development pages by a link sent to the running app, and checks their documents,
 * sales, listings, unit counts and agent reports. Most of the work goes through openPage, which
 * takes the service's own answer, overlays the fields a test cares about and has the service give
 * that back. Rules for other requests are set before openPage, so that the page's first requests
 * already meet them. Every test starts on the home screen and ends with a check for reported
 * errors.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import type { Development } from '../service/data/developments'
import { sampleWorld } from '../service/data/world'
import { type OpenedApp, openApp, settledInHongKong } from './openApp'

/**
 * The ids picked here are later requested from the running service, so its data has to agree with
 * this sample world.
 */
const developments = sampleWorld(1).developments.filter(({ building }) => building.cityId === 1)
const idOf = (isIt: (development: Development) => boolean) => developments.find(isIt)!.building.id
const unbuilt = idOf(({ building }) => building.sale!.status === 'sales_in_progress_off_plan')
/**
 * Whether a development counts as built depends on the clock: its ready date must lie before the
 * moment the tests are loaded.
 */
const built = idOf(({ ready }) => Date.parse(ready) < Date.now())

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
  // The link is sent as an event to the page, so the home screen has to be up first.
  await app.page.getByText('Residential Rent').waitFor()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/**
 * The change is a shallow overlay: a field given here replaces the whole field of the real answer,
 * and fields left out keep the service's values. The real answer is fetched before the rule is
 * set, since the rule covers the same path.
 */
async function openPage(id: number, change: object = {}) {
  const path = `/new_property_developments/${id}/details`
  const { data } = await (await fetch(`${app.service.url}/api${path}?locale=en`)).json()
  const development = { ...data.new_property_development, ...change }
  await app.control('POST', 'rules', { path, body: { data: { new_property_development: development } } })
  const link = `domivera://building_summary?id=${id}&city_id=1`
  await app.page.evaluate((detail) => dispatchEvent(new CustomEvent('phone:url', { detail })), link)
  // The heading comes from the overlaid data, so waiting for it shows that this development's page
  // has opened.
  await app.page.getByRole('heading', { name: development.name, level: 1 }).waitFor()
}

const heading = (name: string) => app.page.getByRole('heading', { name, exact: true })

const scrollTo = (name: string) => app.scrollTo(heading(name))

// Eleven brochures are one more than the ten shown at first, which gives a single press of Show
// More something to reveal. The three registers fit without it.
it('keeps each list of documents as long as the reader made it, and opens a document', async () => {
  const documents = (kind: string, count: number) =>
    Array.from({ length: count }, (_, index) => ({
      printed_at: `2026-01-${10 + index}`,
      file_name: `${kind} ${index + 1}`,
      file_url: `${app.service.url}/web/documents/${kind}.pdf`,
    }))
  // Its sales have a "Show More" of their own.
  const noSales = { data: { real_estate_transaction_records: [] } }
  await app.control('POST', 'rules', { path: '/real_estate/transaction/records', body: noSales })
  await openPage(unbuilt, {
    sales_arrangements: [],
    price_lists: [],
    sales_brochure: documents('Brochure', 11),
    register_of_transactions: documents('Register', 3),
  })
  await scrollTo('Other Files')
  // The digit after the kind keeps out the tab, whose name also starts with Brochure or Register
  // words but has no number there.
  const rows = (kind: string) => app.page.getByRole('button', { name: new RegExp(`^${kind} \\d`) })
  await expect.poll(() => rows('Brochure').count()).toBe(10)
  await app.press('Show More')
  await expect.poll(() => rows('Brochure').count()).toBe(11)
  await app.page.getByRole('tab', { name: 'Register of Transactions' }).click()
  await expect.poll(() => rows('Register').count()).toBe(3)
  expect(await rows('Brochure').count()).toBe(0)
  await app.page.getByRole('tab', { name: 'Sales Brochure' }).click()
  // Coming back to the tab still shows all eleven, so the list was not folded up again by the
  // switch.
  await expect.poll(() => rows('Brochure').count()).toBe(11)

  await rows('Brochure').first().click()
  // The newest document comes first: number 11, dated 2026-01-20, although the service lists it
  // last.
  await heading('Sales Brochure (Brochure 11)').waitFor()
})

it('asks again for sales that could not be loaded, and shows them five at a time', async () => {
  const path = '/real_estate/transaction/records'
  await app.control('POST', 'rules', { path, status: 404, times: 1 })
  await openPage(unbuilt, { price_lists: [] })
  await scrollTo('Transaction History')
  await app.page.getByText('Sorry, an error occurred').waitFor()
  const sales = Array.from({ length: 7 }, (_, index) => ({
    id: index,
    building: { id: unbuilt, name: `Block ${index}` },
    price: 1e7,
    registered_at: `2026-02-0${index + 1}`,
  }))
  // This answer replaces the single failure before Retry asks again.
  await app.control('POST', 'rules', { path, body: { data: { real_estate_transaction_records: sales } } })
  await app.press('Retry')
  const rows = app.page.getByText(/^Block \d$/)
  // Sales run from the newest registration down: of seven dated the 1st to the 7th, the first five
  // are indexes 6 to 2.
  await expect.poll(() => rows.allInnerTexts()).toEqual([6, 5, 4, 3, 2].map((index) => `Block ${index}`))
  await app.press('Show More')
  await expect.poll(() => rows.count()).toBe(7)
  // With all seven shown there is nothing left to unfold, so the button goes.
  expect(await app.page.getByRole('button', { name: 'Show More' }).count()).toBe(0)
})

it('has lists of what is for rent and for sale once the development is built', async () => {
  await openPage(unbuilt)
  expect(await app.page.getByRole('tab', { name: 'Rentals' }).count()).toBe(0)

  // Emptying the request log leaves out what the unbuilt page asked for, so the check below sees
  // only the built page's requests.
  await app.control('DELETE', 'requests')
  await openPage(built)
  await app.page.getByRole('tab', { name: 'Rentals' }).click()
  const listings = () => app.requestsTo('/searches/listings')
  await expect.poll(async () => (await listings()).length).toBeGreaterThan(0)
  // The list of what is for sale waits until it is asked for.
  for (const { body } of await listings()) {
    expect(body.listing_search).toMatchObject({ building_id: built, is_rental: true })
  }
})

it('lists what is sold on before the development is built, and all of it in a sheet', async () => {
  const data = { city_id: 1, page: 1, page_size: 5 }
  // A real answer of the service is reused as the fixed one, which makes the number of listings in
  // the sheet known beforehand.
  const body = await (await app.page.request.post(`${app.service.url}/api/searches/listings`, { data })).json()
  await app.control('POST', 'rules', { path: '/searches/listings', body })
  await openPage(unbuilt)
  await scrollTo('Listing For Sale')
  await app.press('See More: Listing For Sale')
  await app.page.getByText(`${body.data.listings.length} Listings`).waitFor()
})

it('shows no flats as counted when they could not be loaded, and reports the agents it shows', async () => {
  const agents = [1, 2, 3, 4, 5].map((id) => ({
    id,
    full_name: `Agent ${id}`,
    agent_building_relationship_id: 70 + id,
  }))
  await app.control('POST', 'rules', { path: `/new_property_developments/${unbuilt}/units`, status: 404 })
  // The other two agent lists are null and empty, so the page has to cope with both and still show
  // the first list.
  await openPage(unbuilt, { centaline_agent_users: agents, midland_agent_users: null, hk_property_agent_users: [] })
  await scrollTo('Layout Summary')
  await app.page.getByText('Total no. of units', { exact: true }).waitFor()
  const total = app.page.getByText('Total no. of units', { exact: true }).locator('xpath=following-sibling::*')
  // A dash stands for an unknown total; a zero would claim that the development has no units.
  expect(await total.innerText()).toBe('-')

  const reports = await app.requestsTo('/building_relationship_event')
  expect(reports).toHaveLength(1)
  // Five agents are given and only the first three are reported, by relationship id (70 + 1 to 70
  // + 3) and not by agent id. One report covers them all.
  expect(reports[0]!.body).toMatchObject({ agent_building_relationship_ids: [71, 72, 73], event_type: 'impression' })
})
