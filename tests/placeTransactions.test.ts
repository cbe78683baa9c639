/*
 * Follows visitors through the sales history of estates and neighbourhoods, in a browser against a
 * service of its own for each journey. Most journeys open a place by a link, act on its page, and
 * then check both what is shown and what the service was asked. Rules set through `app.control`
 * bring about failures, empty replies and chosen figures. Two journeys need another visitor than
 * `beforeEach` prepares, so they close that app and put their own in `app`, which `afterEach` then
 * checks and closes.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_NOTIFICATION_PROMPT: true } })
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

const CHARACTERISTICS = '/real_estate/transaction/statistics/characteristics'

/** The queries that the service was asked under a path, oldest first. */
const queriesOf = async (path: string) => (await app.requestsTo(path)).map(({ query }) => query)

async function openTransactions(link: string) {
  await app.openLink(link)
  await app.page.getByRole('tab', { name: 'Trans', exact: true }).click()
}

const characteristic = (name: string) => app.page.getByRole('radio', { name, exact: true })
/**
 * Polls, because the choice may change only after a reply has come.
 */
const isShown = (name: string) => expect.poll(() => characteristic(name).getAttribute('aria-checked')).toBe('true')

it('divides an estate’s sales by what the user picks, until another period is chosen', async () => {
  const { page } = app
  await openTransactions('domivera://building_listings?id=21353')
  await isShown('Distribution')
  await page.getByText('Maple Bay Transaction History').waitFor()
  await characteristic('Area').click()
  await page.getByText('301 - 500 ft²').waitFor()
  // Counted before anything is picked, to show later that neither a characteristic nor a period
  // loads the records themselves again.
  const records = (await queriesOf('/transaction/records')).length

  // The reply for the period before comes last.
  const answer = await app.hold(/characteristics.*category=price/)
  // This request is held back, and the new period sets the choice back to Distribution meanwhile.
  // When the late reply for Price arrives, it must not change that.
  await characteristic('Price').click()
  await app.press('1Y')
  await isShown('Distribution')
  await answer()
  await isShown('Distribution')
  // Distribution asks without a category, hence `undefined` at the start and again for the new
  // period. Price comes last although it was clicked earlier, because the held request reached the
  // service only when it was let go.
  expect((await queriesOf(CHARACTERISTICS)).map(({ category }) => category)).toEqual([
    undefined,
    'area',
    undefined,
    'price',
  ])
  expect(await queriesOf('/transaction/records')).toHaveLength(records)

  // With `times: 1` only the next request fails, so picking Price a second time succeeds without
  // the Retry button.
  await app.control('POST', 'rules', { path: CHARACTERISTICS, status: 500, times: 1 })
  await characteristic('Price').click()
  await page.getByRole('button', { name: 'Retry' }).waitFor()
  await characteristic('Price').click()
  await page.getByText('HK$4M - HK$6M').waitFor()

  // This rule has no such limit. With no categories to divide by, the choice itself must go away.
  await app.control('POST', 'rules', { path: CHARACTERISTICS, body: { data: { category_list: [] } } })
  await app.press('6M')
  await characteristic('Area').waitFor({ state: 'detached' })
})

it('shows a neighbourhood’s latest sales page by page, above its best known estates', async () => {
  const { page } = app
  await openTransactions('domivera://neighbourhood_listings?id=1077')
  // Four presses after the first page make five pages, which the five record requests below
  // confirm.
  for (let pages = 1; pages < 5; pages++) await app.press('Show More')
  await page.getByText('Above are the latest transaction records').waitFor()
  await page.getByText('Popular Estates').last().waitFor()
  expect(await queriesOf('/transaction/records')).toHaveLength(5)
  expect(await queriesOf('/units')).toEqual([])
})

