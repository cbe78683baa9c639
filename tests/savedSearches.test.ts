/*
 * Follows a signed-in user through his saved searches: the cards, the listings behind them, and
 * the links and notifications that lead there. The setup signs in and waits for four searches, so
 * the tests count from four, and after each test the app must have gathered no errors. Timing is
 * steered from outside the page: rules change or delay what the service answers, `hold` keeps an
 * answer back until the returned function is called, and `onAnotherPhone` changes the same account
 * unseen by the app. Each of these has to be in place before the action whose request it is meant
 * for.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import type { ListingSearch } from '../app/core/records'
import { onAnotherPhone, type OpenedApp, openApp, settledInHongKong } from './openApp'

let app: OpenedApp

/**
 * The function runs in the page and can't see the test's variables, so the link is handed over as
 * an argument.
 */
const follow = (link: string) =>
  app.page.evaluate((detail) => dispatchEvent(new CustomEvent('phone:url', { detail })), link)
const title = (text: string) => app.page.getByRole('heading', { name: text, exact: true }).first().waitFor()
/**
 * Looks a card up by how its name begins. The count of new listings is part of that name, so a
 * pattern can also ask for a card with or without one.
 */
const card = (name: RegExp) => app.page.getByRole('button', { name }).first()
const ISLAND = /^All Central and Western District/

/**
 * The times up to which search 30001, the card of `ISLAND`, was reported as read, in the order of
 * the requests. They travel in the query as text and become numbers to be compared.
 */
const sentTimes = async () =>
  (await app.requestsTo('30001/update_last_seen_timestamp')).map(({ query }) =>
    Number(query.last_seen_listings_logical_posted_at),
  )

beforeEach(async () => {
  app = await openApp({
    stored: {
      ...settledInHongKong,
      HIDE_NOTIFICATION_PROMPT: true,
      HIDE_LAUNCH_PAD_TUTORIAL: true,
      HIDE_LAUNCH_PAD_SAVE_SEARCH_TUTORIAL: true,
    },
  })
  await app.press('Saved Search 0')
  await app.see('Sign in to see your saved searches')
  await app.press('Sign in')
  await app.signIn()
  await title('4 Saved Search')
  await card(ISLAND).waitFor()
})

afterEach(async () => {
  expect(app.errors).toEqual([])
  await app.close()
})

it('deletes a search and changes its notifications only when the service has done so', async () => {
  const remove = async () => {
    await app.page.getByRole('button', { name: 'Delete', exact: true }).first().click()
    // The question whether to delete opens above the cards, so its button is the last one.
    await app.page.getByRole('button', { name: 'Delete', exact: true }).last().click()
  }
  await app.press('Edit')
  // The path names no search, so the rule meets whichever is deleted next, and only once. The
  // first attempt leaves four searches, the second leaves three.
  await app.control('POST', 'rules', { path: '/my/listing_searches/', method: 'DELETE', status: 422, times: 1 })
  await remove()
  await app.see('Sorry, an error occurred. Kindly try again.')
  await title('4 Saved Search')
  await remove()
  await title('3 Saved Search')
  await expect.poll(() => card(/^Taipei/).count()).toBe(0)
  // Gone is gone, also when another phone was quicker.
  await app.control('POST', 'rules', { path: '/my/listing_searches/', method: 'DELETE', status: 404, times: 1 })
  await remove()
  await title('2 Saved Search')
  await app.press('Done')

  await app.control('POST', 'rules', { path: '/my/listing_searches/', method: 'PATCH', status: 422, times: 1 })
  await app.page.getByText('Email Notification Frequency: Weekly').first().click()
  // The \W* spans whatever separates the label from its value in the button's name, be it a space,
  // a colon or nothing.
  await app.press(/^Email Notification Frequency\W*Weekly/)
  await app.page.getByRole('radio', { name: 'Off' }).click()
  await app.press('Confirm')
  await app.see('Sorry, an error occurred. Kindly try again.')
  // The message is on screen by now, so a change shown too early would be found here.
  expect(await app.page.getByText('Email Notification Frequency: Off').count()).toBe(0)
  // After a failure the sheet stays open with Off still chosen, so confirming again is enough.
  await app.press('Confirm')
  await app.see('Email Notification Frequency: Off')

  // An answer that comes late leaves alone the sheet that was opened since.
  const sheet = app.page.getByText('Notification Settings', { exact: true })
  await sheet.waitFor({ state: 'detached' })
  // Four seconds are enough to close this sheet and open that of another search before the answer
  // arrives.
  await app.control('POST', 'rules', { path: '/my/listing_searches/', method: 'PATCH', delay_ms: 4000, times: 1 })
  await app.page.getByText('Email Notification Frequency: Off').first().click()
  await app.press(/^Email Notification Frequency\W*Off/)
  await app.page.getByRole('radio', { name: 'Daily' }).click()
  await app.press('Confirm')
  // A click above the sheet closes it while the change is still under way.
  await app.page.mouse.click(195, 60)
  await app.page.getByRole('radio', { name: 'Daily' }).waitFor({ state: 'detached' })
  await app.page
    .getByText(/^Email Notification Frequency/)
    .last()
    .click()
  await sheet.waitFor()
  await app.see('Email Notification Frequency: Daily')
  // Daily in the list tells that the answer has come. The extra second gives the sheet time to
  // close, should the answer wrongly do that.
  await app.page.waitForTimeout(1000)
  expect(await sheet.isVisible()).toBe(true)
})

