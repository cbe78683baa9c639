/*
 * Drives the built map page in a real browser, framed and sandboxed, against the local fixture
 * service. One service, one browser and one page serve all tests, while the hooks of the service
 * and the framed document are renewed before each. A test sends messages into the frame as the
 * surrounding app would, then polls either the map's elements or the reports the frame posted
 * back. Because these answers come asynchronously, a plain expect is used only after something has
 * been awaited that settles the state.
 */
import { readFile } from 'node:fs/promises'
import { type Browser, chromium, type Frame, type Page } from 'playwright-core'
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import './build.mjs'
import { PATIENCE } from '../tests/limits'
import { city, type FixtureService, neighbourhoods, startFixtureService, territories } from './fixtureService'

const texts = { found: '%{count} %{type} Listings', try_again: 'Try again', retry: 'Retry' }
let service: FixtureService
let browser: Browser
let page: Page
let map: Frame

beforeAll(async () => {
  service = await startFixtureService()
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
  })
  page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true })
  // The page finds the listings itself where no worker starts within 5 s, which a busy machine may need for one.
  await page.addInitScript((patience) => {
    // The original is taken out first, as the replacement would otherwise call itself. Waits under
    // 5000 ms keep their length, and longer ones last PATIENCE instead. That value comes in as an
    // argument because the function runs in the browser, where this module's imports don't exist.
    const { setTimeout } = window
    window.setTimeout = ((run: () => void, time = 0) =>
      setTimeout(run, time < 5000 ? time : patience)) as typeof setTimeout
  }, PATIENCE)
})

// The hooks must be back to normal before the page loads, or a failure set up by the former test
// would reach into this one.
beforeEach(async () => {
  service.countFor = () => 20000
  service.interfere = () => undefined
  await loadPage()
})

afterAll(async () => {
  // This also runs when the setup failed halfway, so either of the two may still be undefined.
  await browser?.close()
  service?.server.close()
})

/**
 * The change may edit the built HTML before it is loaded, for instance to alter its content
 * policy.
 */
async function loadPage(change = (html: string) => html): Promise<void> {
  const html = change(await readFile(`${import.meta.dirname}/dist/map.html`, 'utf8'))
  // Visiting the service first gives the outer page an http address. The srcdoc frame takes its
  // base address from there, so a relative "/api" leads to the service.
  await page.goto(service.url)
  await page.setContent(
    '<body style="margin:0"><iframe sandbox="allow-scripts" style="border:0;width:390px;height:840px"></iframe>',
  )
  await page.evaluate((srcdoc) => {
    const frame = document.querySelector('iframe')!
    const reports: unknown[] = []
    Object.assign(window, { reports })
    window.addEventListener('message', ({ data, source }) => {
      // Reports arrive as JSON text. Messages from any window but the frame are left out.
      if (source === frame.contentWindow) reports.push(JSON.parse(data))
    })
    // The listener above is in place before the frame gets its document, so no report can be
    // missed.
    frame.srcdoc = srcdoc
    return new Promise((resolve) => (frame.onload = resolve))
  }, html)
  // The first entry is the page's own main frame. Each load creates a new inner frame, so a
  // reference kept from an earlier test would be dead.
  map = page.frames()[1]!
}

/**
 * A sandbox without allow-same-origin gives the frame an opaque origin, which can't be named as a
 * target, hence the asterisk. The frame learns where to send its reports from the first message it
 * receives.
 */
const send = (message: Record<string, unknown>) =>
  page.evaluate((sent) => document.querySelector('iframe')!.contentWindow!.postMessage(sent, '*'), message)

type SentReport = {
  eventType: string
  listingIds?: number[]
  mapState?: { lastZoom: number }
  coordinates?: { latitude: number; longitude: number }
}
/**
 * Fetches a fresh copy from the browser at each call, so a result held in a variable doesn't grow.
 */
const allReports = () => page.evaluate(() => (window as unknown as { reports: SentReport[] }).reports)
const reports = async (type: string) => (await allReports()).filter(({ eventType }) => eventType === type)

