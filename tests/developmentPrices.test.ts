/*
 * Checks how the page of a new development prices its flats, for a development without towers from
 * the sample world. A rule registered with the app stands in for the answer about its units, so
 * that prices and sale states are known. Each test registers its rules first and then opens the
 * page, which starts from the link a phone would hand over. Errors the app gathers on the way fail
 * a test even when its own steps passed.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { sampleWorld } from '../service/data/world'
import { type OpenedApp, openApp, settledInHongKong } from './openApp'

// Its best discounts take 12.5% off.
const { id } = sampleWorld(1).developments.find(
  ({ building, towers }) =>
    building.cityId === 1 && towers.length === 0 && building.sale!.status === 'sales_in_progress_off_plan',
)!.building

let app: OpenedApp

const unitsPath = `/new_property_developments/${id}/units`
/**
 * The id is ten times the floor's leading number plus the letter's character code: 9/F A gives 90
 * + 65 = 155, 9/F B 156, and 3A/F A 30 + 65 = 95. Floors such as 3 and 3A would share ids for the
 * same letter.
 */
const unit = (floor: string, flat: string, more: object) => ({
  id: Number.parseInt(floor, 10) * 10 + flat.charCodeAt(0),
  building_id: id,
  floor,
  flat,
  sale_status: 'for_sale',
  ...more,
})
/**
 * One flat with a price, one sold below its listed price, and one whose price of 0 has to be shown
 * as no price at all.
 */
const units = [
  unit('9', 'A', { listed_price: 10e6 }),
  unit('9', 'B', { sale_status: 'sold', listed_price: 9e6, sold_price: 8e6 }),
  unit('3A', 'A', { listed_price: 0 }),
]

const button = (name: string | RegExp) => app.page.getByRole('button', { name, exact: true })

async function openPage() {
  const link = `domivera://building_summary?id=${id}&city_id=1`
  // The app takes links from a window event, so the home screen must be up before this is sent;
  // `beforeEach` waits for it.
  await app.page.evaluate((detail) => dispatchEvent(new CustomEvent('phone:url', { detail })), link)
  await app.page.getByText('Last updated').waitFor()
  await app.scrollTo(app.page.getByRole('heading', { name: 'Sales Status' }))
}

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
  await app.page.getByText('Residential Rent').waitFor()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

it('changes every price with the discounts, once they are confirmed', async () => {
  await app.control('POST', 'rules', { path: unitsPath, body: { data: { units } } })
  await openPage()
  // HK$10M less 12.5% is HK$8.75M; the name holds the discounted price first and the listed one
  // after it.
  await button('9/F, A, On Sale, HK$8.75M, HK$10M').waitFor()
  await app.page.getByText('-12.5%', { exact: true }).waitFor()
  await app.press(/^Price List No. 7/)
  await app.page.getByRole('heading', { name: 'Price List (7)' }).waitFor()
  await button('Back').last().click()

  const chooseOtherPlan = async () => {
    await button('Discount Rate').last().click()
    await app.page.getByRole('radio', { name: '120-day payment plan -4%' }).click()
  }
  await chooseOtherPlan()
  await app.press('Cancel')
  // Waiting for the sheet to go makes sure that the total read next is the page's own, after the
  // choice was dropped.
  await app.page.getByRole('radio', { name: '120-day payment plan -4%' }).waitFor({ state: 'detached' })
  await app.page.getByText('-12.5%', { exact: true }).waitFor()

  await chooseOtherPlan()
  await app.page.getByRole('tab', { name: 'Payment Bonus' }).click()
  await app.page.getByRole('checkbox', { name: 'Stamp duty benefit -2%' }).click()
  await app.press('Confirm')
  await app.page.getByText('-7%', { exact: true }).waitFor()
  // HK$10M less 7% is HK$9.3M, so the flats follow the new total.
  await button('9/F, A, On Sale, HK$9.3M, HK$10M').waitFor()

  await app.press('Expand')
  // The page beneath has buttons of the same names, so the last match is taken for the expanded
  // view.
  await button('9/F, A, On Sale, HK$9.3M, HK$10M').last().waitFor()
  await button('9/F, B, Sold, HK$8M').last().waitFor()
  // Names are matched exactly, so this fails if any price follows, as HK$0 would.
  await button('3A/F, A, On Sale').last().waitFor()
})

it('keeps a flat open that was tapped twice, and asks again for flats that did not come', async () => {
  await app.control('POST', 'rules', { path: unitsPath, status: 422, times: 1 })
  // The refusal above is good for one request; this answer is what Retry then gets.
  await app.control('POST', 'rules', { path: unitsPath, body: { data: { units } } })
  await openPage()
  await button('Retry').waitFor()
  // A step of the sale, not the flats.
  expect(await app.page.getByText('Coming Soon', { exact: true }).count()).toBe(1)
  await app.press('Retry')
  // If each of the two clicks opened a sheet, two headings would be counted below.
  await button('9/F, A, On Sale, HK$8.75M, HK$10M').dblclick()
  const sheet = app.page.getByRole('heading', { name: 'Unit Information' })
  await sheet.waitFor()
  await app.lookOn()
  expect(await sheet.count()).toBe(1)
})