it('opens the listings where the reader stopped, and keeps his place as newer ones come in', async () => {
  await card(ISLAND).click()
  const seenBelow = app.page.getByText('Scroll up to view new listings')
  // Without a box the value is undefined, which fails the comparison and makes the poll try again
  // until the marker is in place.
  await expect.poll(async () => (await seenBelow.boundingBox())?.y).toBeLessThan(420)
  // Nothing has been read yet, although the list was built from its top.
  await app.lookOn(500)
  expect(await sentTimes()).toEqual([])

  const lastLeft = app.page.getByText('8 New Listing Left')
  // boundingBox would wait for an element that isn't there, so the count is asked first. Below 60
  // pixels the text is clear of the top edge.
  const isInView = async () => (await lastLeft.count()) > 0 && (await lastLeft.boundingBox())!.y > 60
  await app.scrollUntil(isInView, -120)
  // Newer listings are kept back so that the position can be measured before and after they are
  // put in above the reader. Without a correction everything below them would move down.
  const answer = await app.hold(/searches\/listings/)
  await app.page.mouse.wheel(0, -400)
  await app.lookOn()
  const before = (await lastLeft.boundingBox())!.y
  await answer()
  await expect.poll(sentTimes).toHaveLength(1)
  // Up to three pixels are allowed for rounding.
  expect(Math.abs((await lastLeft.boundingBox())!.y - before)).toBeLessThan(3)

  await app.press('Back')
  await title('4 Saved Search')
  // Leaving the list reports once more how far it was read, and that time must not lie before the
  // first.
  await expect.poll(sentTimes).toHaveLength(2)
  const [first, last] = await sentTimes()
  expect(last).toBeGreaterThanOrEqual(first!)
  // The digit has to stand between spaces, so 8 fits but 18 doesn't: the card has to count what is
  // left, not what there was.
  await app.page.getByRole('button', { name: /^All Central and Western District.* [5-9] / }).waitFor()
})

it('keeps the reader’s place while a listing lies over the list', async () => {
  await card(ISLAND).click()
  const listings = app.page.getByRole('button', { name: /HK\$/ })
  await app.see('Scroll up to view new listings')
  // Scrolls on until the marker is no longer in the page at all, so the reader is well away from
  // where the list opened.
  await app.scrollUntil(async () => !(await app.page.getByText('Scroll up to view new listings').count()))
  const listing = listings.nth(2)
  await listing.scrollIntoViewIfNeeded()
  const place = await listing.boundingBox()
  await listing.click()
  await app.page.getByRole('button', { name: 'Contact', exact: true }).waitFor()
  await app.page.keyboard.press('Escape')
  await listing.waitFor()
  // Position and size have to be exactly the same, so even a shift by one pixel counts as losing
  // the place.
  expect(await listing.boundingBox()).toEqual(place)
})