const start = () =>
  send({
    eventType: 'invokeMapInitialize',
    filters: { is_rental: true },
    mapSessionData: {
      lastZoom: 11,
      lastLayer: 'road_view',
      lastLatitude: city.latitude,
      lastLongitude: city.longitude,
    },
    DOMIVERA_API_URL: '/api',
    tileUrl: `${service.url}/tiles/{layer}/{z}/{x}/{y}.png`,
    platformConstants: { IS_TABLET: false },
    translations: texts,
    locale: 'en',
    prices: { currency: 'USD', rate: 0.1 },
    deviceLocationCountryCode: null,
    currentCity: city,
    cityNeighbourhoods: neighbourhoods,
    cityTerritories: territories,
    showRegionsLayer: true,
  })

/**
 * Without a boundary the url_boundary key is left out altogether. Whatever is in more comes last
 * and so overrides the fields above it.
 */
const overlay = (code: string, path: string, boundary?: string, more = {}) =>
  send({
    eventType: 'mapOverlayAction',
    action: 'show',
    overlay_code: code,
    url: `${service.url}/api${path}`,
    ...(boundary && { url_boundary: `${service.url}/api${boundary}` }),
    legend_items: { to: 'to', set_income: 'Drag to set monthly income', currency_code: 'HK$' },
    ...more,
  })

const count = () => map.locator('#count')

test('a person finds listings on the map', async () => {
  // The app may repeat the start before it hears the answer.
  await start()
  await start()
  // Both starts are answered, yet the next check finds a single map pane: the second start must
  // not build another map on top.
  await expect.poll(() => reports('mapInitialized')).toHaveLength(2)
  expect(await map.locator('.leaflet-map-pane').count()).toBe(1)

  await send({ eventType: 'changeFilter', listings_search: { is_rental: true } })
  await expect.poll(() => count().textContent()).toBe('20,000 Rental Listings')
  await expect.poll(shownCount).toBe(20000)
  expect(page.workers()).toHaveLength(1)

  // From region over neighbourhood to building, by taps alone.
  for (let taps = 0; taps < 8 && !(await picked()).length; taps++) {
    const middle = await nearestToMiddle()
    // Reports from before this tap must not count as its answer, so only those after this index
    // are looked at.
    const before = (await allReports()).length
    await page.touchscreen.tap(middle.x, middle.y)
    // A second tap sooner than this would make it a double one.
    await page.waitForTimeout(450)
    await expect.poll(async () => hasAnsweredTap((await allReports()).slice(before))).toBe(true)
  }
  const [pick] = await picked()
  // The fixture puts ten listings into each building, so a complete pick has ten ids.
  expect(pick?.listingIds).toHaveLength(10)
  expect(pick?.mapState?.lastZoom).toBeGreaterThan(13)
  await expect.poll(() => map.locator('.price').first().textContent()).toMatch(/^\$\d\.?\d*K\+$/)

  expect(await reports('logWebViewError')).toEqual([])
})

test('holding a spot asks for its street view', async () => {
  await start()
  await expect.poll(() => reports('mapInitialized')).toHaveLength(1)
  // A tap from the touchscreen helper lifts at once. Raw touch events let the finger stay down
  // past the 600 ms of a long press, and the report has to come before it lifts.
  const touch = await page.context().newCDPSession(page)
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 10, y: 800 }] })
  await expect.poll(() => reports('showStreetView')).toHaveLength(1)
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  expect(await reports('showStreetView')).toHaveLength(1)
})

test('a late reply to the former filter is dropped', async () => {
  await start()
  // The two filters find different numbers, so the count alone tells whose reply is on display.
  // The rental reply is held back 400 ms and therefore arrives after the sale reply.
  service.countFor = (filter) => (filter.is_rental ? 70 : 30)
  service.interfere = (path, body) =>
    path.endsWith('/listings') && (body.listing_search as { is_rental: boolean }).is_rental ? { delay: 400 } : undefined
  await send({ eventType: 'changeFilter', listings_search: { is_rental: true } })
  await send({ eventType: 'changeFilter', listings_search: { is_rental: false } })
  await expect.poll(() => count().textContent()).toBe('30 Sale Listings')
  // Longer than the 400 ms delay, so the late reply has had its time to do harm before the count
  // is read again.
  await page.waitForTimeout(500)
  expect(await count().textContent()).toBe('30 Sale Listings')
})

