/*
 * Checks two parts of a listing's page that have to recover: the mortgage after a refused request,
 * and the similar listings after an empty search. The listing is picked for having a price. The
 * refusal comes from a rule on the service, the empty result from a route in the browser, and both
 * are in place before the link is opened.
 */
import { afterEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

let app: OpenedApp
afterEach(() => app.close())

it('asks again for a mortgage that failed, and looks further where nothing alike is for sale nearby', async () => {
  app = await openApp({
    stored: { ...settledInHongKong, HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL: true },
  })
  const { page, service } = app
  const listing_search = { is_rental: false, is_commercial_listing: false }
  const reply = await page.request.post(`${service.url}/api/searches/listings`, {
    data: { city_id: 1, page: 1, listing_search },
  })
  const { id } = (await reply.json()).data.listings.find(({ price }: { price: number }) => price > 0)
  await app.control('POST', 'rules', { path: '/real_estate/mortgages', status: 500, times: 1 })
  const searches: (number | null)[] = []
  await page.route('**/searches/listings', (route) => {
    const search = route.request().postDataJSON().listing_search
    // Searches without a neighbourhood aren't the ones under test; they go through and aren't
    // recorded.
    if (!search?.neighbourhood_id) return route.continue()
    searches.push(search.price_min)
    const none = { data: { listings: [] }, pagination: { total_record_count: 0, last_page_number: 0 } }
    // A search with a lowest price finds nothing, one without it gets the service's real answer.
    // That forces the app to widen its search.
    return search.price_min ? route.fulfill({ json: none }) : route.continue()
  })
  await app.openLink(`https://www.domivera.example/en/listings/${id}`)

  const scrollTo = async (text: string) => {
    await app.scrollUntil(() => page.getByText(text, { exact: true }).isVisible())
    await page.getByText(text, { exact: true }).scrollIntoViewIfNeeded()
  }
  await scrollTo('Lifetime Interest')
  await app.press('Retry')
  await expect.poll(() => page.getByText('HK$0', { exact: true }).count()).toBe(0)

  await scrollTo('Other Listings in Neighbourhood')
  // The order is the point: first a search with some number as the lowest price, then one with
  // null.
  await expect.poll(() => searches).toEqual([expect.any(Number), null])
  expect(app.errors).toEqual([])
})