it('says what it looked for when a changed search finds nothing, also to a reader further down', async () => {
  const { page } = app
  await card(ISLAND).click()
  const criteria = page.getByRole('heading', { name: ISLAND })
  await app.see('Scroll up to view new listings')
  // A negative y means that the heading has left the screen at the top.
  await app.scrollUntil(async () => (await criteria.boundingBox())!.y < 0, 100)
  await app.press('Edit')
  // With both limits at 59999 only a listing at precisely that price could match.
  for (const name of ['Minimum', 'Maximum']) await page.getByRole('textbox', { name }).first().fill('59999')
  await app.press('Confirm')
  await app.see('Sorry, no new listings yet!')
  // A trial runs the checks that precede a click, such as whether something covers the heading,
  // without clicking.
  await criteria.click({ trial: true })
})

it('loads on for a reader who is quicker than the list', async () => {
  await card(/^Taipei/).click()
  await app.see('Scroll up to view new listings')
  const last = app.page.getByText('6 New Listing Left', { exact: true })
  // Each step goes 30,000 pixels up, far beyond what is loaded, so the text is reached only if
  // loading goes on at the top edge.
  await app.scrollUntil(async () => (await last.count()) === 1, -30_000)
})

it('leaves the listing of a link open when the feed below it fails', async () => {
  // Asked before the rule below is posted, which would refuse this request too. The link needs the
  // id of a listing that exists.
  const found = await fetch(`${app.service.url}/api/searches/listings`, { method: 'POST', body: '{"city_id":1}' })
  const { data } = (await found.json()) as { data: { listings: { id: number }[] } }
  await app.control('POST', 'rules', { path: '/searches/listings', status: 422 })
  const answer = await app.hold(/searches\/listings/)
  await follow(`domivera://my_saved_searches?id=30002&listing_id=${data.listings[0]!.id}`)
  await app.see('Skip tutorial')
  // Let go only when the listing is open, so that the failure comes in beneath it.
  await answer()
  await app.see('Sorry, an error occurred. Kindly try again.')
  await app.press('Skip tutorial')
  await app.page.getByRole('button', { name: 'Contact', exact: true }).click()
  // Several layers have a Back button, and the last belongs to the one on top.
  await app.page.getByRole('button', { name: 'Back' }).last().click()
  await app.page.getByRole('button', { name: 'Back' }).last().click()
  await title('4 Saved Search')
})

it('jumps to the newest listings, after which none is new', async () => {
  await card(/^Taipei/).click()
  await app.press('New Listings')
  await app.see(/hours? ago/)
  // The button goes by either name, so neither may be left.
  await expect.poll(() => app.page.getByRole('button', { name: /^(New Listings|Back to Top)$/ }).count()).toBe(0)
  await app.press('Back')
  await expect.poll(() => app.page.getByRole('button', { name: /^Taipei 46/ }).count()).toBe(0)
})

it('follows a link to another search while the list is open', async () => {
  await follow('domivera://my_saved_searches?id=30002')
  await app.page.getByRole('heading', { name: 'Tai Wai, Sha Tin' }).waitFor()
  await follow('domivera://my_saved_searches?id=30003')
  await app.page.getByRole('heading', { name: 'Around Central (within 1000m)' }).waitFor()
  // A single step back reaches the cards, so the second link took the place of the first search
  // instead of lying over it.
  await app.press('Back')
  await card(ISLAND).waitFor()
})

it('opens what was saved on another phone, and says what was deleted there', async () => {
  const call = await onAnotherPhone(app)
  // The app's own list doesn't contain this search, so the link has to work for an id it hasn't
  // loaded.
  const created = await call('POST', '/my/listing_searches?city_id=1', { listing_search: { is_rental: true } })
  const { data } = (await created.json()) as { data: { listing_search: { id: number } } }
  await follow(`domivera://my_saved_searches?id=${data.listing_search.id}`)
  await app.page.getByRole('button', { name: 'Edit', exact: true }).last().waitFor()
  // The name is matched exactly, so the list's "4 Saved Search" can't pass for it.
  await title('Saved Search')
  await app.press('Back')
  await title('5 Saved Search')

  const gone = 'This saved search has been deleted.'
  await call('DELETE', '/my/listing_searches/30001')
  // The card is still shown, as the app learns of the deletion only by opening it. Five searches
  // then become four.
  await card(ISLAND).click()
  await app.see(gone)
  await title('4 Saved Search')
  expect(await card(ISLAND).count()).toBe(0)

  // A key lets go of its words, which would pass for the second one's.
  await app.page.keyboard.press('Shift')
  await app.page.getByText(gone).waitFor({ state: 'detached' })
  await follow('domivera://my_saved_searches?id=30001')
  await app.see(gone)
})