test('what was found before never stands for a search that failed, and can be asked for again', async () => {
  service.countFor = () => 50
  await start()
  await send({ eventType: 'changeFilter', listings_search: { is_rental: false } })
  await expect.poll(() => count().textContent()).toBe('50 Sale Listings')
  await expect.poll(shownCount).toBe(50)

  // Every recorded call now fails, while the 50 sale listings are still on the map. The new filter
  // must clear both their count and their bubbles.
  service.interfere = () => ({ status: 500 })
  await send({ eventType: 'changeFilter', listings_search: { is_rental: true } })
  await map.getByRole('alert').getByText('Try again').waitFor()
  await count().waitFor({ state: 'hidden' })
  expect(await map.locator('.bubble').count()).toBe(0)

  service.interfere = () => undefined
  await map.getByRole('button', { name: 'Retry' }).click()
  // The word "Rental" shows that the retry repeats the failed search and not the earlier one that
  // worked.
  await expect.poll(() => count().textContent()).toBe('50 Rental Listings')
  expect(await map.getByRole('alert').isVisible()).toBe(false)
})

test('an overlay that fails stops loading until it is asked for again', async () => {
  await start()
  service.interfere = () => ({ status: 500 })
  await overlay('affordability', '/cities/1/affordability', '/neighbourhoods', { title: 'Prices' })
  await map.getByRole('alert').getByText('Try again').waitFor()
  // The text is exactly the title, so the legend shows neither keys nor a loading note after the
  // failure.
  expect(await map.locator('#legend').textContent()).toBe('Prices')
  expect(await map.locator('.loading').count()).toBe(0)

  service.interfere = () => undefined
  await map.getByRole('button', { name: 'Retry' }).click()
  await expect.poll(() => map.locator('.keys li').count()).toBe(4)
})

test('overlays replace each other, each with its legend', async () => {
  await start()
  await overlay('affordability', '/cities/1/affordability', '/neighbourhoods')
  await expect
    .poll(() => map.locator('.keys li').allTextContents())
    .toEqual(['-2.0 to -1.0', '-1.0 to 0.0', '0.0 to 1.5', '1.5 to 2.9'])

  await overlay('affordability_income', '/cities/1/affordability/income', '/neighbourhoods')
  await map.getByText('Drag to set monthly income').waitFor()
  await map.getByRole('slider').fill('100000')
  expect(await map.locator('output').textContent()).toBe('HK$100,000')

  await overlay('haunted', '/building_tragic_events/search', undefined, { data: { city_id: 1 } })
  await expect.poll(() => map.locator('.keys li').allTextContents()).toEqual(['Tragic event'])

  await send({ eventType: 'mapOverlayAction', action: 'hide' })
  await map.locator('#legend').waitFor({ state: 'hidden' })
})

test('an address outside the web service is never called', async () => {
  // The list of requests is never emptied between tests, so only what follows this point is
  // judged.
  const before = service.requests.length
  await start()
  // The address parser turns "/api/../elsewhere" into "/elsewhere", which has the right origin but
  // lies outside the "/api/" folder.
  await overlay('census', '/../elsewhere', '/neighbourhoods')
  await expect.poll(() => reports('logWebViewError')).toHaveLength(1)
  expect(service.requests.slice(before)).not.toContain('/elsewhere')
})

test('where no worker may start, the page finds the listings itself', async () => {
  service.countFor = () => 50
  // If the built page ever words its policy differently, this replaces nothing. The check for zero
  // workers below is what would then reveal it.
  await loadPage((html) => html.replace('worker-src blob:', "worker-src 'none'"))
  await start()
  await send({ eventType: 'changeFilter', listings_search: { is_rental: true } })
  await expect.poll(() => count().textContent()).toBe('50 Rental Listings')
  await expect.poll(shownCount).toBe(50)
  expect(page.workers()).toHaveLength(0)
  expect(await reports('logWebViewError')).toEqual([])
})

