/*
 * Follows one layout of a new development with towers: from its row on the development's page to
 * the layout's own page, and back. Before each test the real details are read from the service,
 * and three flats are made up that carry ids the layout already lists. A rule then answers the
 * request for units with them, or fails first. The row's price is read before the layout opens, so
 * that a test can compare it after coming back.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import type { DevelopmentUnit, LayoutPlan, NewPropertyDevelopment } from '../app/core/records'
import { sampleWorld } from '../service/data/world'
import { type OpenedApp, openApp, settledInHongKong } from './openApp'

// Its best discounts take 12.5% off.
const { id } = sampleWorld(1).developments.find(
  ({ building, towers }) =>
    building.cityId === 1 && towers.length > 0 && building.sale!.status === 'sales_in_progress_off_plan',
)!.building

let app: OpenedApp
let layout: LayoutPlan
let units: object[]

const unitsPath = `/new_property_developments/${id}/units`
/**
 * A function, because `units` is filled only in `beforeEach`; a test calls it before it opens the
 * page.
 */
const answerUnits = () => app.control('POST', 'rules', { path: unitsPath, body: { data: { units } } })
const button = (name: string | RegExp) => app.page.getByRole('button', { name })
/**
 * The pattern is tied to the start, so floor 1 doesn't match 11/F. The last match is the one on
 * the page opened latest.
 */
const flat = (floor: number) => button(new RegExp(`^${floor}/F`)).last()

async function openLayout() {
  const link = `domivera://building_summary?id=${id}&city_id=1`
  await app.page.evaluate((detail) => dispatchEvent(new CustomEvent('phone:url', { detail })), link)
  await app.page.getByText('Last updated').waitFor()
  await app.scrollTo(layoutRow())
  // Read while the row is still in view, for the click after it leads away from this page.
  const price = await layoutPrice()
  await layoutRow().click()
  await app.page.getByRole('heading', { name: layout.layout_identifier, exact: true }).waitFor()
  return price
}
const layoutRow = () => button(`${layout.building_name} : ${layout.name}`)
const layoutPrice = () => layoutRow().getByText('HK$').textContent()

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
  const reply = await app.page.request.get(`${app.service.url}/api/new_property_developments/${id}/details`)
  const { data } = await reply.json()
  // The details are accepted both wrapped in a field of their own and bare.
  const building: NewPropertyDevelopment = data.new_property_development ?? data
  layout = building.real_estate_floor_plans![0]!
  // The index picks one of the layout's own unit ids and also sets the floor, one higher: index 0
  // is on 1/F.
  const unit = (index: number, more: Partial<DevelopmentUnit>) => ({
    id: layout.unit_records![index],
    building_id: layout.building_id,
    building_name: 'North Tower',
    floor: String(index + 1),
    flat: 'A',
    sale_status: 'for_sale',
    net_area_size: 500,
    floor_plans: [layout.id],
    ...more,
  })
  // Floor 1 has a listed price, floor 2 is sold, and floor 3 is for sale without a price.
  units = [unit(0, { listed_price: 10e6 }), unit(1, { sale_status: 'sold', sold_price: 8e6 }), unit(2, {})]
  await app.page.getByText('Residential Rent').waitFor()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

it('prices a layout’s flats with the discounts chosen there, and so does the page it came from', async () => {
  await answerUnits()
  const priceBefore = await openLayout()
  await flat(1).getByText('HK$8.75M').waitFor()
  await flat(2).getByText('HK$8M').waitFor()
  // A flat without a price says so rather than showing a sum.
  await flat(3).getByText('To be updated').waitFor()

  await button('Discount Rate').last().click()
  await app.page.getByRole('radio', { name: '120-day payment plan -4%' }).click()
  await app.press('Confirm')
  await app.page.getByText('Discounted Price (9%)').waitFor()
  // HK$10M less 9% is HK$9.1M.
  await flat(1).getByText('HK$9.1M').waitFor()

  // Two of the three flats are for sale; the sold one on floor 2 has to leave the list.
  await app.page.getByRole('radio', { name: 'On Sale (2)' }).click()
  await flat(2).waitFor({ state: 'detached' })
  await flat(1).click()
  await app.page.getByText('Unit A, 1/F, North Tower').waitFor()
  // HK$9.1M over the flat's area of 500 makes HK$18,200.
  await app.page.getByText('HK$9.1M @HK$18,200').waitFor()
  await app.page.getByText('120-day payment plan').last().waitFor()

  await button('Back').last().click()
  await button('Back').last().click()
  // The first Back closes the flat and the second the layout; the row beneath must have taken over
  // the discounts chosen there.
  expect(await layoutPrice()).not.toBe(priceBefore)
})

it('asks again for flats that did not come, and never tells that there are none', async () => {
  // Both failures have to be used up before Retry is pressed, since that single press must bring
  // all three flats.
  await app.control('POST', 'rules', { path: unitsPath, status: 422, times: 2 })
  await answerUnits()
  await openLayout()
  await button('Retry').last().waitFor()
  // A count of zero would pass a failure off as an empty layout.
  expect(await app.page.getByText('All (0)').count()).toBe(0)
  await button('Retry').last().click()
  await app.page.getByText('All (3)').waitFor()
})
