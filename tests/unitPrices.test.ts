/*
 * Checks the table of a block's unit prices, by floor and flat. Before each test an estate with
 * phases is looked up in the service, so ids and names come from its data, and `blocksOf` picks
 * blocks from it. Replies for a block's units are then replaced, delayed or refused to bring about
 * a huge table, a late answer or a failure.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import type { Building } from '../app/core/records'
import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp
let estate: Building

/**
 * Asks the service directly, past the app, and unwraps `data`.
 */
const read = async (path: string) => (await (await app.page.request.get(`${app.service.url}/api/${path}`)).json()).data

async function findEstateWithPhases(): Promise<Building> {
  const { neighbourhoods } = await read('neighbourhoods?city_id=1')
  for (const { id } of neighbourhoods) {
    const { popular_estate_buildings } = await read(`neighbourhoods/${id}/popular_buildings`)
    const found = popular_estate_buildings.find(
      (building: Building) => building.housing_estate_phase_level_children_buildings!.length > 1,
    )
    if (found) return found
  }
  throw new Error('The service has no estate with phases')
}

const blocksOf = (phase: number) =>
  estate.housing_estate_phase_level_children_buildings![phase]!.block_level_children_buildings!
const cell = (name: string | RegExp) => app.page.getByRole('button', { name, exact: true }).first()
const choose = (name: string) => app.page.getByRole('radio', { name, exact: true }).click()

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
  estate = await findEstateWithPhases()
  await app.page.getByText('Residential Rent').waitFor()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

async function openPrices() {
  const link = `domivera://building_transactions?id=${estate.id}&city_id=1`
  await app.page.evaluate((detail) => dispatchEvent(new CustomEvent('phone:url', { detail })), link)
  const heading = app.page.getByRole('heading', { name: 'Historical Transactions' })
  // The heading may lie below the screen, so being in the document is enough before it is scrolled
  // to the top.
  await heading.waitFor({ state: 'attached' })
  await heading.evaluate((element) => element.scrollIntoView({ block: 'start' }))
}

it('keeps the names of floors and flats beside sixty floors of ten flats, and tells a flat’s sales', async () => {
  // Ten units share a floor, from the top down: index 0 is flat A on floor 60, and index 599 is
  // flat K on floor 60 - 59 = 1.
  const units = Array.from({ length: 600 }, (_, index) => ({
    id: index + 1,
    building_name: 'High Tower',
    floor: String(60 - Math.floor(index / 10)),
    flat: 'ABCDEFGHJK'[index % 10],
    net_area_size: 500,
    real_estate_transactions: [
      { price: 6e6, registered_at: '2020-06-01T04:00:00.000Z' },
      { price: 4e6, registered_at: '2010-06-01T04:00:00.000Z' },
    ],
  }))
  await app.control('POST', 'rules', { path: `/buildings/${blocksOf(0)[0]!.id}/units`, body: { data: { units } } })
  await openPrices()
  // The change from 4 to 6 million is 2 / 4, or +50.0%. The switch then shows the first sale
  // instead, HK$4M in 2010.
  await cell('60/F, A, 500 ft², +50.0%').waitFor()
  await app.page.getByRole('switch', { name: '1st Trans' }).click()
  const last = cell('1/F, K, 500 ft², HK$4M, 2010')
  await last.scrollIntoViewIfNeeded()

  const placeOf = async (text: string) => (await app.page.getByText(text, { exact: true }).first().boundingBox())!
  await expect
    .poll(async () => {
      const [unit, floor, flat] = [(await last.boundingBox())!, await placeOf('1/F'), await placeOf('K')]
      // Having scrolled to the far corner, the floor's name must still stand at the left edge
      // level with the unit, and the flat's name above it in the same column.
      return {
        besideFloor: Math.abs(unit.y - floor.y) < 2 && floor.x >= 0 && floor.x < 40,
        belowFlat: Math.abs(unit.x - flat.x) < 2 && flat.y >= 0 && flat.y < unit.y,
      }
    })
    .toEqual({ besideFloor: true, belowFlat: true })

  await last.click()
  await app.page.getByText('Unit K, 1/F').waitFor()
  await app.page.getByText('Transaction Records (2)').waitFor()
})

it('shows the block chosen last, whichever reply comes first, and asks again after a failure', async () => {
  const [slow, next] = blocksOf(1)
  await openPrices()
  await cell(/^\d+\/F, A/).waitFor()

  // The hold and the refusal are set before either block is chosen, so neither request slips
  // through.
  const answer = await app.hold(new RegExp(`/buildings/${slow!.id}/units`))
  await app.control('POST', 'rules', { path: `/buildings/${next!.id}/units`, times: 1, status: 422 })
  await app.press(blocksOf(0)[0]!.name)
  await choose(slow!.name)
  await app.press(slow!.name)
  await choose(next!.name)
  await app.press('Retry')
  await cell(/^\d+\/F, A/).waitFor()
  // The earlier block's units arrive after those of the present one and must not replace them.
  await answer()
  await cell(/^\d+\/F, A/).click()
  // The `s` flag lets the dot match line breaks in the text between the unit and the block's name.
  await app.page.getByText(new RegExp(`^Unit A, .*${next!.name}$`, 's')).waitFor()
})