it('keeps to a place’s own city on the way from its sales to a flat, and names the market it shows', async () => {
  await app.close()
  const taipei = { id: 2, name: 'Taipei', name_en: 'Taipei', country_code: 'TW', currency_code: 'TWD' }
  const position = { latitude: 25, longitude: 121.5 }
  const stored = { ...settledInHongKong, CURRENT_CITY: JSON.stringify({ ...taipei, ...position }) }
  app = await openApp({ stored: { ...stored, HIDE_NOTIFICATION_PROMPT: true } })
  const { page, service } = app
  // Listens before the link is opened, or a quick reply could be missed.
  const records = page.waitForResponse(/transaction\/records/)
  await app.openLink('domivera://neighbourhood_transactions?id=2001')
  const latest = (await (await records).json()).data.real_estate_transaction_records[0]
  // Asks the service directly for the flats of the latest sale's building, to learn which price
  // the page should show. It takes the first flat that has any sales, and the last sale in that
  // flat's list.
  const reply = await fetch(`${service.url}/api/buildings/${latest.building.id}/units`)
  const { data } = (await reply.json()) as { data: { units: { real_estate_transactions: { price: number }[] }[] } }
  const sold = data.units.find(({ real_estate_transactions: sales }) => sales.length > 0)!
  const firstPrice = Number(sold.real_estate_transactions.at(-1)!.price)
  await page
    .getByRole('button', { name: new RegExp(`^${latest.building.name} `) })
    .first()
    .click()
  const order = page.getByText('1st Trans', { exact: true })
  await app.scrollTo(order)
  await order.click()
  // `Number` drops the zeros that `toFixed` leaves: 12,500,000 becomes "12.50", then 12.5, and so
  // "NT$12.5M". The currency shows that the place's own city was kept.
  await page
    .getByText(`NT$${Number((firstPrice / 1e6).toFixed(2))}M`)
    .first()
    .waitFor()

  // Though Taipei is the stored city, the page for all transactions shows Hong Kong's market, and
  // has to say so.
  await app.openLink('domivera://all_transactions')
  await app.see('All Hong Kong')
})

it('goes back from a tab at once, whatever stands open on another, and counts each visit of a tab once', async () => {
  const { page } = app
  await openTransactions('domivera://building_listings?id=21353')
  await app.press('Compare')
  await app.press(/^By Period/)
  await page.getByRole('radio', { name: /^Previous Year/ }).waitFor()
  await page.getByRole('tab', { name: /^Rentals/ }).click()
  // The period choice was left open on the other tab. One Escape must still leave the page, not
  // just close that choice, so the tabs have to vanish.
  await page.keyboard.press('Escape')
  await page.getByRole('tab', { name: /^Rentals/ }).waitFor({ state: 'detached' })
  // Runs in the page, where `__sent` holds what was reported. Opening the tab, comparing and
  // changing tabs must leave one such screen view in all.
  const visits = await page.evaluate(() => __sent!.filter(({ args }) => /_building_screenview$/.test(String(args[0]))))
  expect(visits).toHaveLength(1)
})

it.each(['en', 'zh-HK'])('keeps the figures of every estate in one row on small phones, in %s', async (locale) => {
  await app.close()
  const stored = { ...settledInHongKong, 'I18n.locale': locale, USER_PREFERRED_AREA_SIZE_UNIT: 'ping' }
  app = await openApp({ stored: { ...stored, HIDE_NOTIFICATION_PROMPT: true } })
  const { page } = app
  await page.setViewportSize({ width: 360, height: 740 })
  // Last year's figures follow from this year's by the growth factor: 70 sales at 0.9 mean about
  // 78 the year before. The second estate has long figures and a factor above 12, to fill the row
  // as far as it goes.
  const estate = (id: number, price: number, count: number, turnover: number, growth: number) => ({
    id,
    name: `Estate ${id}`,
    current_year_transaction_price_per_area: price,
    previous_year_transaction_price_per_area: price / growth,
    current_year_transaction_count: count,
    previous_year_transaction_count: count / growth,
    current_year_transaction_aggregate_price: turnover,
    previous_year_transaction_aggregate_price: turnover / growth,
  })
  const popular_estate_buildings = [estate(1, 13_308, 70, 564.7e6, 0.9), estate(2, 58_888, 1_234, 888.88e6, 12.3456)]
  const path = '/neighbourhoods/1052/popular_buildings/transactions'
  await app.control('POST', 'rules', { path, body: { data: { popular_estate_buildings } } })
  await app.openLink('domivera://neighbourhood_transactions?id=1052&city_id=1')
  await app.scrollTo(page.getByText('Estate 2', { exact: true }))

  /** Where the lines of a figure begin. */
  const linesOf = (figure: string | RegExp) =>
    page
      .getByText(figure, { exact: true })
      .last()
      .evaluate((element) => {
        // A range over the text gives a rectangle for each line it runs over, where the element's
        // own box would hide a break. A figure that wraps thus has two different tops.
        const words = document.createRange()
        words.selectNodeContents(element)
        return Array.from(words.getClientRects(), ({ top }) => Math.round(top))
      })
  // Prices are per ping here, about 35.58 ft², so 13,308 becomes HK$473,540. Turnover has two
  // spellings, as Chinese counts in hundreds of millions: 564.7M is 5.65億.
  for (const figures of [
    ['HK$473,540', '70', /^HK\$(564.7M|5.65億)$/],
    ['HK$2,095,420', '1,234', /^HK\$(888.88M|8.89億)$/],
  ]) {
    const [price, count, turnover] = await Promise.all(figures.map(linesOf))
    // Equal tops put the three figures in one row, and a single top means that none of them wraps.
    expect([count, turnover]).toEqual([price, price])
    expect(price).toHaveLength(1)
  }
})