test('one region is shown with its pin, which moves to where the map is held', async () => {
  const { latitude, longitude } = city
  const showPin = async (at: { latitude: number; longitude: number }, isFixed = false) => {
    // Each drawing adds one mapInitialized report, so waiting for one more than before proves that
    // this drawing is done.
    const drawings = (await reports('mapInitialized')).length
    await send({
      eventType: 'showRegion',
      tileUrl: `${service.url}/tiles/{layer}/{z}/{x}/{y}.png`,
      region: { ...at, latitudeDelta: 0.01, longitudeDelta: 0.01 },
      pins: [at],
      pinLabel: 'Street View',
      outlines: [],
      padding: 0,
      isFixed,
    })
    await expect.poll(() => reports('mapInitialized')).toHaveLength(drawings + 1)
  }
  const pin = map.getByRole('button', { name: 'Street View' })
  /** Where the pin's tip stands. */
  const tip = async () => {
    const { x, y, width, height } = (await pin.boundingBox())!
    return [Math.round(x + width / 2), Math.round(y + height)]
  }
  await showPin({ latitude, longitude })
  // The frame measures 390 by 840 pixels, so 195, 420 is its middle, where the region is centred.
  expect(await tip()).toEqual([195, 420])

  // The click lies right of and below the middle, so the spot must have a greater longitude and a
  // smaller latitude than the city.
  await page.mouse.click(300, 600, { button: 'right' })
  await expect.poll(() => reports('spotHeld')).toHaveLength(1)
  const spot = (await reports('spotHeld'))[0]!.coordinates!
  await showPin(spot)
  expect(await tip()).toEqual([195, 420])
  expect(spot.latitude).toBeLessThan(latitude)
  expect(spot.longitude).toBeGreaterThan(longitude)

  await pin.click()
  await expect.poll(() => reports('pinPressed')).toHaveLength(1)
  // A drawing anew leaves the map where the user moved it.
  await page.mouse.move(200, 700)
  await page.mouse.down()
  await page.mouse.move(200, 600, { steps: 5 })
  await page.mouse.up()
  await showPin(spot)
  // The drag went up by 100 pixels, taking the tip from 420 to roughly 320. Had the drawing
  // centred the map again, it would be back at 420.
  expect((await tip())[1]).toBeLessThan(400)
  expect(await reports('logWebViewError')).toEqual([])
})

async function shownCount(): Promise<number> {
  const counts = await map.locator('.bubble.area .count').allTextContents()
  // Only the first comma is removed, which is enough below a million: "1,250" becomes 1250.
  // Building bubbles are not part of the sum.
  return counts.reduce((sum, text) => sum + Number(text.replace(',', '')), 0)
}

/** With a building's listings, or with the markers of where the map has gone. */
function hasAnsweredTap(since: SentReport[]): boolean {
  const answer = since.findIndex(({ eventType }) => eventType === 'showListOfListings')
  if (answer < 0) return false
  // Looks from the answer onwards, since a count reported before it belongs to the former view.
  const isDrawn = since.slice(answer).some(({ eventType }) => eventType === 'updateDisplayedListingsCount')
  return isDrawn || since[answer]!.listingIds!.length > 0
}

/**
 * Reports with an empty list of ids are dropped, so a result here means that a building was
 * reached.
 */
const picked = async () => (await reports('showListOfListings')).filter(({ listingIds }) => listingIds?.length)

/**
 * At least one bubble must be on the map, as reduce throws on an empty list. The frame sits at the
 * page's corner without margin or border, so its coordinates also serve for tapping the page.
 */
async function nearestToMiddle(): Promise<{ x: number; y: number }> {
  return map.locator('.bubble').evaluateAll((bubbles) => {
    const spots = bubbles.map((bubble) => {
      const { x, y, width, height } = bubble.getBoundingClientRect()
      return { x: x + width / 2, y: y + height / 2 }
    })
    const distance = ({ x, y }: { x: number; y: number }) => Math.hypot(x - 195, y - 420)
    return spots.reduce((best, spot) => (distance(spot) < distance(best) ? spot : best))
  })
}
