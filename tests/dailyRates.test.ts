/*
 * Opens the app while the feed of exchange rates is cut off, then lets a rate through and watches
 * what changes on screens that are already open. Prices shown and loans worked out must follow the
 * new rate, while amounts the user typed must stay. The service's rules carry both states:
 * openWithoutRates sets one that breaks the connection, and sendRate puts one with a body in its
 * place.
 */
import { afterEach, expect, it } from 'vitest'

import { type OpenedApp, openApp, settledInHongKong } from './openApp'

const RATES = '/rates/daily/hkd.json'

let app: OpenedApp

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

/** For a reader of dollars or another currency, while the feed of rates can't be reached. */
async function openWithoutRates(currency = 'USD') {
  app = await openApp({
    stored: {
      ...settledInHongKong,
      USER_PREFERRED_CURRENCY: currency,
      HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL: true,
      is_map_view_preferred: false,
      HIDE_SEARCH_FILTER_TUTORIAL: true,
      HIDE_SAVE_SEARCH_TUTORIAL: true,
      HIDE_NOTIFICATION_PROMPT: true,
    },
    rule: { path: RATES, status: 0 },
  })
}

/** Dollars for a Hong Kong dollar, many times what the app begins with. */
async function sendRate(rate: number) {
  // The first matching rule wins, so the one that cuts the connection must go before a rate can be
  // served.
  await app.control('DELETE', 'rules')
  await app.control('POST', 'rules', { path: RATES, body: { usd: { code: 'USD', rate } } })
}

it('shows the prices on a screen anew when the daily rates arrive, but leaves what is being typed', async () => {
  await openWithoutRates()
  await app.press('Residential Rent')
  const card = app.page.getByRole('button', { name: /US\$/ }).first()
  // Turns "US$1,234" into 1234, read anew at each call.
  const price = async () => Number(/US\$([\d,]+)/.exec((await card.textContent())!)![1]!.replaceAll(',', ''))
  const before = await price()

  await app.press('Price')
  const minimum = app.page.getByRole('textbox', { name: 'Minimum' })
  await minimum.fill('3000')
  await sendRate(12.739929762362)
  // The rate sent is about a hundred times the one the first price was worked out with. Rounding
  // absorbs what was lost when prices were rounded for display.
  await expect.poll(async () => Math.round((await price()) / before)).toBe(100)
  // Converting the typed amount as well would have made it 300,000.
  expect(await minimum.inputValue()).toBe('3,000')
})

it('works a loan out again with the daily rates, from the amounts as they were typed', async () => {
  await openWithoutRates()
  await app.press('Mortgage Calculator')
  const price = app.page.getByRole('textbox', { name: 'Listing Price', exact: true })
  await price.fill('2000000')
  // Leaving the field completes the entry before the rate changes.
  await price.blur()
  await sendRate(0.5)
  const asked = () => app.requestsTo('/mortgages/calculator/schedule')
  // The calculator asks in Hong Kong dollars: 2,000,000 US dollars at 0.5 for each Hong Kong
  // dollar are 4,000,000. The last call counts, as earlier ones used the old rate.
  await expect.poll(async () => (await asked()).at(-1)?.query).toMatchObject({ listing_price: '4000000' })
  expect(await price.inputValue()).toBe('2,000,000')
})

it('shows what a home costs a month in its own currency until the reader’s has a rate', async () => {
  await openWithoutRates('BRL')
  const { page, service } = app
  const reply = await page.request.post(`${service.url}/api/searches/listings`, {
    data: { city_id: 1, page: 1, listing_search: { is_rental: false, is_commercial_listing: false } },
  })
  // Takes any home with a price, so the test doesn't depend on a certain listing.
  const { id, price } = (await reply.json()).data.listings.find((listing: { price: number }) => listing.price > 0)
  await app.openLink(`https://www.domivera.example/en/listings/${id}`)
  const priceRow = (text: string) => page.getByText(text, { exact: true }).last()
  await app.scrollUntil(() => page.getByText('Lifetime Interest').isVisible())
  await priceRow(`HK$${price.toLocaleString('en')}`).waitFor()
  // No amount may carry the reader's currency while its rate is unknown.
  expect(await page.getByText(/BRL|R\$/).count()).toBe(0)
  await app.control('DELETE', 'rules')
  await app.control('POST', 'rules', { path: RATES, body: { brl: { code: 'BRL', rate: 0.5 } } })
  await priceRow(`BRL${(price / 2).toLocaleString('en')}`).waitFor()
  await app.press('More On Mortgage Calculator')
  const field = page.getByRole('textbox', { name: 'Listing Price', exact: true })
  // The calculator takes over the converted price: HK$8,000,000 would become 4,000,000 at a rate
  // of 0.5.
  await expect.poll(() => field.inputValue()).toBe((price / 2).toLocaleString('en'))
})
