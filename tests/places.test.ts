/*
 * Opens places by link and walks through what their pages offer: estates, phases and blocks, an
 * advertisement, listings, prices and transport. Each test gets an app of its own, and where the
 * service has to answer differently, posts a rule before following the link, so that the page's
 * first requests already meet it. What the page shows then tells when the next step may come.
 * Every test ends by requiring that the app gathered no errors.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'

import { openApp, type OpenedApp, settledInHongKong } from './openApp'

const HOOD = 1052
const ESTATE = 20773

let app: OpenedApp
beforeEach(async () => {
  app = await openApp({ stored: { ...settledInHongKong, HIDE_LISTINGS_DETAILS_ENQUIRY_TUTORIAL: true } })
})
afterEach(() => app.close())

/**
 * The path goes behind the neighbourhood: '' opens the neighbourhood itself, `/b/20773` the estate
 * within it.
 */
const open = (path: string) => app.openLink(`https://www.domivera.example/en/hong-kong/n/${HOOD}${path}`)
const heading = (name: string) => app.page.getByRole('heading', { name, exact: true, level: 1 })
const tab = (name: string) => app.page.getByRole('tab', { name, exact: true })

it('leads from a neighbourhood to its estates, their phases and their blocks', async () => {
  const { page, press } = app
  await open('')
  await heading('Tseung Kwan O').waitFor()
  await press('Cherry Park')
  await heading('Cherry Park').waitFor()

  const phase = page.getByRole('button', { name: 'Cherry Park Phase 1', exact: true })
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the page first.
  await page.mouse.move(200, 500)
  // isVisible answers at once instead of waiting, so every round scrolls 500 pixels further and
  // looks again.
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 500)
      return phase.isVisible()
    })
    .toBe(true)
  await phase.click()
  await page.getByRole('radio', { name: 'Cherry Park Phase 2' }).click()
  await press('Cherry Park Phase 2 Tower 4')
  await heading('Cherry Park Phase 2 Tower 4').waitFor()

  // One step back from the block is the estate: choosing another phase must not have added a step
  // of its own.
  await press('Back')
  await heading('Cherry Park').waitFor()
  expect(app.errors).toEqual([])
})

it('shows another place whole when a link opens it on the same screen', async () => {
  const { page, control } = app
  const advertisement = {
    ad_type: 'searcher_app_building_level_residential_for_rent_listing_search_page',
    ad_position: 'searcher_app_mobile_list_view_wide_mode',
    link_url: 'https://www.domivera.example/en/hong-kong/n/1001/for-rent',
    title: 'Elsewhere',
  }
  await control('POST', 'rules', { path: '/advertisements', body: { data: { advertisements: [advertisement] } } })
  await open(`/b/${ESTATE}`)
  await tab('Rentals').getByText('8').first().waitFor()
  await tab('Rentals').click()
  await page.getByText('Elsewhere').click()

  await heading('Cherry Park').waitFor({ state: 'detached' })
  // `first` is looked up anew each time, so this passes only once no text beginning with Cherry
  // Park is left.
  await page
    .getByText(/^Cherry Park/)
    .first()
    .waitFor({ state: 'detached' })
  expect(app.errors).toEqual([])
})

it('offers to follow a place without listings, and reads the transport again after a failure', async () => {
  const { page, press, control } = app
  await control('POST', 'rules', { path: '/searches/listings', body: { data: { listings: [] }, pagination: {} } })
  // Fails a single time, so that Retry gets the ordinary answer.
  await control('POST', 'rules', { path: `/buildings/${ESTATE}/nearby`, status: 500, times: 1 })
  await open(`/b/${ESTATE}`)
  await tab('Sale').click()
  await page
    .getByText(/^No listings found. Follow now/)
    .filter({ visible: true })
    .first()
    .waitFor()
  await tab('About').click()
  await press('Public Transport')
  await press('Retry')
  await page.getByText('Tiu Keng Leng (0.2 km)').waitFor()
  expect(app.errors).toEqual([])
})

it("filters a place's listings in its own city's currency, whichever city the user is in", async () => {
  const { page, press, see } = app
  await app.openLink('domivera://neighbourhood_listings?id=2016')
  await heading('Xindian').waitFor()
  await tab('Sale').click()
  await see('HK$4.05M')
  await press('Price')
  // 4.05M lies above this limit and 2.88M below it, so the first must vanish and the second stay.
  await page.getByLabel('Maximum').filter({ visible: true }).first().fill('4000000')
  await press(/^Show \d+ listings$/)

  await page.getByText('HK$4.05M').waitFor({ state: 'detached' })
  await see('HK$2.88M')
  await page.getByText('HK$2.88M').click()
  await app.scrollTo(page.getByRole('button', { name: 'Public Transport', exact: true }))
  await press('Public Transport')
  await see('Railway')
  expect(await page.locator('img[src*="taipei_mrt"]').count()).toBeGreaterThan(0)
  expect(app.errors).toEqual([])
})