it('leaves read what was read on another phone', async () => {
  const call = await onAnotherPhone(app)
  // Later than any listing the app can show, so whatever is read here lies before it.
  const now = Date.now()
  await call(
    'PATCH',
    `/my/listing_searches/30001/update_last_seen_timestamp?last_seen_listings_logical_posted_at=${now}`,
  )
  await card(ISLAND).click()
  await app.see('Scroll up to view new listings')
  await app.lookOn()
  await app.press('Back')
  // Without a count.
  await app.page.getByRole('button', { name: /^All Central and Western District[^\d]*Residential/ }).waitFor()
  await app.lookOn()
  // The one entry is the other phone's own request. The app must not have reported an older time
  // over it.
  expect(await sentTimes()).toEqual([now])
})

/** Lets the service answer as before any listing came that the user hasn't seen; the returned function lets them come. */
async function beforeNewListings() {
  const { page } = app
  const searches = /my\/listing_searches\?/
  const listings = /searches\/listings/
  // Filled by the answer with the searches and read when listings are asked for. Until then the
  // limit is undefined, which JSON.stringify leaves out, so the request would go through
  // unlimited.
  const seenUntil: Record<number, string> = {}
  await page.route(searches, async (route) => {
    // The real service is asked and only the counts are altered, so the records stay as they are
    // otherwise.
    const response = await route.fetch()
    const reply = (await response.json()) as { data: { listing_searches: ListingSearch[] } }
    for (const search of reply.data.listing_searches) {
      search.new_listing_count = 0
      seenUntil[Number(search.id)] = search.last_seen_listings_logical_posted_at!
    }
    await route.fulfill({ response, json: reply })
  })
  await page.route(listings, (route) => {
    const asked = route.request().postDataJSON() as { listing_search_id: number }
    const latest_posted_time_limit = seenUntil[asked.listing_search_id]
    // Nothing posted after the time last seen is returned, which agrees with the count of zero on
    // the card.
    return route.continue({ postData: JSON.stringify({ ...asked, latest_posted_time_limit }) })
  })
  return async () => {
    await page.unroute(searches)
    await page.unroute(listings)
  }
}

it('shows the new listings that a notification announces, also in a feed that is open already', async () => {
  const { page } = app
  // As a constant tuple, the type and the detail keep their separate types when they are taken
  // apart in the page.
  const happens = (name: string) =>
    page.evaluate(([type, detail]) => dispatchEvent(new CustomEvent(type, { detail })), [
      `phone:${name}`,
      { data: { category: 'listing_search.new_listings', title: 'New', message: 'Listings' } },
    ] as const)
  const newOnes = page.getByRole('button', { name: 'New Listings', exact: true })
  // Between the district and Residential no digit may stand, whereas the next pattern demands 18
  // there.
  const withoutCount = /^All Central and Western District[^\d]*Residential/
  const withCount = /^All Central and Western District[^\d]* 18 /

  const comeNewListings = await beforeNewListings()
  // The app has to start anew to get the altered answers, since it loaded the real ones in the
  // setup.
  await page.reload()
  await card(withoutCount).click()
  await page.getByRole('button', { name: 'Edit', exact: true }).waitFor()
  await page.getByRole('button', { name: /HK\$/ }).first().waitFor()
  await app.lookOn()
  expect(await newOnes.count()).toBe(0)

  // Over the feed lies the list, whose card leads back to it.
  await comeNewListings()
  await happens('push_message')
  await app.press('See Updates')
  await card(withCount).click()
  await newOnes.waitFor()
  await app.press('Back')
  await card(withCount).waitFor()

  // Opened before the new count is there, the listings speak for themselves, also in a feed that was read to its top.
  const comeMore = await beforeNewListings()
  await page.reload()
  await card(withoutCount).click()
  await page.getByRole('button', { name: /HK\$/ }).first().waitFor()
  await app.lookOn()
  await comeMore()
  // Keeps the cards without their count, so that New Listings can only come from the listings
  // themselves.
  const answer = await app.hold(/my\/listing_searches\?/)
  await happens('push_opened')
  await card(withoutCount).click()
  await newOnes.waitFor()
  await app.press('Back')
  await answer()
  await card(withCount).waitFor()
})

it('counts the new listings again for a user who comes back, also without a connection at first', async () => {
  const { page } = app
  const become = (state: string) =>
    page.evaluate((visibilityState) => {
      // The browser's own property can't be assigned, so one on the document hides it. It must be
      // configurable, or the second call would throw.
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, state)
  const comeNewListings = await beforeNewListings()
  await page.reload()
  await card(/^All Central and Western District[^\d]*Residential/).waitFor()
  await become('hidden')
  await comeNewListings()
  // Offline before the return, so that the first attempt to count is bound to fail.
  await page.context().setOffline(true)
  await become('visible')
  await app.lookOn(2000)
  // The page doesn't become visible a second time, so the app has to try again by itself.
  await page.context().setOffline(false)
  await card(/^All Central and Western District[^\d]* 18 /).waitFor()
})

it('shows the cards without the names of their places as long as these can’t be had', async () => {
  const { page } = app
  await app.control('POST', 'rules', { path: '/neighbourhoods', status: 500 })
  await page.reload()
  // Without the neighbourhoods the card goes by its city. The rule has no limit, so this lasts
  // until the rules are deleted.
  await card(/^Hong Kong/).waitFor()
  await app.control('DELETE', 'rules')
  // The page isn't reloaded, so the names have to be fetched again without the user's doing.
  await card(ISLAND).waitFor()
})

it('keeps home still at a start, and shows no number before it is known', async () => {
  const { page } = app
  await app.press('Back')
  const rent = page.getByRole('button', { name: 'Residential Rent' })
  // With the number there home is complete, and the position measured next can serve for all
  // comparisons below.
  await page.getByRole('button', { name: 'Saved Search 4' }).waitFor()
  const place = await rent.boundingBox()

  // Leaves three seconds in which the number is unknown. Without a limit, the rule slows every
  // later start in this test too.
  await app.control('POST', 'rules', { path: '/my/listing_searches', method: 'GET', delay_ms: 3000 })
  await page.reload()
  await page.getByRole('button', { name: 'Saved Search', exact: true }).waitFor()
  // Measured while the searches are still missing, and again below when their cards are there:
  // neither may move the button.
  expect(await rent.boundingBox()).toEqual(place)
  await card(ISLAND).waitFor()
  expect(await rent.boundingBox()).toEqual(place)

  // Nor does it move at the first start after an update from a version that measured nothing.
  const expectStillAfterUpdate = async () => {
    // Takes away the height remembered from earlier starts, so the space has to be right without
    // it.
    await page.evaluate(() => localStorage.removeItem('settings/SAVED_SEARCH_CAROUSEL_HEIGHT'))
    await page.reload()
    await page.getByRole('button', { name: 'Saved Search', exact: true }).waitFor()
    expect(await rent.boundingBox()).toEqual(place)
    await card(ISLAND).waitFor()
    expect(await rent.boundingBox()).toEqual(place)
  }
  await expectStillAfterUpdate()
  const call = await onAnotherPhone(app)
  // Of the four searches only 30001 is left. A single card must take up as much room as before, or
  // the button would move.
  for (const id of [30002, 30003, 30004]) await call('DELETE', `/my/listing_searches/${id}`)
  await expectStillAfterUpdate()
})

it('names a saved city in a newly chosen language, also when its record comes last', async () => {
  const { page } = app
  // The stored city has the same English name in both fields, so the Chinese one can only come
  // from a newly fetched record.
  await page.evaluate(
    (city) => localStorage.setItem('settings/CURRENT_CITY', city),
    JSON.stringify({ id: 2, name: 'Taipei', name_en: 'Taipei', country_code: 'TW', latitude: 25, longitude: 121.5 }),
  )
  await page.reload()
  await card(/^Taipei/).waitFor()
  await page.getByRole('tab', { name: /Settings/ }).click()
  await app.press(/^Language/)
  await page.getByRole('radio', { name: '简体中文' }).click()
  const bringCity = await app.hold(/cities\/2\?/)
  await app.press('确定')
  // While the record is held back, either name will do.
  await card(/^(台北|Taipei)/).waitFor()
  await app.lookOn(1000)
  // The record arrives when the language has long changed, and the card must still take its new
  // name from it.
  await bringCity()
  await card(/^台北/).waitFor()
})
